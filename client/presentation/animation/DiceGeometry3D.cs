using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>The die that all rolls share: a cube with round edges and pressed-in pips. Its faces lie at distance 1 from its centre.</summary>
public static class DiceGeometry3D
{
    /// <summary>How large the die is drawn: half its width, as a share of its box.</summary>
    public const float Scale = 0.31f;

    const int Steps = 64;
    const int Row = Steps + 1;
    const int Face = Row * Row;
    const float Core = 0.82f;
    const float Bevel = 0.18f;
    const float PipRadius = 0.14f;
    const float PipDepth = 0.065f;

    // A pip is dark up to here, then its ink fades out to its rim.
    const float InkEdge = 0.78f;

    static readonly Vector3 X = Vector3.UnitX, Y = Vector3.UnitY, Z = Vector3.UnitZ;
    static readonly Color Body = new(0.94f, 0.93f, 0.97f);
    static readonly Color Ink = new(0.025f, 0.016f, 0.04f);

    /// <summary>The faces with one to six pips; opposite ones make seven.</summary>
    static readonly (Vector3 Normal, Vector3 Right, Vector3 Up)[] Faces = [(Z, X, Y), (Y, X, -Z), (X, -Z, Y), (-X, Z, Y), (-Y, X, Z), (-Z, -X, Y)];

    static readonly Vector2[] Spots = [new(-0.48f, 0.48f), new(0.48f, 0.48f), new(-0.48f, 0), new(0, 0), new(0.48f, 0), new(-0.48f, -0.48f), new(0.48f, -0.48f)];
    static readonly int[][] Dots = [[3], [0, 6], [0, 3, 6], [0, 1, 5, 6], [0, 1, 3, 5, 6], [0, 1, 2, 4, 5, 6]];

    static Mesh? mesh;
    static Mesh? lean;

    public static Mesh Shared => mesh ??= Build();

    /// <summary>The same die with a third of the triangles: without the grid's lines along which nothing bends.</summary>
    public static Mesh Lean => lean ??= Thin(Shared);

    /// <summary>The surface at a place of a face, each coordinate from -1 to 1, and how much pip colour it has there.</summary>
    public static (Vector3 Place, float Ink) Point(int face, float x, float y)
    {
        var (normal, right, up) = Faces[face];
        var flat = normal + x * right + y * up;
        var inner = Vector3.Clamp(flat, new(-Core), new(Core));
        var place = inner + Bevel * Unit(flat - inner);
        var ink = 0f;
        foreach (var dot in Dots[face])
        {
            var t = Vector2.Distance(new(x, y), Spots[dot]) / PipRadius;
            if (t >= 1) continue;
            ink = Math.Max(ink, 1 - Motion.Smooth((t - InkEdge) / (1 - InkEdge)));
            place -= normal * PipDepth * (1 - t * t) * (1 - t * t);
        }
        return (place, ink);
    }

    /// <summary>How far below its centre a turned die ends, when its box has this size.</summary>
    public static float GroundY(Quaternion orientation, float size)
    {
        var down = Vector3.Abs(Vector3.Transform(Y, Quaternion.Inverse(orientation)));
        return -Scale * size * (Core * (down.X + down.Y + down.Z) + Bevel);
    }

    /// <summary>The turn after which the face with so many pips looks at the viewer, upright.</summary>
    public static Quaternion Landing(int value)
    {
        var (normal, right, up) = Faces[Math.Clamp(value, 1, Faces.Length) - 1];
        var facing = new Matrix4x4(right.X, right.Y, right.Z, 0, up.X, up.Y, up.Z, 0, normal.X, normal.Y, normal.Z, 0, 0, 0, 0, 1);
        return Quaternion.Inverse(Quaternion.CreateFromRotationMatrix(facing));
    }

    /// <summary>The die is thought of with its front at +z; on the screen, z goes away from the viewer.</summary>
    public static Quaternion OnScreen(Quaternion orientation) => new(-orientation.X, -orientation.Y, orientation.Z, orientation.W);

    static Mesh Build()
    {
        const float Near = 0.001f;
        var places = new Vector3[Faces.Length * Face];
        var normals = new Vector3[places.Length];
        var colors = new Color[places.Length];
        var uv = new Vector2[places.Length];
        var triangles = new List<int>(Faces.Length * Steps * Steps * 6);
        for (var i = 0; i < places.Length; i++)
        {
            var (face, r, c) = (i / Face, i % Face / Row, i % Row);
            var (x, y) = (c * 2f / Steps - 1, r * 2f / Steps - 1);
            var (place, ink) = Point(face, x, y);
            var across = Unit(Point(face, x + Near, y).Place - Point(face, x - Near, y).Place);
            var along = Unit(Point(face, x, y + Near).Place - Point(face, x, y - Near).Place);
            places[i] = Mirror(place);
            normals[i] = Mirror(Unit(Vector3.Cross(across, along)));
            colors[i] = Color.Lerp(Body, Ink, Math.Clamp(ink, 0, 1));
            uv[i] = new((float)c / Steps, (float)r / Steps);
            if (r < Steps && c < Steps) triangles.AddRange([i, i + Row + 1, i + 1, i, i + Row, i + Row + 1]);
        }
        return new("shared beveled die", places, [.. triangles]) { Normals = normals, Colors = colors, Uv = uv };
    }

    static Mesh Thin(Mesh whole)
    {
        List<int> kept = [], triangles = [];
        for (var first = 0; first < whole.Positions.Length; first += Face)
        {
            var (rows, columns) = (Bends(whole, first, Row, 1), Bends(whole, first, 1, Row));
            for (var r = 0; r < rows.Length; r++)
                for (var c = 0; c < columns.Length; c++)
                {
                    var (i, above) = (kept.Count, kept.Count + columns.Length);
                    kept.Add(first + rows[r] * Row + columns[c]);
                    if (r + 1 < rows.Length && c + 1 < columns.Length) triangles.AddRange([i, above + 1, i + 1, i, above, above + 1]);
                }
        }
        return new("lean beveled die", Pick(whole.Positions), [.. triangles]) { Normals = Pick(whole.Normals), Colors = Pick(whole.Colors), Uv = Pick(whole.Uv) };

        T[] Pick<T>(T[] all) => [.. kept.Select(i => all[i])];
    }

    /// <summary>The rows or columns of a face that differ from one beside them.</summary>
    static int[] Bends(Mesh whole, int first, int across, int along)
    {
        return [.. Enumerable.Range(0, Row).Where(line => line is 0 or Steps || Differs(line - 1) || Differs(line))];

        bool Differs(int line) => Enumerable.Range(0, Row).Select(i => first + line * across + i * along)
            .Any(i => whole.Colors[i] != whole.Colors[i + across] || Vector3.Distance(whole.Normals[i], whole.Normals[i + across]) > 0.01f);
    }

    static Vector3 Mirror(Vector3 place) => place with { Z = -place.Z };

    static Vector3 Unit(Vector3 way) => way.Length() < 0.00001f ? Vector3.Zero : Vector3.Normalize(way);
}
