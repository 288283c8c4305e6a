using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD02;

/// <summary>Looks at two cards, takes one and archives the other.</summary>
public sealed class qSD02_007 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WhichOne(card, host)];

    sealed class WhichOne(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        protected override bool Applies(GameState state) => BloomedFromDebut;

        public override void Resolve(GameState state)
        {
            var looked = EffectOperations.LookTop(Controller.Deck, 2);
            if (CardChoice.PickLooked(looked) is not { } chosen) return;
            looked.Remove(chosen);
            Controller.Hand.PlaceOnTop(chosen);
            foreach (var card in looked) EffectOperations.Place(card, Controller.Deck, Controller.Archive);
        }
    }
}
