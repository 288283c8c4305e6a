using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Reaches a back member with a cheer that is not blue.</summary>
public sealed class qBP06_048 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new MoonPhase(card)];

    sealed class MoonPhase(CardInstance card) : ArtsEffect(card, "MoonPhase")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (self.Attached.Exists(card => Effects.IsCheer(card) && card.Definition.Color != CardColor.Blue))
                SpecialDamage.Deal(state, VeskamemChoice.PickOne(state.Opponent(Controller).Stage.Back, null, Prompts.OpposingMember), 10, Source);
        }
    }
}
