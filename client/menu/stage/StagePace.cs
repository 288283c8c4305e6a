using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

/// <summary>When the home's slow things move. Whatever moves has to be drawn anew, with all that lies before and behind it.</summary>
static class StagePace
{
    /// <summary>
    /// Never while the player is in another window. Without a graphics card they take turns:
    /// none of them gets further than a pixel or two in the frames that it sits out.
    /// </summary>
    /// <param name="index">Which of its kind it is.</param>
    /// <param name="frames">How many frames a round of its kind takes.</param>
    public static bool IsTurnOf(int index, int frames) => App.HasFocus && (!App.Window.DrawsInSoftware || (Clock.Frame + index) % frames == 0);
}
