using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Needs a cheer less once the SP skill of Kurdessa Fekkorin was used, and burns the deck for damage.</summary>
public sealed class qBP06_056 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new OtwToSchoolWithTrelvoscaCostReduction(card, host), new HaveABlastWithKurdessa(card)];

    sealed class OtwToSchoolWithTrelvoscaCostReduction(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override bool Applies(GameState state) => Controller.SpOshiSkillUsedThisGame && CardNames.Is(Controller.Oshi, "Kurdessa Fekkorin");

        protected override void Add(ContinuousEffectContext context) => context.AddNumeric(EffectiveStats.CostReductionKey, 1);
    }

    sealed class HaveABlastWithKurdessa(CardInstance card) : ArtsEffect(card, "Have a Blast with Kurdessa?　120+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) =>
            damageSoFar + 20 * BurntDeck.Top(Controller, 6).Count(Effects.IsMember);
    }
}
