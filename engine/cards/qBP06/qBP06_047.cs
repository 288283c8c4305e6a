using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Draws for the Razizeri Zove in the archive, and strikes the opposing collab.</summary>
public sealed class qBP06_047 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new StruggleMealsAtHome(card), new TheresReallyNothingHelp(card)];

    sealed class StruggleMealsAtHome(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) =>
            CardNames.Is(Controller.Oshi, "Pantrelo Ozmorna") && Controller.Archive.Cards.Count(card => CardNames.Is(card, "Razizeri Zove")) >= 2;

        public override void Resolve(GameState state) => Effects.Draw(Controller, 2);
    }

    sealed class TheresReallyNothingHelp(CardInstance card) : ArtsEffect(card, "There's Really Nothing. Help.")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var opposing = state.Opponent(Controller).Stage;
            if (Controller.Stage.Collab == self) SpecialDamage.Deal(state, opposing.Collab ?? opposing.Center, 50, Source);
        }
    }
}
