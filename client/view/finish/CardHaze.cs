using System.Numerics;
using SkiaSharp;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Light or shade around a card. Under the card itself nothing is drawn: nobody would see it.</summary>
sealed class CardHaze : Triangles
{
    // How far the ring reaches under the card's edge, in card units, so that tilted cards leave no gap.
    const float Tuck = 7;

    /// <summary>The prepared picture, a card with room around it.</summary>
    public Texture? Picture { get; init; }

    /// <summary>How densely it is laid on, as a multiple of its colour's alpha.</summary>
    public float Density { get; init; } = 1;

    /// <summary>By what share the node is larger than the card.</summary>
    public float Growth { get; init; }

    /// <summary>Fills the middle too, for cards that turn over and show what lies behind them.</summary>
    public bool Whole
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            MarkDirty();
        }
    }

    protected override Texture? Texture => Picture;

    public override void Draw(SKCanvas canvas, float opacity) => base.Draw(canvas, opacity * Density);

    protected override void Build(TriangleList shape)
    {
        var body = new Vector2(CardGeometry3D.Width, CardGeometry3D.Height);
        var room = Node.Rect.Size / (1 + Growth) / body;
        var unit = Math.Min(room.X, room.Y);
        if (unit <= 0) return;
        var all = new Rect(Node.Rect.Center - body * unit / 2, body * unit).Grown(CardLight.Reach * unit);
        var (cutX, cutY) = ((CardLight.Reach + Tuck) * unit / all.Width, (CardLight.Reach + Tuck) * unit / all.Height);
        float[] x = [0, cutX, 1 - cutX, 1], y = [0, cutY, 1 - cutY, 1];
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
            {
                if (row == 1 && column == 1 && !Whole) continue;
                var from = new Vector2(x[column], y[row]);
                var to = new Vector2(x[column + 1], y[row + 1]);
                shape.AddQuad(Rect.Between(all.Min + from * all.Size, all.Min + to * all.Size), new(from.X, from.Y, to.X, to.Y), Color.White);
            }
    }
}
