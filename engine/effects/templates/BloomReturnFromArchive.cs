using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>On bloom, a card with the name may return from the archive to the hand.</summary>
public class BloomReturnFromArchive(CardInstance source, string name) : BloomEffect(source)
{
    public override void Resolve(GameState state)
    {
        var card = Quiet.MayTake(Controller.Archive, card => CardNames.Is(card.Definition, name), "Puedes devolver una carta del archive a la mano");
        if (card is not null) Controller.Hand.PlaceOnTop(card);
    }
}
