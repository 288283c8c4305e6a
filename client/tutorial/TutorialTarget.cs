using VeskaTCG.Board;

namespace VeskaTCG.Tutorial;

/// <summary>Something on the screen that a step points at: a place on the board, a card of the script, or a button.</summary>
public sealed record TutorialTarget(TutorialTarget.TargetKind Kind)
{
    public enum TargetKind
    {
        Slot = 0,
        Card = 1,
        Ui = 2,
    }

    public PlayerSide Side { get; private init; }
    public ZoneId Zone { get; private init; }
    public int Index { get; private init; }

    /// <summary>The card's part in the script.</summary>
    public string? Role { get; private init; }

    /// <summary>The node's name.</summary>
    public string? Ui { get; private init; }

    public static TutorialTarget Slot(ZoneId zone, int index = 0, PlayerSide side = PlayerSide.Player) =>
        new(TargetKind.Slot) { Zone = zone, Index = index, Side = side };

    public static TutorialTarget Card(string role) => new(TargetKind.Card) { Role = role };

    public static TutorialTarget Button(string name) => new(TargetKind.Ui) { Ui = name };
}
