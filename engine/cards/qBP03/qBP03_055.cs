using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Hits the collab when a singer stands behind her.</summary>
public sealed class qBP03_055 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new ThankQ(card)];

    sealed class ThankQ(CardInstance card) : ArtsEffect(card, "ThankQ")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Controller.Stage.Back.Exists(member => Effects.HasTag(member, "Singing")))
                SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Collab, 20, Source);
        }
    }
}
