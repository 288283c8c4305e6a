using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Everybody gets a new hand.</summary>
public sealed class qBP01_075 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ChaosShuffle(card)];

    sealed class ChaosShuffle(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            Exchange(state.Player1);
            Exchange(state.Player2);
        }

        static void Exchange(Player player)
        {
            var hand = player.Hand.Cards.ToList();
            foreach (var card in hand)
                if (player.Hand.Remove(card)) player.Deck.PlaceOnBottom(card);
            Effects.Draw(player, hand.Count);
        }
    }
}
