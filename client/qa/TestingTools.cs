using VeskaTCG.Board;
using VeskaTCG.View;

namespace VeskaTCG.Qa;

/// <summary>Where the testers' tools take part in a match.</summary>
public static class TestingTools
{
    /// <summary>Opens the tools; none while they are not installed.</summary>
    public static Action? Open { get; set; }

    public static bool Available => Open is not null && TesterAccess.Granted;

    /// <summary>True when the tools have dealt with the click.</summary>
    public static Func<BoardPresenter, CardView, CardSlot?, bool>? CardClick { get; set; }

    public static Action<CardView, CardSlot?, List<CardMenuOption>>? AddCardOptions { get; set; }
}
