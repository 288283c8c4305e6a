using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>On collab, the player may roll a die; an odd one finds a cheer of one of two colors for a back member.</summary>
abstract class OddDieCheer(CardInstance source, CardColor one, CardColor other) : CollabEffect(source)
{
    public override void Resolve(GameState state)
    {
        if (Quiet.OfferDie(state, Source) % 2 == 1)
            Effects.SendCheerFromDeck(
                state, Controller, (cheer, _) => cheer.Definition.Color is { } color && (color == one || color == other), Controller.Stage.Back, Prompts.OwnBackMember);
    }
}
