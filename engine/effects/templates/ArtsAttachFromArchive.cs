using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>After the art, a card from the archive may be attached: to the performer, or to a member with the name.</summary>
public class ArtsAttachFromArchive(CardInstance source, string artName, string card, string? veskamem = null) : ArtsEffect(source, artName)
{
    public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
        Effects.AttachFromArchive(Controller, card, veskamem, self);
}
