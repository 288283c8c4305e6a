using System.Globalization;
using System.Text.RegularExpressions;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTCG.Data;

namespace VeskaTCG.Game;

// What cards and members are worth to the computer.
public static partial class OpponentAi
{
    // Beyond this many symbols, trying every part of a cost would take too long.
    const int LongCost = 8;

    // A turn takes a card for the draw and one for the collab, and arts and blooms take more: this lasts about seven turns.
    const int LowDeck = 20;

    static double CardValue(Player owner, CardInstance card)
    {
        var printed = card.Definition;
        if (printed.CardType == CardType.Support) return SupportValue(owner, printed);
        if (printed.CardType == CardType.Cheer)
            return 45 + owner.Stage.All()
                .Select(member => ResourceValue(member, null, null, card) - ResourceValue(member, null, null, null)).DefaultIfEmpty().Max();

        var value = 35 + 0.15 * (printed.Hp ?? 0);
        if (owner.Stage.All().Any(member => CanGrowInto(owner, member, card))) value += 130;
        if (MainPhaseActions.PlaceVeskamemError(owner, card) is null) value += 60;
        if (owner.Hand.Cards.Count(held => held.Definition.CardNumber == printed.CardNumber) > 1) value -= 20;
        return value;
    }

    /// <summary>Now, or when her time comes.</summary>
    static bool CanGrowInto(Player owner, VeskamemStack member, CardInstance card)
    {
        if (MainPhaseActions.BloomError(owner, member, card, isPlayerFirstTurn: false) is null) return true;
        var (top, next) = (member.TopDefinition, card.Definition);
        return top.BloomLevel != BloomLevel.Spot && next.BloomLevel != BloomLevel.Spot && top.BloomLevel < next.BloomLevel && CardNames.Is(top, next.Name);
    }

    /// <summary>A support's worth, read from what its text speaks of.</summary>
    static int SupportValue(Player player, CardDefinition support)
    {
        var text = support.AbilityText;
        var value = 20;
        if (ContainsAny(text, "draw", "search", "reveal", "deck onto", "deck to")) value = 110 + 10 * Math.Max(0, 6 - player.Hand.Count);
        if (DrainsLowDeck(player, text)) value -= 250;
        if (ContainsAny(text, "cheer", "エール")) value += 65;
        if (ContainsAny(text, "restore", "heal")) value += player.Stage.All().Any(member => member.DamageTaken >= 30) ? 75 : -60;
        if (ContainsAny(text, "Arts+", "Arts +", "damage"))
            value += player.Stage.All().Any(member => PrintedReadiness(member.TopDefinition, member) > 0) ? 45 : -30;
        if (MainPhaseActions.IsAttachSupport(support)) value += 30;
        return support.IsLimited ? value - 15 : value;
    }

    /// <summary>The text takes more than it puts back from a deck that has no cards to spare: whoever can't draw has lost.</summary>
    static bool DrainsLowDeck(Player player, string? text)
    {
        if (player.Deck.Count > LowDeck || text is null) return false;
        var returned = ReturnToDeck().Matches(text).Sum(what => what.Groups["hand"].Success ? player.Hand.Count - 1 : Largest(what));
        var rest = ReturnToDeck().Replace(text, "");
        var taken = TakeFromDeck().Matches(rest).Sum(Largest);
        if (taken == 0 && ContainsAny(rest, "draw", "search your deck", "from your deck", "of your deck")) taken = 1;
        return taken > returned;

        static int Largest(Match cards) => cards.Groups["count"].Captures.Max(count => int.Parse(count.Value, CultureInfo.InvariantCulture));
    }

    /// <summary>"Return 1 to 3 veskamem from your archive to your deck", but not "put the rest on the bottom of your deck", which was there before.</summary>
    [GeneratedRegex(@"\b(return|put|shuffle) ((?<hand>(all cards in )?your hand)|(up to )?(?<count>[0-9]+)( (to|or) (?<count>[0-9]+))?)\b[^.:,]* (to|into|on) (the (top|bottom) of )?your deck", RegexOptions.IgnoreCase)]
    private static partial Regex ReturnToDeck();

    [GeneratedRegex(@"\b(draw|search your deck for) (up to )?(?<count>[0-9]+)( (to|or) (?<count>[0-9]+))?", RegexOptions.IgnoreCase)]
    private static partial Regex TakeFromDeck();

    /// <summary>The hardest art that the member's cheers pay for at its printed cost.</summary>
    static int PrintedReadiness(CardDefinition card, VeskamemStack host) =>
        ArtsData.For(card).Where(art => ArtsCost.IsPaid(art.Cost, host.Attached, host)).Select(art => art.Damage).DefaultIfEmpty().Max();

    /// <summary>The hardest art that the member could use now.</summary>
    static int BestPayable(VeskamemStack member, GameState state, CardEffectRegistry registry) =>
        ArtsData.For(member.TopDefinition).Where(art => PerformanceActions.CanPay(member, art, state, registry))
            .Select(art => art.Damage).DefaultIfEmpty().Max();

    /// <summary>How much of her arts a member's cheers, and perhaps one more, make possible.</summary>
    static double ResourceValue(VeskamemStack host, GameState? state, CardEffectRegistry? registry, CardInstance? extra)
    {
        List<CardInstance> cards = extra is null ? [.. host.Attached] : [.. host.Attached, extra];
        return ArtsData.For(host.TopDefinition).Select(Worth).DefaultIfEmpty().Max();

        double Worth(ParsedArt art)
        {
            var missing = MissingPips(ArtsCost.Effective(host, art.Cost, state, registry, art.Name), cards, host);
            var damage = Math.Max(20, art.Damage);
            return missing == 0 ? damage * 4 : damage / (missing + 1d);
        }
    }

    /// <summary>How many symbols of a cost stay unpaid at best.</summary>
    static int MissingPips(List<CardColor> cost, List<CardInstance> cards, VeskamemStack host)
    {
        if (ArtsCost.IsPaid(cost, cards, host)) return 0;
        if (cost.Count > LongCost) return Math.Max(1, cost.Count - cards.Count(BatonPassAction.IsUsableAsCheer));
        var paid = 0;
        for (var part = 1; part < 1 << cost.Count; part++)
        {
            var size = int.PopCount(part);
            if (size > paid && ArtsCost.IsPaid(cost.Where((_, pip) => (part & 1 << pip) != 0).ToList(), cards, host)) paid = size;
        }
        return cost.Count - paid;
    }
}
