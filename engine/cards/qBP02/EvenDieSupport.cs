using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>On collab, the player may roll a die; an even one finds a support of one kind.</summary>
abstract class EvenDieSupport(CardInstance source, SupportSubtype kind) : CollabEffect(source)
{
    public override void Resolve(GameState state)
    {
        if (Quiet.OfferDie(state, Source) % 2 == 0)
            Quiet.SearchDeck(state, Controller, card => card.Definition.SupportSubtype == kind, Prompts.DeckCard);
    }
}
