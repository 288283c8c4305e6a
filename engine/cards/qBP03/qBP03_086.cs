using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network.Setup;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Puts up to two of the members on the stage that a deck may have any number of.</summary>
public sealed class qBP03_086 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new DualMonitorPcEffect(card);

    sealed class DualMonitorPcEffect(CardInstance card) : SupportAbility(card)
    {
        public override bool CanPay(GameState state) => Controller.Stage.HasRoomFor(1);

        public override void Resolve(GameState state)
        {
            var room = Controller.Stage.HasRoomFor(2) ? 2 : Controller.Stage.HasRoomFor(1) ? 1 : 0;
            var chosen = CardChoice.PickMany(
                Controller.Deck.Cards, 1, room, card => DeckValidation.IsDebutWithAnyNumber(card.Definition),
                "Elige 1 o 2 veskamem Debut para poner en el stage");
            foreach (var card in chosen)
                if (Controller.Deck.Remove(card)) Effects.PlaceOnStage(state, Controller, card);
            Quiet.Shuffle(Controller.Deck, state);
        }
    }
}
