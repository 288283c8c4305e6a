using System.Numerics;
using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>A flat part of a mesh, laid into a plane of its own. Its outline fades over one pixel, so it has no steps.</summary>
internal sealed class MeshFace
{
    readonly List<Vector2> places = [];
    readonly List<Vector2> cuts = [];
    readonly List<Color> colors = [];
    readonly List<int> corners = [];
    readonly List<(int From, int To)> rim = [];
    readonly Vector2[] outward;
    readonly Dictionary<int, SKVertices> bySize = [];

    public MeshFace(Mesh mesh, List<int> triangles)
    {
        var (a, b, c) = (mesh.Positions[triangles[0]], mesh.Positions[triangles[1]], mesh.Positions[triangles[2]]);
        var right = Vector3.Normalize(b - a);
        var normal = Vector3.Normalize(Vector3.Cross(b - a, c - a));
        var up = Vector3.Cross(normal, right);
        Plane = new(right.X, right.Y, right.Z, 0, up.X, up.Y, up.Z, 0, normal.X, normal.Y, normal.Z, 0, a.X, a.Y, a.Z, 1);
        Normal = mesh.Normals[triangles[0]] is var own && own != default ? own : normal;
        Side = mesh.Uv2[triangles[0]].X;

        var numbers = new Dictionary<int, int>();
        foreach (var corner in triangles)
        {
            if (!numbers.TryGetValue(corner, out var number))
            {
                numbers[corner] = number = places.Count;
                var place = mesh.Positions[corner] - a;
                places.Add(new(Vector3.Dot(place, right), Vector3.Dot(place, up)));
                cuts.Add(mesh.Uv[corner]);
                colors.Add(mesh.Colors[corner]);
            }
            corners.Add(number);
        }
        Center = places.Aggregate(Vector2.Zero, (sum, place) => sum + place) / places.Count;
        Triangle = [places[corners[0]], places[corners[1]], places[corners[2]]];
        var (u, v, w) = (cuts[corners[0]], cuts[corners[1]], cuts[corners[2]]);
        UvArea = MathF.Abs((v.X - u.X) * (w.Y - u.Y) - (v.Y - u.Y) * (w.X - u.X));
        outward = FindRim();
    }

    /// <summary>From the face's own plane into the mesh.</summary>
    public Matrix4x4 Plane { get; }

    public Vector3 Normal { get; }
    public float Side { get; }
    public Vector2 Center { get; }

    /// <summary>One of its triangles, to tell which way the face looks.</summary>
    public Vector2[] Triangle { get; }

    /// <summary>Twice the share of the texture that this triangle shows.</summary>
    public float UvArea { get; }

    /// <summary>The face for a surface on which one unit covers so many pixels.</summary>
    public SKVertices At(float pixels)
    {
        var step = (int)MathF.Round(MathF.Log2(pixels) * 2);
        if (bySize.TryGetValue(step, out var vertices)) return vertices;
        var half = 0.5f / MathF.Pow(2, step / 2f);
        var all = new List<SKPoint>(places.Count * 2);
        var uv = new List<SKPoint>(places.Count * 2);
        var ink = new List<SKColor>(places.Count * 2);
        foreach (var side in (ReadOnlySpan<float>)[-half, half])
            for (var i = 0; i < places.Count; i++)
            {
                var place = places[i] + outward[i] * side;
                all.Add(new(place.X, place.Y));
                uv.Add(new(cuts[i].X, cuts[i].Y));
                ink.Add((SKColor)(side < 0 ? colors[i] : colors[i].WithAlpha(0)));
            }
        var triangles = corners.ConvertAll(corner => (ushort)corner);
        foreach (var (from, to) in rim)
        {
            int outerFrom = from + places.Count, outerTo = to + places.Count;
            triangles.AddRange([(ushort)from, (ushort)outerFrom, (ushort)outerTo, (ushort)from, (ushort)outerTo, (ushort)to]);
        }
        return bySize[step] = SKVertices.CreateCopy(SKVertexMode.Triangles, [.. all], [.. uv], [.. ink], [.. triangles]);
    }

    /// <summary>Finds the sides that belong to one triangle only, and for their corners the way out of the face.</summary>
    Vector2[] FindRim()
    {
        var sides = new HashSet<(int, int)>();
        for (var i = 0; i < corners.Count; i += 3)
            for (var j = 0; j < 3; j++)
                sides.Add((corners[i + j], corners[i + (j + 1) % 3]));
        var ways = new Vector2[places.Count];
        foreach (var (from, to) in sides)
        {
            if (sides.Contains((to, from))) continue;
            rim.Add((from, to));
            // The corners run against the clock in the face's own plane, so outside is on the right.
            var along = Vector2.Normalize(places[to] - places[from]);
            ways[from] += new Vector2(along.Y, -along.X);
            ways[to] += new Vector2(along.Y, -along.X);
        }
        for (var i = 0; i < ways.Length; i++)
            if (ways[i] != default)
                // Two sides meet here: the corner has to move further for both to move by one.
                ways[i] *= 2 / Math.Max(ways[i].LengthSquared(), 0.5f);
        return ways;
    }
}
