/*
 * Finds the layers that must fill the screen by their names and lays them over the visible area.
 * CoverViewport runs after the board has been scaled and ViewportDesignRect set, and collects the
 * layers afresh, so nodes added or removed since the last fit are accounted for.
 */
using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.Board;

// The layers that fill the whole screen, known by their names.
public sealed partial class BoardFitter
{
    const string ClipName = "BackgroundClip";
    const float NearlyWhole = 0.95f;
    const float UsualAspect = 16 / 9f;

    readonly List<Node> fullScreenRects = [];
    readonly List<Node> backgroundImages = [];
    Node? backgroundClip;

    void CollectLayers()
    {
        fullScreenRects.Clear();
        backgroundImages.Clear();
        backgroundClip = null;
        CollectBelow(Node);
    }

    void CollectBelow(Node above)
    {
        foreach (var node in above.Children)
        {
            if (!node.IsAlive()) continue;
            var onBoard = above == Node;
            switch (node.Name)
            {
                case ClipName when onBoard:
                    backgroundClip = node;
                    break;
                case "Background" when onBoard || above.Name == ClipName:
                    backgroundImages.Add(node);
                    break;
                // Each label has its own condition: the first names count directly below the
                // board, the dimmers at any depth if they are drawn and nearly as large as the
                // board, at least 1824 by 1026 of 1920 by 1080.
                case "ScreenWipe" or "BackgroundVeil" or "Vignette" when onBoard:
                case "Dimmer" or "Dim" or "Veil" or "Gate_Dim" when CoversBoard(node):
                    fullScreenRects.Add(node);
                    break;
            }
            // Goes on below matched nodes too, which is how a Background inside the clip is found.
            CollectBelow(node);
        }
    }

    bool CoversBoard(Node node) =>
        node.Get<Drawable>() is not null && node.Width >= NearlyWhole * DesignSize.X && node.Height >= NearlyWhole * DesignSize.Y;

    void CoverViewport()
    {
        CollectLayers();
        var phone = HasResponsiveMobileLayout;
        var area = phone ? ViewportDesignRect : new(Vector2.Zero, DesignSize);
        // The clip is sized before the pictures, because Cover reads its size for those that hang
        // in it.
        if (backgroundClip is not null) SetBounds(backgroundClip, area);
        foreach (var layer in fullScreenRects) SetBounds(layer, area);
        if (!phone) return;
        foreach (var image in backgroundImages)
            if (image.Get<Picture>() is { } picture)
                Cover(picture, image.Parent == backgroundClip ? backgroundClip!.Rect.Size : area.Size);
    }

    /// <summary>Lays a layer over a part of the board, wherever in the tree it hangs.</summary>
    void SetBounds(Node layer, Rect area)
    {
        if (layer.Parent is not { } parent) return;
        var min = InParent(area.Min);
        var max = InParent(area.Max);
        (layer.AnchorMin, layer.AnchorMax, layer.Pivot) = (Anchor.BottomLeft, Anchor.BottomLeft, Anchor.Center);
        // The corners went through world space, since the parent may be scaled or moved. Position
        // counts from the parent's lower left corner, so that corner is taken off.
        layer.Position = (min + max) / 2 - parent.Rect.Min;
        layer.Size = max - min;

        Vector2 InParent(Vector2 corner)
        {
            var local = parent.FromWorld(Node.ToWorld(new(corner - DesignSize / 2, 0)));
            return new(local.X, local.Y);
        }
    }

    static void Cover(Picture picture, Vector2 area)
    {
        var aspect = picture.Sprite is { } sprite ? sprite.Width / MathF.Max(1, sprite.Height) : UsualAspect;
        if (aspect <= 0 || area.X <= 0 || area.Y <= 0) return;
        // Takes the larger width, so that both sides are covered: an area of 2400 by 1080 at 16 to
        // 9 gives 2400 by 1350, and 270 of the height stand over.
        var width = MathF.Max(area.X, area.Y * aspect);
        picture.Node.Place(Anchor.Center, default, new(width, width / aspect));
        picture.PreserveAspect = true;
    }
}
