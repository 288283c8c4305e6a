using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Nails the opponent's members down, and buys archived hand cards back.</summary>
public sealed class qBP01_005 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new Hawkeye(card), new FemaleCommandingOfficer(card)];

    sealed class Hawkeye(CardInstance card) : ActivatedAbility(card)
    {
        public override void Resolve(GameState state) => state.Opponent(Controller).PositionsLockedNextTurn = true;
    }

    sealed class FemaleCommandingOfficer(CardInstance card) : ReactiveOshiSkill(card, "Female Commanding Officer")
    {
        protected override bool Triggers(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.HandCardsArchived, Card.Definition: { CardType: CardType.Veskamem, Color: CardColor.Red } }
            && evt.ActingPlayer == Controller && evt.Card.Owner == Controller && Controller.VeskaPower.Count >= (evt.Amount ?? 0);

        // The printed cost is 0: every card that comes back costs its own veska Power.
        protected override void Use(GameState state, GameEvent trigger)
        {
            foreach (var card in (trigger.MovedCards ?? []).Where(Controller.Archive.Cards.Contains).ToList())
            {
                if (Controller.VeskaPower.TakeFromTop() is not { } power) return;
                power.FaceUp = true;
                Controller.Archive.PlaceOnTop(power);
                Quiet.Move(card, Controller.Archive, Controller.Hand);
            }
        }
    }
}
