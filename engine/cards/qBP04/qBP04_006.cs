using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Strengthens Carnolth Varvonel when it gets serious, and hardens her.</summary>
public sealed class qBP04_006 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new ComedicReactions(card), new MentalPhysicalPassion(card)];

    sealed class ComedicReactions(CardInstance card) : OshiSkillEffect(card, "Comedic Reactions", perGame: true)
    {
        public override string Condition => "your life is 3 or less";

        public override bool CanPay(GameState state) =>
            base.CanPay(state) && Controller.Life.Count <= 3 && CardNames.Is(Controller.Stage.Center, "Carnolth Varvonel");

        protected override void Apply(GameState state)
        {
            if (Controller.Stage.Center is { } center) state.AddArtsBonusUntilEndOfTurn(center, 100);
        }
    }

    sealed class MentalPhysicalPassion(CardInstance card) : ReactiveOshiReplacement(card, "Mental! Physical! Passion!")
    {
        protected override bool Wants(GameEvent evt, GameState state) =>
            FromOpponentOnTheirTurn(evt, state) && CardNames.Is(evt.Veskamem, "Carnolth Varvonel");

        protected override GameEvent Apply(GameEvent evt, GameState state) => WithAmount(evt, (evt.Amount ?? 0) - 30);
    }
}
