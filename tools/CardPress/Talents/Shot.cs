namespace VeskaTcg.Tools.CardPress.Talents;

/// <summary>One way to picture a talent.</summary>
/// <param name="Gesture">What she does.</param>
/// <param name="Cut">Where the picture ends on her, in her own units: 180 makes a close-up, 380 a half figure.</param>
/// <param name="Aside">How far from the card's middle her face is, towards her busy arm.</param>
/// <param name="Roll">By how many degrees the whole figure is tilted.</param>
/// <param name="Turn">How far her head is turned.</param>
/// <param name="Look">The look that the gesture calls for, if it calls for one.</param>
sealed record Shot(Gesture Gesture, float Cut, float Aside, float Roll, float Turn, Look? Look = null);
