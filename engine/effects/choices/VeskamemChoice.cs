using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Lets a player choose a member on the stage.</summary>
public static class VeskamemChoice
{
    public const string AnyMember = "Elige un veskamem";

    [ThreadStatic] static Player? currentChooser;

    public static IVeskamemChoiceSource? Source { get; set; }

    /// <summary>Who decides the member question asked right now on this thread; none: the owner of the ability's card.</summary>
    public static Player? CurrentChooser
    {
        get => currentChooser;
        set => currentChooser = value;
    }

    /// <summary>Whether a person answers, so that a single candidate may still be declined.</summary>
    public static bool IsInteractive => Source is { IsInteractive: true };

    public static VeskamemStack? PickOne(
        IEnumerable<VeskamemStack?>? pool, Func<VeskamemStack, bool>? filter = null, string reason = AnyMember, bool forceChoice = false)
    {
        if (pool is null) return null;
        var candidates = new List<VeskamemStack>();
        foreach (var stack in pool)
            if (stack is not null && (filter is null || filter(stack))) candidates.Add(stack);
        return PickFrom(candidates, reason, forceChoice);
    }

    /// <summary>The same question, put to the given player.</summary>
    public static VeskamemStack? PickFor(
        Player? chooser, IEnumerable<VeskamemStack?>? pool, Func<VeskamemStack, bool>? filter = null, string reason = AnyMember, bool forceChoice = false)
    {
        var previous = currentChooser;
        currentChooser = chooser;
        try { return PickOne(pool, filter, reason, forceChoice); }
        finally { currentChooser = previous; }
    }

    /// <param name="candidates">The members that may be chosen.</param>
    /// <param name="reason">What the player reads.</param>
    /// <param name="forceChoice">Ask even for one candidate, and let the player decline.</param>
    public static VeskamemStack? PickFrom(IReadOnlyList<VeskamemStack> candidates, string reason, bool forceChoice = false)
    {
        if (candidates.Count == 0) return null;
        if (candidates.Count == 1 && !forceChoice) return candidates[0];
        if (Source is not { } source) return candidates[0];
        var answer = source.PickOne(candidates, reason);
        // The answer may come from the other device: a member that was not offered is no answer.
        if (answer is not null && !candidates.Contains(answer)) answer = null;
        return answer ?? (forceChoice ? null : candidates[0]);
    }
}
