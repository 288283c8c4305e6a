using System.Numerics;

namespace VeskaTcg.Platform;

/// <summary>The surface of a solid, made once and shared by everything that shows it. Front faces are clockwise on screen.</summary>
public sealed class Mesh(string name, Vector3[] positions, int[] triangles)
{
    List<MeshFace>? faces;
    MeshEdges? edges;

    public string Name { get; } = name;
    public Vector3[] Positions { get; } = positions;

    /// <summary>Three corners for each triangle.</summary>
    public int[] Triangles { get; } = triangles;

    public Vector3[] Normals { get; init; } = new Vector3[positions.Length];

    /// <summary>Texture coordinates from the lower-left corner.</summary>
    public Vector2[] Uv { get; init; } = new Vector2[positions.Length];

    /// <summary>A second set; its x reaches the shader as "_Side".</summary>
    public Vector2[] Uv2 { get; init; } = new Vector2[positions.Length];

    public Color[] Colors { get; init; } = [.. Enumerable.Repeat(Color.White, positions.Length)];

    /// <summary>The rectangle around all corners, as seen from the front.</summary>
    internal Rect Bounds { get; } = positions.Aggregate(default(Rect), static (all, corner) => all.Including(new(corner.X, corner.Y)));

    /// <summary>How far it reaches to the front and to the back.</summary>
    internal float Depth { get; } = positions.Max(static corner => MathF.Abs(corner.Z));

    /// <summary>The large flat parts, each drawn in true perspective.</summary>
    internal List<MeshFace> Faces
    {
        get
        {
            if (faces is null) Sort();
            return faces!;
        }
    }

    /// <summary>Everything else: rims and bevels, too small to show a perspective of their own.</summary>
    internal MeshEdges Edges
    {
        get
        {
            if (edges is null) Sort();
            return edges!;
        }
    }

    void Sort()
    {
        const float LeastShare = 0.02f;
        var planes = new Dictionary<(Vector3, float, float), (List<int> Corners, float Area)>();
        var total = 0f;
        for (var i = 0; i < Triangles.Length; i += 3)
        {
            var (a, b, c) = (Positions[Triangles[i]], Positions[Triangles[i + 1]], Positions[Triangles[i + 2]]);
            var cross = Vector3.Cross(b - a, c - a);
            var area = cross.Length() / 2;
            if (area <= 0) continue;
            var normal = cross / (area * 2);
            var key = (Rounded(normal), MathF.Round(Vector3.Dot(normal, a), 2) + 0f, Uv2[Triangles[i]].X);
            var plane = planes.GetValueOrDefault(key, ([], 0));
            plane.Corners.AddRange([Triangles[i], Triangles[i + 1], Triangles[i + 2]]);
            planes[key] = plane with { Area = plane.Area + area };
            total += area;
        }
        faces = [.. planes.Values.Where(plane => plane.Area >= total * LeastShare).Select(plane => new MeshFace(this, plane.Corners))];
        edges = new(this, [.. planes.Values.Where(plane => plane.Area < total * LeastShare).SelectMany(plane => plane.Corners)]);
    }

    // Adding zero turns a negative zero into the plain one, so that both are the same key.
    static Vector3 Rounded(Vector3 normal) =>
        new(MathF.Round(normal.X, 2) + 0f, MathF.Round(normal.Y, 2) + 0f, MathF.Round(normal.Z, 2) + 0f);
}
