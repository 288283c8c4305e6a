using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;

namespace VeskaTCG.View;

/// <summary>Lays each player's mat under that player's half of the board.</summary>
public static class PlaymatView
{
    const string RootName = "Playmats";

    public static void Show(Node? board, Playmats.Entry? mine, Playmats.Entry? rival)
    {
        if (board is null) return;
        if (board.Child(RootName) is { } old)
        {
            old.Active = false;
            old.Destroy();
        }
        var background = board.Child("Background");
        var sight = background?.GetOrAdd<Group>();
        sight?.Alpha = 1;
        if (mine is null && rival is null) return;

        var root = new Node(RootName, board);
        var area = Area(board);
        Lay(root, area);
        root.Add<PlaymatQualityRefresh>(refresh => refresh.Configure(board, mine, rival));
        root.Index = background is null ? 0 : background.Index + 1;
        var line = BoardLayout.StageLineY - area.Y;
        var covered = AddHalf(root, "Playmat_Player", mine, new(0, 0, area.Width, line), upsideDown: false);
        covered &= AddHalf(root, "Playmat_Rival", rival, new(0, line, area.Width, area.Height - line), upsideDown: true);
        // Nobody sees what two mats cover, and a full screen costs time in every frame. The window's free edges keep its colours.
        if (covered) sight?.Alpha = 0;
    }

    static Rect Area(Node board)
    {
        var fitter = board.Get<BoardFitter>();
        fitter?.RefreshViewportLayout();
        return fitter is { HasResponsiveMobileLayout: true } ? fitter.ViewportDesignRect : new(0, 0, BoardLayout.CanvasW, BoardLayout.CanvasH);
    }

    /// <summary>The picture covers its half. It starts at the line between the players and is cut off at the outer edge.</summary>
    static bool AddHalf(Node root, string name, Playmats.Entry? mat, Rect area, bool upsideDown)
    {
        if (mat is null || CardArtLibrary.GetByRelativePath(mat.Path) is not { } sprite) return false;
        var half = new Node(name, root);
        Lay(half, area);
        if (upsideDown) half.Rotation = Rotation.Z(180);
        half.Add<Clip>();
        var aspect = sprite.Texture.Width / MathF.Max(1, sprite.Texture.Height);
        var width = MathF.Max(area.Width, area.Height * aspect);
        new Node("MovingArtwork", half).Place(Anchor.Top, default, new(width, width / aspect))
            .Add<Picture>(art => (art.Sprite, art.PointerTarget) = (new(sprite.Texture), false));
        return true;
    }

    static void Lay(Node node, Rect area)
    {
        node.Place(Anchor.Center, default, area.Size);
        node.AnchorMin = node.AnchorMax = Anchor.BottomLeft;
        node.Position = area.Center;
    }
}
