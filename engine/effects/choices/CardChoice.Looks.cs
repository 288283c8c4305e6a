using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public static partial class CardChoice
{
    [ThreadStatic] static HashSet<CardInstance>? announced;

    /// <summary>Told about every look at cards: which were looked at, and which were chosen and shown.</summary>
    public static Action<IReadOnlyList<CardInstance>, IReadOnlyList<CardInstance>>? LookObserver { get; set; }

    /// <summary>One card from cards that were looked at, such as the top of a deck.</summary>
    /// <param name="looked">All cards looked at; the player sees them also when none may be taken.</param>
    /// <param name="filter">Which of them may be taken.</param>
    /// <param name="reason">What the player reads.</param>
    /// <param name="optional">Unset: a card must be taken only when there is no filter.</param>
    public static CardInstance? PickLooked(
        IReadOnlyList<CardInstance>? looked, Func<CardInstance, bool>? filter = null, string reason = "Elige una carta", bool? optional = null)
    {
        if (looked is null || looked.Count == 0) return null;
        var chosen = WhileLooking(true, () => PickLookedCore(looked, Candidates(looked, filter), mandatory: !(optional ?? filter is not null), reason));
        Announce(looked, chosen is null ? [] : [chosen]);
        return chosen;
    }

    public static IReadOnlyList<CardInstance> PickManyLooked(
        IReadOnlyList<CardInstance>? looked, int min, int max, Func<CardInstance, bool>? filter = null, string reason = "Elige cartas", bool reveal = true)
    {
        if (looked is null || looked.Count == 0) return [];
        var chosen = WhileLooking(reveal, () => PickManyLookedCore(looked, Candidates(looked, filter), min, max, reason));
        Announce(looked, reveal ? chosen : []);
        return chosen;
    }

    /// <summary>The player orders cards that go to the top or bottom of a deck; place them one by one in that order.</summary>
    public static IReadOnlyList<CardInstance> OrderForDeck(IReadOnlyList<CardInstance>? cards, bool top = false)
    {
        if (cards is null) return [];
        if (cards.Count <= 1) return cards;
        using var scope = ChoiceMetadata.Scope("looked", top ? "deck_top" : "deck_bottom", ordered: true);
        var reason = top ? "Ordena las cartas para el tope del mazo" : "Ordena las cartas para el fondo del mazo";
        var order = Source?.PickMany(cards, cards, cards.Count, cards.Count, null, reason);
        return IsValid(order, cards, cards.Count, cards.Count, null) ? [.. order!] : cards;
    }

    public static void Announce(IReadOnlyList<CardInstance> looked, IReadOnlyList<CardInstance> chosen)
    {
        (announced ??= []).UnionWith(chosen);
        LookObserver?.Invoke([.. looked], [.. chosen]);
    }

    /// <summary>Shows cards to both players, except those they have just seen chosen.</summary>
    public static void Reveal(IReadOnlyList<CardInstance> cards)
    {
        var unseen = cards.Where(card => announced is null || !announced.Contains(card)).ToList();
        if (unseen.Count > 0) Announce(unseen, unseen);
    }

    /// <summary>An ability has ended: what it showed may be shown again.</summary>
    public static void ForgetAnnounced() => announced?.Clear();

    static T WhileLooking<T>(bool value, Func<T> pick)
    {
        var previous = looking;
        looking = value;
        try { return pick(); }
        finally { looking = previous; }
    }

    static CardInstance? PickLookedCore(IReadOnlyList<CardInstance> looked, List<CardInstance> candidates, bool mandatory, string reason)
    {
        var first = candidates.FirstOrDefault();
        var room = first is null ? 0 : 1;
        if (Source?.PickMany(candidates, looked, mandatory ? room : 0, room, null, reason) is { } answer)
            return (answer.Count == 1 ? Offered(answer[0], candidates) : null) ?? (mandatory ? first : null);
        return first is null ? null : Offered(Source?.PickOne(candidates, looked, reason), candidates) ?? first;
    }

    static IReadOnlyList<CardInstance> PickManyLookedCore(IReadOnlyList<CardInstance> looked, List<CardInstance> candidates, int min, int max, string reason)
    {
        min = Math.Max(0, min);
        max = Math.Min(max, candidates.Count);
        if (candidates.Count < min) return [];
        var answer = Source?.PickMany(candidates, looked, min, max, null, reason);
        return IsValid(answer, candidates, min, max, null) ? [.. answer!] : DefaultPick(candidates, min, max, null) ?? [];
    }
}
