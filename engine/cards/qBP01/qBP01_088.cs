using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Rolls to hit a back member.</summary>
public sealed class qBP01_088 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new MoonMoonItsRulquinel(card)];

    sealed class MoonMoonItsRulquinel(CardInstance card) : ArtsEffect(card, "Moon Moon, It's Rulquinel!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Quiet.OfferDie(state, Source) % 2 == 0)
                SpecialDamage.Deal(state, VeskamemChoice.PickOne(state.Opponent(Controller).Stage.Back, null, Prompts.OpposingMember), 20, Source);
        }
    }
}
