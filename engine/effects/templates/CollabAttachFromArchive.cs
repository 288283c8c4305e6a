using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>On collab, a card with one name from the archive may go to a member with the other.</summary>
public class CollabAttachFromArchive(CardInstance source, string card, string veskamem) : CollabEffect(source)
{
    public override void Resolve(GameState state) =>
        Effects.AttachFromArchive(Controller, card, veskamem, null);
}
