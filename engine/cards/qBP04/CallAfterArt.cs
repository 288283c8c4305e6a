using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>After the art, a member from the deck may join the back; on a full stage nobody searches.</summary>
abstract class CallAfterArt(CardInstance card, string artName, string question) : ArtsEffect(card, artName)
{
    public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
    {
        if (!Controller.Stage.HasRoomFor(1)) return;
        if (Quiet.MayTake(Controller.Deck, card => Effects.IsMember(card) && Fits(card.Definition), question) is { } found)
            Effects.PlaceOnStage(state, Controller, found);
        Quiet.Shuffle(Controller.Deck, state);
    }

    protected abstract bool Fits(CardDefinition member);
}
