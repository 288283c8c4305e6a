using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Makes a pile look as thick as its number of cards.</summary>
public sealed class PileDepthGraphic : Triangles
{
    static readonly Color Light = new(0.86f, 0.86f, 0.9f, 0.97f);
    static readonly Color Dark = new(0.52f, 0.53f, 0.59f, 0.96f);

    int count;
    Picture? source;
    Sprite? sprite;

    protected override Texture? Texture => sprite?.Texture;

    /// <summary>Shows the pile under the picture of its top card.</summary>
    public void Bind(int total, Picture? printed)
    {
        (count, source, sprite) = (total, printed, printed?.Sprite);
        Enabled = total > 1;
        MarkDirty();
    }

    protected override void OnLateUpdate()
    {
        if (source?.Sprite == sprite) return;
        sprite = source?.Sprite;
        MarkDirty();
    }

    protected override void Build(TriangleList shape)
    {
        if (count < 2 || sprite is null) return;
        var layers = Math.Clamp((count + 2) / 4, 1, 13);
        var depth = Math.Min((count - 1) * 0.36f, 18);
        for (var layer = layers; layer > 0; layer--)
        {
            var offset = depth * layer / layers;
            var room = Node.Rect;
            shape.AddQuad(new Rect(room.Min + new Vector2(0.48f * offset, -offset), room.Size), sprite.OuterUv, layer % 2 == 1 ? Light : Dark);
        }
    }
}
