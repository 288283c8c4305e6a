using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Strengthens a Lobrevan Brenquila.</summary>
public sealed class qBP06_092 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new SippingMayonnaise(card);

    sealed class SippingMayonnaise(CardInstance card) : SupportAbility(card)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.All().Any(Brenquila.Is);

        public override void Resolve(GameState state) => Brenquila.Strengthen(state, Controller, 30);
    }
}
