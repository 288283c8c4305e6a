using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Draws, and sends a cheer from the archive to whoever is behind.</summary>
public sealed class qBP05_079 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new DiyZormendaEffect(card);

    sealed class DiyZormendaEffect(CardInstance card) : SupportAbility(card)
    {
        public override void Resolve(GameState state)
        {
            for (var i = 0; i < 2 && Controller.Deck.TakeFromTop() is { } drawn; i++)
            {
                drawn.FaceUp = true;
                Controller.Hand.PlaceOnTop(drawn);
            }
            if (state.WasDownedLastTurn(Controller) && Controller.Life.Count < state.Opponent(Controller).Life.Count)
                Effects.CheerFromArchive(state, Controller, null, optional: false);
        }
    }
}
