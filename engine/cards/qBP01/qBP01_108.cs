using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Changes the opposing center.</summary>
public sealed class qBP01_108 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new SoThatMakesYouMyEnemy(card);

    sealed class SoThatMakesYouMyEnemy(CardInstance card) : SupportAbility(card)
    {
        protected override bool CanHelp(GameState state) => state.Opponent(Controller).Stage.Back.Count > 0;

        public override void Resolve(GameState state)
        {
            var opposing = state.Opponent(Controller).Stage;
            Quiet.ToCenter(VeskamemChoice.PickOne(opposing.Back, null, Prompts.OpposingMember), opposing);
        }
    }
}
