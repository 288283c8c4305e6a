using System.Collections.Concurrent;
using VeskaTcg.Engine.Core;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Qa;

/// <summary>Sums up the verdicts on a card, and on whole decks.</summary>
public static class QaCardMarks
{
    // A card's effects don't change while the program runs.
    static readonly ConcurrentDictionary<string, IReadOnlyList<string>> keysByCard = [];

    /// <summary>Any thread may ask.</summary>
    public static IReadOnlyList<string> KeysOf(CardDefinition? card) =>
        card is null ? [] : keysByCard.GetOrAdd(card.CardNumber ?? "", static (_, card) => QaEffects.AllOf(card).ConvertAll(effect => effect.Key), card);

    /// <summary>The worst that is known of any of its effects. It is well when all of them are, or when there are none.</summary>
    public static CardMark MarkOf(CardDefinition? card)
    {
        if (card is null) return CardMark.None;
        var verdicts = KeysOf(card).Select(QaFeedback.StatusOf).ToList();
        return verdicts.Contains(QaVerdict.Problem) ? CardMark.Problem
            : verdicts.Contains(QaVerdict.Doubtful) ? CardMark.Doubtful
            : verdicts.Contains(QaVerdict.Pending) ? CardMark.Pending
            : verdicts.Contains(null) ? CardMark.None
            : CardMark.Ok;
    }

    /// <summary>How many effects these cards have, and how many of them are known to work. Copies count once.</summary>
    public static void Count(IEnumerable<string>? cardNumbers, out int ok, out int total)
    {
        var keys = (cardNumbers ?? []).Distinct().SelectMany(static number => KeysOf(CardCatalog.ByNumber(number))).ToList();
        (ok, total) = (keys.Count(QaFeedback.Settled), keys.Count);
    }

    public static string? DeckLine(IEnumerable<string>? cardNumbers)
    {
        Count(cardNumbers, out var ok, out var total);
        return total == 0 ? null : Loc.T("qa.confirmed_effects", ok, total);
    }

    /// <summary>Every card that a player has in the match, but for the cheer deck.</summary>
    public static List<string> NumbersOf(Player? player) => player is null ? [] :
    [
        .. new[] { player.Deck, player.Hand, player.Archive, player.VeskaPower, player.Life }.SelectMany(static zone => zone.Cards)
            .Concat(player.Stage.All().SelectMany(static stack => stack.Cards.Concat(stack.Attached)))
            .Prepend(player.Oshi).Select(static card => card?.Definition.CardNumber).OfType<string>(),
    ];
}
