using VeskaTcg.Engine.Core;

namespace VeskaTCG.Tutorial;

/// <summary>One page of the tutorial: something to read, or something to do.</summary>
/// <param name="Id">Also names its text.</param>
/// <param name="Chapter">Names its heading.</param>
public sealed record TutorialStep(string Id, string Chapter)
{
    /// <summary>The step waits until the match has come to this point.</summary>
    public string? Checkpoint { get; init; }
    public string? Image { get; init; }
    public TutorialAnchor Anchor { get; init; }

    /// <summary>What the player may do meanwhile; none for a step that is only read.</summary>
    public Predicate<TutorialAct>? Allow { get; init; }

    /// <summary>What ends the step, where not everything does that it allows.</summary>
    public Predicate<TutorialAct>? Complete { get; init; }

    /// <summary>Which member gives a cheer, and which gets it.</summary>
    public string? CardSourceRole { get; init; }
    public string? CardRecipientRole { get; init; }

    /// <summary>The one card to offer, wherever it is among those that can be chosen.</summary>
    public string? ChoiceCardRole { get; init; }
    public CardColor? CardSelectionColor { get; init; }

    /// <summary>A choice that could be skipped asks for at least this many cards.</summary>
    public int MinimumCards { get; init; }
    public IReadOnlyList<TutorialTarget> Targets { get; init; } = [];

    /// <summary>The last step asks what to do next.</summary>
    public bool Finale { get; init; }

    public bool IsAction => Allow is not null;
}
