using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Rolls against her own life for a card or veska Power, and allows a second LIMITED support.</summary>
public sealed class qBP06_008 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new FestivalWasshoi(card), new IAbsolutelyWantToWin(card)];

    sealed class FestivalWasshoi(CardInstance card) : OshiSkillEffect(card, "Festival Wasshoi!!!", perGame: false)
    {
        protected override void Apply(GameState state)
        {
            var die = Quiet.Die(state);
            var life = Controller.Life.Count;
            if (die >= life)
            {
                Effects.Draw(Controller, 1);
                Quiet.Shuffle(Controller.Deck, state);
            }
            if (die <= life && Controller.Deck.TakeFromTop() is { } power) Controller.VeskaPower.PlaceOnTop(power);
        }
    }

    sealed class IAbsolutelyWantToWin(CardInstance card) : ActivatedAbility(card)
    {
        public override bool CanPay(GameState state) => CardNames.Is(Controller.Stage.Center, "Zaldomir Velkadine");

        protected override bool CanHelp(GameState state) => Controller.LimitedAllowanceThisTurn < 2;

        public override void Resolve(GameState state) => Controller.LimitedAllowanceThisTurn = Math.Max(2, Controller.LimitedAllowanceThisTurn);
    }
}
