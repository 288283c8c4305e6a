using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>On collab, look at the top of the deck for a Debut member with the tag.</summary>
public class CollabLookTopForDebut(CardInstance source, int count, string tag) : CollabEffect(source)
{
    public override void Resolve(GameState state) =>
        Effects.LookTopTakeOneRestBottom(Controller, count, card =>
            Effects.IsDebut(card) && Effects.HasTag(card.Definition, tag));
}
