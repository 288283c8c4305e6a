using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>Shows triangles of one's own. They are built again only after <see cref="MarkDirty"/> or when the rectangle changes.</summary>
public abstract class Triangles : Drawable, ISilhouette
{
    readonly TriangleList list = new();
    SKVertices? vertices;
    Rect builtFor;
    bool dirty = true;
    int version;

    /// <summary>What the texture coordinates refer to; none is plain white.</summary>
    protected virtual Texture? Texture => null;

    /// <summary>Asks for the triangles again before the next drawing.</summary>
    public void MarkDirty() => dirty = true;

    /// <summary>The triangles as they are now, for whoever wants to look at them.</summary>
    public TriangleList Shape
    {
        get
        {
            if (!dirty && builtFor == Node.Rect) return list;
            dirty = false;
            builtFor = Node.Rect;
            vertices?.Dispose();
            vertices = null;
            list.Clear();
            Build(list);
            version++;
            return list;
        }
    }

    /// <summary>Adds the triangles, in this node's space. Their colours are final: only tint and groups come on top.</summary>
    protected abstract void Build(TriangleList shape);

    protected internal override Rect Reach => Shape.Bounds;

    protected internal override void Describe(ref HashCode look)
    {
        look.Add((Shape, version));
        look.Add((Texture, Texture?.IsReleased));
    }

    public override void Draw(SKCanvas canvas, float opacity) => DrawIn(canvas, opacity, Tint);

    void ISilhouette.DrawCopy(SKCanvas canvas, float opacity, Color color) => DrawIn(canvas, opacity, color);

    void DrawIn(SKCanvas canvas, float opacity, Color color)
    {
        if (Shape.IsEmpty || opacity * color.A <= 0 || Texture is { IsReleased: true }) return;
        vertices ??= list.ToVertices();
        var paint = Brush.Tinted(color, opacity, (Texture ?? Platform.Texture.White).Shader(Brush.Gpu));
        canvas.DrawVertices(vertices, SKBlendMode.Modulate, paint);
    }
}
