using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD10;

/// <summary>Seeks among as many cards as the opponent holds, and hits harder for them.</summary>
public sealed class qSD10_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SeekerOfBeauty(card, host), new VigilanceVenusBonus(card, host)];

    sealed class SeekerOfBeauty(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            var looked = EffectOperations.LookTop(Controller.Deck, state.Opponent(Controller).Hand.Count);
            if (CardChoice.PickLooked(looked, null, "Elige una carta para tu mano") is not { } chosen) return;
            looked.Remove(chosen);
            Controller.Hand.PlaceOnTop(chosen);
            foreach (var card in looked) Controller.Deck.PlaceOnTop(card);
            Quiet.Shuffle(Controller.Deck, state);
        }
    }

    sealed class VigilanceVenusBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Vigilance Venus")
    {
        protected override int Amount => 10 * State.Opponent(Controller).Hand.Count;
    }
}
