using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Strikes the opposing center when a Talbrino is around, and draws for Onthorva.</summary>
public sealed class qBP06_063 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new PuddingAndAKidsOmurice(card), new MmDelicious(card)];

    sealed class PuddingAndAKidsOmurice(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Effects.AttachedNamed(Controller, "Talbrino") > 0) SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 20, Source);
        }
    }

    sealed class MmDelicious(CardInstance card) : ArtsEffect(card, "Mm---Delicious [๑´ڡ`๑]♡")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (CardNames.Is(Controller.Oshi, "Onthorva")) Effects.Draw(Controller, 1);
        }
    }
}
