using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Members who bloom from the archive.</summary>
static class Revival
{
    /// <summary>The card may bloom the member, one level at a time.</summary>
    public static bool Fits(VeskamemStack member, CardInstance card)
    {
        var owner = card.Owner;
        return BloomRules.CanBloomWith(owner, member, card.Definition, again: false) && !BloomRules.IgnoresLevel(owner, member, card.Definition);
    }

    /// <summary>Some card of the archive may bloom her.</summary>
    public static bool Awaits(VeskamemStack member) => member.TopCard.Owner.Archive.Cards.Exists(card => Fits(member, card));

    /// <param name="state">The match.</param>
    /// <param name="member">Who blooms.</param>
    /// <param name="card">The card, already taken from the archive; none when the player found none.</param>
    public static void Bloom(GameState state, VeskamemStack member, CardInstance? card)
    {
        if (card is null) return;
        card.Owner.BloomedFromArchiveThisTurn = true;
        Effects.BloomAndTrigger(state, card.Owner, member, card);
    }
}
