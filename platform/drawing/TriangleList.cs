using System.Numerics;
using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>Corners with colours and texture coordinates, and the triangles between them.</summary>
public sealed class TriangleList
{
    readonly List<SKPoint> places = [];
    readonly List<SKPoint> cuts = [];
    readonly List<SKColor> colors = [];
    readonly List<ushort> corners = [];

    public int VertexCount => places.Count;
    public int TriangleCount => corners.Count / 3;
    public bool IsEmpty => corners.Count == 0;

    /// <summary>The rectangle around all corners.</summary>
    public Rect Bounds
    {
        get
        {
            if (places.Count == 0) return default;
            var all = new Rect(places[0].X, places[0].Y, 0, 0);
            foreach (var place in places) all = all.Including(new(place.X, place.Y));
            return all;
        }
    }

    public void Clear()
    {
        places.Clear();
        cuts.Clear();
        colors.Clear();
        corners.Clear();
    }

    /// <summary>Adds a corner and returns its number. Texture coordinates count from the lower-left corner, 0 to 1.</summary>
    public int AddVertex(Vector2 place, Color color, Vector2 uv = default)
    {
        places.Add(new(place.X, place.Y));
        cuts.Add(new(uv.X, uv.Y));
        colors.Add((SKColor)color);
        return places.Count - 1;
    }

    public void AddTriangle(int a, int b, int c)
    {
        corners.Add((ushort)a);
        corners.Add((ushort)b);
        corners.Add((ushort)c);
    }

    /// <summary>Four corners in order around the edge, all of one colour.</summary>
    public void AddQuad(Vector2 a, Vector2 b, Vector2 c, Vector2 d, Color color)
    {
        var first = AddVertex(a, color);
        AddVertex(b, color);
        AddVertex(c, color);
        AddVertex(d, color);
        AddTriangle(first, first + 1, first + 2);
        AddTriangle(first, first + 2, first + 3);
    }

    /// <summary>A rectangle that shows the part of the texture between left, bottom, right and top.</summary>
    public void AddQuad(Rect area, Vector4 uv, Color color)
    {
        var first = AddVertex(area.Min, color, new(uv.X, uv.Y));
        AddVertex(new(area.Max.X, area.Y), color, new(uv.Z, uv.Y));
        AddVertex(area.Max, color, new(uv.Z, uv.W));
        AddVertex(new(area.X, area.Max.Y), color, new(uv.X, uv.W));
        AddTriangle(first, first + 1, first + 2);
        AddTriangle(first, first + 2, first + 3);
    }

    public (Vector2 Place, Color Color, Vector2 Uv) Vertex(int index)
    {
        var color = colors[index];
        return (new(places[index].X, places[index].Y),
            new(color.Red / 255f, color.Green / 255f, color.Blue / 255f, color.Alpha / 255f),
            new(cuts[index].X, cuts[index].Y));
    }

    internal SKVertices ToVertices() => SKVertices.CreateCopy(SKVertexMode.Triangles, [.. places], [.. cuts], [.. colors], [.. corners]);
}
