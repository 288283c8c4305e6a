using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>On collab, a cheer from the archive for a member with the tag.</summary>
public class CollabCheerFromArchive(CardInstance source, string? tag, bool optional) : CollabEffect(source)
{
    public override void Resolve(GameState state) =>
        Effects.CheerFromArchive(state, Controller, tag, optional);
}
