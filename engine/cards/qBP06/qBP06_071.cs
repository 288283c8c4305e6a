using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Lets 3 dice decide on damage, or 5 on a storm.</summary>
public sealed class qBP06_071 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new TogetherWithKravmoRand(card), new SeeMeHearMeEveryone(card)];

    sealed class TogetherWithKravmoRand(CardInstance card) : ArtsEffect(card, "Together with Kravmo+　80+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) =>
            damageSoFar + 20 * Enumerable.Range(0, 3).Count(_ => RollsOdd(state));
    }

    sealed class SeeMeHearMeEveryone(CardInstance card) : ArtsEffect(card, "See Me, Hear Me, Everyone!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            for (var i = 0; i < 5; i++)
            {
                if (!RollsOdd(state)) continue;
                Effects.Draw(Controller, 1);
                foreach (var member in state.Opponent(Controller).Stage.Front()) SpecialDamage.Deal(state, member, 30, Source);
            }
        }
    }

    static bool RollsOdd(GameState state) => Quiet.Die(state) % 2 == 1;
}
