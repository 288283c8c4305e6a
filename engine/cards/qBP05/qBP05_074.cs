using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network.Setup;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Calls one or two Debuts from the deck, of those that may come in any number.</summary>
public sealed class qBP05_074 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new FriendlyPcEffect(card);

    sealed class FriendlyPcEffect(CardInstance card) : SupportAbility(card)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.HasRoomFor(1);

        public override void Resolve(GameState state)
        {
            var room = Enumerable.Range(1, 2).Count(Controller.Stage.HasRoomFor);
            var placed = CardChoice.PickMany(
                    Controller.Deck.Cards, 1, room, card => DeckValidation.IsDebutWithAnyNumber(card.Definition), "Elige 1 o 2 veskamem Debut para poner en el stage")
                .Count(card => Controller.Deck.Remove(card) && Effects.PlaceOnStage(state, Controller, card));
            Quiet.Shuffle(Controller.Deck, state);
            if (placed < 2 || Quiet.TakeForDeckBottom(Controller) is not { } returned) return;
            returned.FaceUp = false;
            Controller.Deck.PlaceOnBottom(returned);
        }
    }
}
