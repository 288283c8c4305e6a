using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Gains HP and cheaper arts from her assistants, and hits and restores for the members on top of the deck.</summary>
public sealed class qEB01_024 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new LoseYourselfInYedrimar(card, host), new ASpecialTimeNobodyElseKnowsAbout(card)];

    sealed class LoseYourselfInYedrimar(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 10 * Assistants;

        int Assistants => Host.Attached.Count(YedrimarLabo.AreAssistants);

        protected override void Add(ContinuousEffectContext context)
        {
            base.Add(context);
            if (Assistants > 0) context.AddNumeric(EffectiveStats.CostReductionKey, Assistants);
        }
    }

    sealed class ASpecialTimeNobodyElseKnowsAbout(CardInstance card) : ArtsEffect(card, "A Special Time Nobody Else Knows About...")
    {
        // From the hit until what follows it.
        int revealed;

        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar)
        {
            revealed = Effects.RevealTopByCheersAndShuffle(state, Controller);
            return damageSoFar + 20 * revealed;
        }

        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
            Effects.RestoreHpToChosen(state, Controller, 20 * revealed);
    }
}
