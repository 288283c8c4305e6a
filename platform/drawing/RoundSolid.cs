using System.Numerics;
using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>
/// Shows a curved, convex mesh. Its shader gets no picture coordinates but the way in which the surface looks at that
/// point: right and up, as far as the eye sees them. The corners' colours come on top.
/// </summary>
public class RoundSolid : Drawable
{
    const int Directions = 180;
    const int Layers = 64;
    const float LeastLean = 0.7f;

    // The surface reaches half a pixel beyond its outline, which then cuts it off cleanly.
    const float Overlap = 0.75f;

    Mesh? prepared;
    SKPoint[] places = [];
    SKPoint[] looks = [];
    SKColor[] colors = [];
    byte[] layers = [];
    float radius;
    ushort[] corners = [];
    SKVertices? shown;
    SKPath? outline;
    Matrix4x4 shownAt;

    public Mesh? Mesh { get; set; }
    public Material? Material { get; set; }

    protected internal override Rect Reach => Mesh?.Bounds ?? default;

    protected internal override float Thickness => Mesh?.Depth ?? 0;

    protected internal override void Describe(ref HashCode look)
    {
        look.Add((Mesh, Material, Material?.Version));
    }

    public override void Draw(SKCanvas canvas, float opacity)
    {
        var color = Color * Tint;
        if (Mesh is not { } mesh || color.A * opacity <= 0) return;
        Matrix4x4 toPixels = canvas.TotalMatrix44;
        if (mesh != prepared) Prepare(mesh);
        if (shown is null || toPixels != shownAt) Place(mesh, toPixels);
        if (shown is null || outline is null) return;
        canvas.Save();
        canvas.ResetMatrix();
        canvas.ClipPath(outline, SKClipOperation.Intersect, antialias: true);
        canvas.DrawVertices(shown, SKBlendMode.Modulate, Brush.Tinted(color, opacity, Material?.Shader(Texture.White, Brush.Gpu)));
        canvas.Restore();
    }

    protected internal override void OnDestroyed()
    {
        Forget();
        base.OnDestroyed();
    }

    void Prepare(Mesh mesh)
    {
        prepared = mesh;
        places = new SKPoint[mesh.Positions.Length];
        looks = new SKPoint[mesh.Positions.Length];
        radius = mesh.Positions.Max(static place => place.Length());
        layers = new byte[mesh.Positions.Length];
        corners = new ushort[mesh.Triangles.Length];
        colors = [.. mesh.Colors.Select(color => (SKColor)color)];
        Forget();
    }

    void Place(Mesh mesh, in Matrix4x4 toPixels)
    {
        Forget();
        shownAt = toPixels;
        var world = Node.World;
        // From the farthest point that the mesh can have to the nearest.
        var (middle, reach) = (toPixels.M44, Math.Max(radius * new Vector3(toPixels.M14, toPixels.M24, toPixels.M34).Length(), 1e-6f));
        var center = Vector2.Zero;
        for (var i = 0; i < places.Length; i++)
        {
            var place = Vector4.Transform(mesh.Positions[i], toPixels);
            if (place.W <= 0) return;
            places[i] = new(place.X / place.W, place.Y / place.W);
            layers[i] = (byte)Math.Clamp((middle + reach - place.W) / reach / 2 * Layers, 0, Layers - 1);
            center += new Vector2(places[i].X, places[i].Y);
            var look = Vector3.Normalize(Vector3.TransformNormal(mesh.Normals[i], world));
            looks[i] = new(look.X, look.Y);
        }
        center /= places.Length;
        outline = Outline(center);
        foreach (ref var place in places.AsSpan())
        {
            var away = new Vector2(place.X, place.Y) - center;
            var grown = center + away * (1 + Overlap / Math.Max(1, away.Length()));
            place = new(grown.X, grown.Y);
        }
        shown = SKVertices.CreateCopy(SKVertexMode.Triangles, places, looks, colors, Facing(mesh));
    }

    /// <summary>The triangles that look at the eye, the farthest first: a dent in one side may lie behind another.</summary>
    ushort[] Facing(Mesh mesh)
    {
        Span<int> next = stackalloc int[Layers + 1];
        var triangles = mesh.Triangles;
        for (var i = 0; i < triangles.Length; i += 3)
            if (IsSeen(i)) next[layers[triangles[i]] + 1] += 3;
        for (var layer = 0; layer < Layers; layer++) next[layer + 1] += next[layer];
        var count = next[Layers];
        for (var i = 0; i < triangles.Length; i += 3)
        {
            if (!IsSeen(i)) continue;
            ref var at = ref next[layers[triangles[i]]];
            for (var corner = 0; corner < 3; corner++) corners[at++] = (ushort)triangles[i + corner];
        }
        return corners[..count];

        bool IsSeen(int first) => Solid.Turn(places[triangles[first]], places[triangles[first + 1]], places[triangles[first + 2]]) > 0;
    }

    /// <summary>The line around the body: of every direction the farthest corner, and of those only what sticks out.</summary>
    SKPath Outline(Vector2 center)
    {
        var farthest = new (float Distance, SKPoint Place)[Directions];
        for (var i = 0; i < places.Length; i++)
        {
            // What looks at the eye or away from it lies inside.
            if (looks[i].LengthSquared < LeastLean) continue;
            var place = places[i];
            var (x, y) = (place.X - center.X, place.Y - center.Y);
            var direction = (int)((MathF.Atan2(y, x) / MathF.Tau + 1) * Directions) % Directions;
            var distance = x * x + y * y;
            if (distance > farthest[direction].Distance) farthest[direction] = (distance, place);
        }
        var rim = new List<SKPoint>(Directions);
        var points = farthest.Where(point => point.Distance > 0).Select(point => point.Place).OrderBy(point => point.X).ThenBy(point => point.Y).ToList();
        foreach (var side in (IEnumerable<SKPoint>[])[points, Enumerable.Reverse(points)])
        {
            var first = rim.Count;
            foreach (var point in side)
            {
                while (rim.Count >= first + 2 && Solid.Turn(rim[^2], rim[^1], point) <= 0) rim.RemoveAt(rim.Count - 1);
                rim.Add(point);
            }
            rim.RemoveAt(rim.Count - 1);
        }
        using var path = new SKPathBuilder();
        path.AddPoly([.. rim], close: true);
        return path.Detach();
    }

    void Forget()
    {
        shown?.Dispose();
        outline?.Dispose();
        (shown, outline) = (null, null);
    }
}
