using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using static VeskaTCG.View.Strokes;

namespace VeskaTCG.View;

/// <summary>A sign that shows what kind of card is being attached to a member, or leaves her.</summary>
public sealed class AttachmentCueGraphic : Triangles
{
    SupportSubtype subtype;
    bool cheer;
    bool detach;
    float progress;

    public void Configure(CardDefinition? card, bool removing)
    {
        detach = removing;
        subtype = card?.SupportSubtype ?? SupportSubtype.None;
        cheer = card?.CardType == CardType.Cheer;
        Color = cheer ? CardView.CheerColor(card!.Color ?? CardColor.Colorless) : subtype switch
        {
            SupportSubtype.Mascot => new(1, 0.55f, 0.78f),
            SupportSubtype.Tool => new(0.4f, 0.8f, 1),
            _ => new(1, 0.78f, 0.35f),
        };
        PointerTarget = false;
        MarkDirty();
    }

    public void Frame(float time)
    {
        progress = time;
        MarkDirty();
    }

    protected override void Build(TriangleList shape)
    {
        var c = Node.Rect.Center;
        var r = 0.28f * Math.Min(Node.Width, Node.Height);
        var slide = 17 * (detach ? progress : 1 - progress);
        var color = Color.WithAlpha(MathF.Sin(MathF.PI * progress));
        Vector2 At(float x, float y) => c + new Vector2(x, y);
        void Disc(Vector2 center, float radius) => shape.AddDisc(center, radius, color);
        void Line(Vector2 from, Vector2 to, float width) => shape.AddLine(from, to, width, color);

        if (cheer)
        {
            Line(At(0, -r), At(0, r), 5);
            Line(At(-r, 0), At(r, 0), 5);
            Disc(c, 0.3f * r);
        }
        else if (subtype == SupportSubtype.Tool)
        {
            var knee = At(0.6f * r, 0.6f * r);
            Line(At(-r, -r), knee, 10);
            Line(knee, At(r + slide, 0.55f * r), 8);
            Line(knee, At(0.55f * r, r + slide), 8);
            Disc(At(-r, -r), 0.23f * r);
        }
        else if (subtype == SupportSubtype.Mascot)
        {
            Disc(At(0, -0.3f * r), 0.46f * r);
            for (var i = 0; i < 4; i++) Disc(c + (r + slide) * Direction(0.24f + 2.6615927f * i / 3), 0.21f * r);
        }
        else
            for (var i = -1; i <= 1; i++)
            {
                var head = At((0.9f * r + slide) * i, 0.3f * r);
                Disc(head, 0.25f * r);
                Line(head - new Vector2(0, 0.4f * r), head - new Vector2(0, 1.05f * r), 13);
            }
        for (var i = 0; i < 3; i++)
            Disc(c + (1.6f * r + slide) * Direction(MathF.Tau * i / 3 + (detach ? -2 : 2) * progress), 3);
    }
}
