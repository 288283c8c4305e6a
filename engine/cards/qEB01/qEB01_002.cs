using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Hits a bloomed member in the back, and twice for a tall center.</summary>
public sealed class qEB01_002 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new UhWasThatALittleTooSpicyForYou(card)];

    sealed class UhWasThatALittleTooSpicyForYou(CardInstance card) : OshiSkillEffect(card, "Uh, Was That a Little Too Spicy for You?", perGame: false)
    {
        protected override bool CanHelp(GameState state) => state.Opponent(Controller).Stage.Back.Exists(Summer.HasBloomed);

        protected override void Apply(GameState state)
        {
            var servings = Controller.Stage.Center is { } center && Effects.Stacked(center) >= 3 ? 2 : 1;
            for (var i = 0; i < servings; i++) Summer.HitBloomedBack(state, Source, 50);
        }
    }
}
