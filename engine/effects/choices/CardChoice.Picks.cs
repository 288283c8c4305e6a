using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public static partial class CardChoice
{
    /// <summary>One card that must be taken; but a search of a deck for a certain card may always find nothing.</summary>
    /// <param name="cards">For a deck the zone's own list: by it the search is known.</param>
    /// <param name="filter">Which of them may be taken.</param>
    /// <param name="reason">What the player reads.</param>
    public static CardInstance? PickOne(IReadOnlyList<CardInstance>? cards, Func<CardInstance, bool>? filter = null, string reason = "Elige una carta")
    {
        if (cards is null || cards.Count == 0) return null;
        if (filter is not null && IsPile(cards)) return PickOptional(cards, filter, reason);
        var candidates = Candidates(cards, filter);
        return PickOneOf(candidates, ShownAround(cards, candidates), reason, askForOne: IsFromArchive(candidates));
    }

    public static CardInstance? PickOptional(IReadOnlyList<CardInstance>? cards, Func<CardInstance, bool>? filter = null, string reason = "Puedes elegir una carta") =>
        PickMany(cards, 0, 1, filter, reason).FirstOrDefault();

    public static CardInstance? PickFrom(IReadOnlyList<CardInstance> candidates, string reason) =>
        PickOneOf(candidates, candidates, reason, askForOne: false);

    /// <param name="cards">For a deck the zone's own list.</param>
    /// <param name="min">The least that must be taken.</param>
    /// <param name="max">The most that may be taken.</param>
    /// <param name="filter">Which of them may be taken.</param>
    /// <param name="reason">What the player reads.</param>
    /// <param name="accept">Whether the cards may be taken together.</param>
    public static IReadOnlyList<CardInstance> PickMany(
        IReadOnlyList<CardInstance>? cards, int min, int max, Func<CardInstance, bool>? filter = null, string reason = "Elige cartas",
        Func<IReadOnlyList<CardInstance>, bool>? accept = null)
    {
        if (cards is null || cards.Count == 0 || max <= 0) return [];
        var candidates = Candidates(cards, filter);
        min = Math.Max(0, min);
        max = Math.Min(max, candidates.Count);
        if (candidates.Count < min || max < min || !AnyGoTogether(candidates, min, max, accept)) return [];
        if (PickStageCheers(candidates, min, max, accept, reason) is { } cheers) return cheers;
        var noChoice = accept is null && min == candidates.Count && !IsFromArchive(candidates) && ChoiceMetadata.Current is not { Ordered: true };
        if (noChoice) return candidates;
        var answer = Source?.PickMany(candidates, ShownAround(cards, candidates), min, max, accept, reason);
        return IsValid(answer, candidates, min, max, accept) ? [.. answer!] : DefaultPick(candidates, min, max, accept) ?? [];
    }

    static CardInstance? PickOneOf(IReadOnlyList<CardInstance> candidates, IReadOnlyList<CardInstance> shown, string reason, bool askForOne)
    {
        if (candidates.Count == 0) return null;
        if (PickStageCheers(candidates, 1, 1, null, reason) is { } cheers) return cheers.Count == 1 ? cheers[0] : null;
        if (candidates.Count == 1 && !askForOne) return candidates[0];
        return Offered(Source?.PickOne(candidates, shown, reason), candidates) ?? candidates[0];
    }

    /// <summary>The answer may come from the other device: a card that was not offered is no answer.</summary>
    static CardInstance? Offered(CardInstance? answer, IReadOnlyList<CardInstance> candidates) =>
        answer is not null && candidates.Contains(answer) ? answer : null;

    static List<CardInstance> Candidates(IReadOnlyList<CardInstance> cards, Func<CardInstance, bool>? filter) =>
        filter is null ? [.. cards] : cards.Where(filter).ToList();

    static IReadOnlyList<CardInstance> ShownAround(IReadOnlyList<CardInstance> cards, List<CardInstance> candidates) =>
        cards.Count <= MaxShown ? cards : candidates;

    static bool IsPile(IReadOnlyList<CardInstance> cards) =>
        AbilityContext.CurrentState is { } state
        && (IsPileOf(state.Player1, cards) || IsPileOf(state.Player2, cards));

    static bool IsPileOf(Player? player, IReadOnlyList<CardInstance> cards) =>
        player is not null && (ReferenceEquals(cards, player.Deck.Cards) || ReferenceEquals(cards, player.CheerDeck.Cards));

    /// <summary>Cards of an archive are open to both players, so a pick there is always made by hand.</summary>
    static bool IsFromArchive(IReadOnlyList<CardInstance> candidates) =>
        AbilityContext.CurrentState is { } state && candidates.Count > 0
        && candidates.All(card => state.Player1.Archive.Cards.Contains(card) || state.Player2.Archive.Cards.Contains(card));
}
