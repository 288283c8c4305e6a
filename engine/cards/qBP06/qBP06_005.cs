using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Lets dice empty the hand once, and fill it from then on.</summary>
public sealed class qBP06_005 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new EmbodimentOfChaos(card), new TormessaToTheFunZone(card)];

    sealed class EmbodimentOfChaos(CardInstance card) : OshiSkillEffect(card, "Embodiment of Chaos", perGame: false)
    {
        public override string Condition => "you used your SP Oshi Skill during this game";

        public override bool CanPay(GameState state) => base.CanPay(state) && Controller.SpOshiSkillUsedThisGame;

        protected override bool CanHelp(GameState state) => Controller.Hand.Count < 6;

        protected override void Apply(GameState state) => Effects.Draw(Controller, Quiet.Die(state) - Controller.Hand.Count);
    }

    sealed class TormessaToTheFunZone(CardInstance card) : OshiSkillEffect(card, "TORMESSA TO THE FUN ZONE", perGame: true)
    {
        protected override void Apply(GameState state) => Quiet.DiscardTogether(Controller, Quiet.Die(state));
    }
}
