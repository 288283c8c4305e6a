/*
 * Walks the canvases from last to first and each node tree from its last child back, so hits are
 * listed topmost first. Before a canvas is visited, its ancestors are checked for groups and clips
 * that shut the pointer out; Visit makes the same check on the way down.
 */
using System.Numerics;

namespace VeskaTcg.Platform;

/// <summary>Finds what the pointer hits: the drawing order, backwards.</summary>
static class HitTest
{
    public static void Collect(Vector2 point, List<PointerHit> hits, bool topmostOnly)
    {
        var canvases = Canvases.All;
        for (var i = canvases.Count - 1; i >= 0; i--)
        {
            var canvas = canvases[i];
            if (canvas.IsActive && IsOpen(canvas.Node.Parent, point) && Visit(canvas.Node, point, hits, topmostOnly))
                return;
        }
    }

    /// <summary>Whether nothing above a lifted canvas keeps the pointer out of it.</summary>
    static bool IsOpen(Node? node, Vector2 point)
    {
        for (; node is not null; node = node.Parent)
            if (!Admits(node, point))
                return false;
        return true;
    }

    static bool Admits(Node node, Vector2 point)
    {
        // A clip shuts out only points outside its node's rectangle, but a group that does not
        // block pointers shuts out its whole subtree.
        foreach (var component in node.Components)
            if (component is Group { BlocksPointer: false, IsActive: true } || component is Clip { IsActive: true } && !node.ContainsScreenPoint(point))
                return false;
        return true;
    }

    /// <summary>True as soon as enough has been found.</summary>
    static bool Visit(Node node, Vector2 point, List<PointerHit> hits, bool topmostOnly)
    {
        if (!Admits(node, point))
            return false;
        var children = node.ChildList;
        for (var i = children.Count - 1; i >= 0; i--)
        {
            var child = children[i];
            // A child with its own active canvas is skipped, because Collect reaches it through
            // the canvas list and would otherwise report it twice.
            if (child is { IsActive: true, Gone: false } && child.Canvas is not { IsActive: true } && Visit(child, point, hits, topmostOnly))
                return true;
        }
        for (var i = node.Components.Count - 1; i >= 0; i--)
        {
            if (node.Components[i] is not Drawable { PointerTarget: true, IsActive: true } drawable)
                continue;
            if (!node.TryLocalPoint(point, out var local) || !drawable.Hits(local))
                continue;
            hits.Add(new(node, drawable));
            if (topmostOnly)
                return true;
        }
        // Without topmostOnly this is the only outcome, so Collect goes on through the remaining
        // canvases.
        return false;
    }
}
