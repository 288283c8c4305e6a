using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>After the art, a cheer from the archive may go to a member with the tag.</summary>
public class ArtsCheerFromArchiveToTag(CardInstance source, string artName, string tag) : ArtsEffect(source, artName)
{
    public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
        Effects.CheerFromArchive(state, Controller, tag, optional: true);
}
