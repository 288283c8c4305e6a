using System.Numerics;
using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>The narrow parts of a mesh, placed on the screen triangle by triangle.</summary>
internal sealed class MeshEdges
{
    // A rim thinner than this share of a pixel only makes the faces' clean edges rough.
    const float LeastThickness = 0.75f;

    readonly Vector3[] corners;
    readonly SKPoint[] places;
    readonly SKPoint[] cuts;
    readonly SKColor[] colors;
    readonly ushort[] all;
    readonly ushort[] shown;

    public MeshEdges(Mesh mesh, int[] triangles)
    {
        corners = [.. triangles.Select(corner => mesh.Positions[corner])];
        cuts = [.. triangles.Select(corner => new SKPoint(mesh.Uv[corner].X, mesh.Uv[corner].Y))];
        colors = [.. triangles.Select(corner => (SKColor)mesh.Colors[corner])];
        all = [.. Enumerable.Range(0, triangles.Length).Select(corner => (ushort)corner)];
        shown = new ushort[all.Length];
        places = new SKPoint[all.Length];
        Side = triangles.Length > 0 ? mesh.Uv2[triangles[0]].X : 0;
    }

    public float Side { get; }

    /// <summary>The triangles that look this way, in pixels; none when there is nothing to see of them.</summary>
    public SKVertices? Seen(Matrix4x4 toPixels)
    {
        for (var i = 0; i < corners.Length; i++)
        {
            var place = Vector4.Transform(corners[i], toPixels);
            if (place.W <= 0) return null;
            places[i] = new(place.X / place.W, place.Y / place.W);
        }
        float seen = 0, longest = 1;
        for (var i = 0; i < all.Length; i += 3)
        {
            var area = Solid.Turn(places[i], places[i + 1], places[i + 2]) / 2;
            var visible = area > 0;
            if (visible)
            {
                seen += area;
                longest = Math.Max(longest, SKPoint.Distance(places[i], places[i + 2]));
            }
            for (var j = i; j < i + 3; j++) shown[j] = visible ? all[j] : (ushort)0;
        }
        return seen / longest < LeastThickness ? null : SKVertices.CreateCopy(SKVertexMode.Triangles, places, cuts, colors, shown);
    }
}
