using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Hits the back when she blooms.</summary>
public sealed class qEB01_014 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new IsTheSunTooBrightOrIsItJustNuvarel(card)];

    sealed class IsTheSunTooBrightOrIsItJustNuvarel(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) =>
            Effects.SpecialDamageToChosen(state, Source, state.Opponent(Controller).Stage.Back, 10, 1, lifeSafe: false);
    }
}
