using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Hits the opposing center and a back member when she blooms, and anybody after her art.</summary>
public sealed class qBP05_044 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new CanWeEatYet(card), new DontStopGaming(card)];

    sealed class CanWeEatYet(CardInstance card) : BloomEffect(card)
    {
        const string Used = "bloom_effect:Can We Eat Yet...?";

        protected override bool Applies(GameState state) => !UsedThisTurn(state, Used);

        public override void Resolve(GameState state)
        {
            if (UseOnceThisTurn(state, Used)) CenterAndBack.Hit(state, Source);
        }
    }

    sealed class DontStopGaming(CardInstance card) : ArtsSpecialDamageToAny(card, "Don't Stop Gaming!", 10);
}
