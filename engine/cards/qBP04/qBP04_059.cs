using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Hits the opposing center for every die of the turn, and rolls 3 of them to draw.</summary>
public sealed class qBP04_059 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LegendOfMySupremacy(card), new YesMyDark(card)];

    sealed class LegendOfMySupremacy(CardInstance card) : ArtsEffect(card, "Legend of My Supremacy")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
            SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 10 * state.DiceRolledThisTurn, Source);
    }

    sealed class YesMyDark(CardInstance card) : BloomEffect(card)
    {
        const string Used = "bloom:Yes My Dark!";

        protected override bool Applies(GameState state) => !UsedThisTurn(state, Used);

        public override void Resolve(GameState state)
        {
            if (UsedThisTurn(state, Used) || Controller.Hand.Count == 0) return;
            UseThisTurn(state, Used);
            Quiet.Move(
                CardChoice.PickOptional(Controller.Hand.Cards, null, "Elige una carta de tu mano para archivar"), Controller.Hand, Controller.Archive);
            Effects.Draw(Controller, Enumerable.Range(0, 3).Count(_ => Quiet.Die(state) % 2 == 1));
        }
    }
}
