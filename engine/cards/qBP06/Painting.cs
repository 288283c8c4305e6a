using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>What a center member does for a painter beside her.</summary>
static class Painting
{
    /// <summary>The collab member with Painting, as long as the performer is the center.</summary>
    public static VeskamemStack? Beside(VeskamemStack performer, Player player) =>
        player.Stage.Center == performer && player.Stage.Collab is { } collab && Quiet.HasTag(collab, "Painting") ? collab : null;
}
