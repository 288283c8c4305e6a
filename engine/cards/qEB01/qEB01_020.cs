using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Hits harder for the members on top of the deck.</summary>
public sealed class qEB01_020 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LetTheExcitingExperimentsBegin(card)];

    sealed class LetTheExcitingExperimentsBegin(CardInstance card) : ArtsEffect(card, "Let the Exciting Experiments Begin!")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) =>
            damageSoFar + 10 * Effects.RevealTopByCheersAndShuffle(state, Controller);
    }
}
