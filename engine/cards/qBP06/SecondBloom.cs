using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>A member who bloomed this turn blooms again with a card from the hand.</summary>
static class SecondBloom
{
    public static bool IsPossible(Player player, VeskamemStack member) =>
        member.BloomedThisTurn && player.Hand.Cards.Exists(card => Fits(player, member, card));

    public static bool Fits(Player player, VeskamemStack member, CardInstance card) =>
        BloomRules.CanBloomWith(player, member, card.Definition, again: true);

    public static void Perform(GameState state, Player player, VeskamemStack member, CardInstance? card)
    {
        if (card is not null && player.Hand.Remove(card)) Effects.BloomAndTrigger(state, player, member, card);
    }
}
