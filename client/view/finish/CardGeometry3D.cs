/*
 * Builds one mesh for a card and keeps it for every caller of Shared. Outline gives the rounded
 * contour, and Make turns it into two fans of triangles for the faces and a strip of quads for the
 * rim. The second UV channel marks which of the three a vertex belongs to.
 */
using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>The body that all cards share: a thin slab with round corners, in card units.</summary>
public static class CardGeometry3D
{
    public const float Width = 63;
    public const float Height = 88;
    public const float Thickness = 0.28f;
    public const float Radius = 2.5f;

    /// <summary>
    /// Goes with the 15 degree step in Outline: seven points at 0, 15 and so on up to 90 make a
    /// full quarter turn. Change one and the other must follow.
    /// </summary>
    const int CornerSteps = 7;
    const float Front = 0, Back = 1, Edge = 2;

    static Mesh? mesh;

    public static Mesh Shared => mesh ??= Make();

    /// <summary>The outline, counter-clockwise from the upper-right corner.</summary>
    static Vector2[] Outline()
    {
        var center = new Vector2(Width / 2 - Radius, Height / 2 - Radius);
        Vector2[] corners = [center, center with { X = -center.X }, -center, center with { Y = -center.Y }];
        return [.. corners.SelectMany((corner, i) => Enumerable.Range(0, CornerSteps).Select(j =>
        {
            // Corner i starts at i * 90 degrees. For i = 0 the arc runs from (31.5, 41.5) on the
            // right side to (29, 44) on the top. The straight sides need no points of their own,
            // as they join one arc's end to the next arc's start.
            var (sin, cos) = MathF.SinCos((i * 90 + j * 15) * MathF.PI / 180);
            return corner + Radius * new Vector2(cos, sin);
        }))];
    }

    static Mesh Make()
    {
        var outline = Outline();
        var places = new List<Vector3>();
        var normals = new List<Vector3>();
        var uv = new List<Vector2>();
        var sides = new List<Vector2>();
        var triangles = new List<int>();

        // The four lists grow together, so the returned index is valid in all of them.
        int Add(Vector3 place, Vector3 normal, Vector2 cut, float side)
        {
            places.Add(place);
            normals.Add(normal);
            uv.Add(cut);
            sides.Add(new(side, 0));
            return places.Count - 1;
        }

        void AddFace(float side)
        {
            var away = side == Front ? -1 : 1;
            var (depth, normal) = (away * Thickness / 2, new Vector3(0, 0, away));
            var center = Add(new(0, 0, depth), normal, new(0.5f), side);
            // The back mirrors u, so that its picture reads the right way round from behind: x =
            // 31.5 gives u = 1 on the front and 0 on the back.
            foreach (var point in outline)
                Add(new(point, depth), normal, new(-away * point.X / Width + 0.5f, point.Y / Height + 0.5f), side);
            for (var k = 0; k < outline.Length; k++)
            {
                var (here, next) = (center + 1 + k, center + 1 + (k + 1) % outline.Length);
                // The two faces are seen from opposite sides, so their corners are listed in
                // opposite order. The modulo closes the fan at the last point.
                triangles.AddRange(side == Front ? [center, next, here] : [center, here, next]);
            }
        }

        AddFace(Front);
        AddFace(Back);
        // Rim vertices are not shared with the faces or with neighbouring quads, because their
        // normals differ.
        for (var k = 0; k < outline.Length; k++)
        {
            var (p, q) = (outline[k], outline[(k + 1) % outline.Length]);
            var along = Vector2.Normalize(q - p);
            // Turns the direction of travel a quarter clockwise. This points outward only because
            // the outline runs counter-clockwise: going up the right side, (0, 1) becomes (1, 0).
            var normal = new Vector3(along.Y, -along.X, 0);
            var first = Add(new(p, -Thickness / 2), normal, new(0, 0), Edge);
            Add(new(q, -Thickness / 2), normal, new(1, 0), Edge);
            Add(new(q, Thickness / 2), normal, new(1, 1), Edge);
            Add(new(p, Thickness / 2), normal, new(0, 1), Edge);
            triangles.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
        }
        return new("shared rigid card", [.. places], [.. triangles]) { Normals = [.. normals], Uv = [.. uv], Uv2 = [.. sides] };
    }
}
