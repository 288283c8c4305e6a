using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Strikes the opposing center together with a Talbrino.</summary>
public sealed class qBP06_061 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new SweetTimesWithMe(card)];

    sealed class SweetTimesWithMe(CardInstance card) : ArtsEffect(card, "Sweet Times With Me")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (self.Attached.Exists(card => CardNames.Is(card, "Talbrino"))) SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 20, Source);
        }
    }
}
