using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD17;

/// <summary>Sends a cheer, and hits the back hard behind Kormalin Molsmund.</summary>
public sealed class qSD17_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new LetSDoOurBestWithGusto(card), new TheShootingStar(card)];

    sealed class LetSDoOurBestWithGusto(CardInstance card) : OshiSkillEffect(card, "Let's do our best with gusto!!!", perGame: false)
    {
        protected override bool CanHelp(GameState state) => Controller.CheerDeck.Count > 0;

        protected override void Apply(GameState state) => Effects.SendTopCheer(state, Controller);
    }

    sealed class TheShootingStar(CardInstance card) : OshiSkillEffect(card, "The Shooting Star", perGame: true)
    {
        protected override bool CanHelp(GameState state) =>
            state.Opponent(Controller).Stage.Back.Count > 0 && CardNames.Is(Controller.Stage.Center, "Kormalin Molsmund");

        protected override void Apply(GameState state)
        {
            if (CardNames.Is(Controller.Stage.Center, "Kormalin Molsmund"))
                Effects.SpecialDamageToChosen(state, Source, state.Opponent(Controller).Stage.Back, 50, 1, lifeSafe: false);
        }
    }
}
