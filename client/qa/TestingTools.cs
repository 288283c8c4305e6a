using VeskaTCG.Board;
using VeskaTCG.View;

namespace VeskaTCG.Qa;

/// <summary>Where the testers' tools take part in menus and matches.</summary>
public static class TestingTools
{
    /// <summary>Opens the tools; none while they are not installed.</summary>
    public static Action? Open { get; set; }

    /// <summary>Turns every switch off until the next start, so that pictures show the game as players see it.</summary>
    public static Action? DisableForCapture { get; set; }

    public static bool Available => Open is not null && TesterAccess.Granted;

    /// <summary>True when the tools have dealt with the click.</summary>
    public static Func<BoardPresenter, CardView, CardSlot?, bool>? CardClicked { get; set; }

    public static Action<CardView, CardSlot?, List<CardMenuOption>>? AddCardOptions { get; set; }
}
