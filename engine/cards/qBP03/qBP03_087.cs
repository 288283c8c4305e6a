using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Moves a cheer from one member to another.</summary>
public sealed class qBP03_087 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new CallAndResponseAbility(card);

    sealed class CallAndResponseAbility(CardInstance card) : SupportAbility(card)
    {
        public override bool CanPay(GameState state) => Controller.Stage.All().Any(Effects.HasCheer);

        protected override bool CanHelp(GameState state) => Controller.Stage.Count > 1;

        public override void Resolve(GameState state) => Quiet.PassCheer(Controller, Effects.HasCheer);
    }
}
