using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>Remembers where an element stood before it made room for a downloaded theme's ornaments.</summary>
sealed class ThemePlace : Component
{
    (Vector2 AnchorMin, Vector2 AnchorMax, Vector2 Pivot, Vector2 Position, Vector2 Size, Vector3 Scale)? usual;

    /// <summary>Moves an element, once, while such a theme is worn, and puts it back when none is.</summary>
    public static void Give(Node? node, Action<Node> move)
    {
        if (node is null) return;
        var place = node.Get<ThemePlace>();
        if (TalentThemeAssets.IsDownloaded && place?.usual is null)
        {
            node.GetOrAdd<ThemePlace>().usual = (node.AnchorMin, node.AnchorMax, node.Pivot, node.Position, node.Size, node.Scale);
            move(node);
        }
        else if (!TalentThemeAssets.IsDownloaded && place?.usual is { } before)
        {
            (node.AnchorMin, node.AnchorMax, node.Pivot, node.Position, node.Size, node.Scale) = before;
            place.usual = null;
        }
    }
}
