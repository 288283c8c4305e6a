/*
 * Projects the mesh of one stage screen into this node's own plane; drawing, hit testing and the
 * title's place all use the resulting points. RefreshProjection renews them: once enabled and at
 * each late update it also fits the node to the camera's view and places the title, while Hits and
 * Build ask for the points alone. OnLateUpdate and Hits answer a reported change with MarkDirty,
 * so that the shape is built anew. The points may be read only while projectionValid holds,
 * because a failed projection can leave them half renewed.
 */
using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

/// <summary>Lies exactly over one screen of the stage, wherever the camera sees it, so that the screen can be clicked and bears a title.</summary>
public sealed class StageScreenGraphic : Triangles
{
    /// <summary>
    /// Moves up to this far count as none, which spares a rebuild. PointInTriangle compares it with
    /// cross products instead, which are areas and not distances.
    /// </summary>
    const float Still = 0.01f;

    Mesh? cachedMesh;
    /// <summary>
    /// Has one point for each of the mesh's positions, in the same order, so that the mesh's
    /// triangle indices fit both.
    /// </summary>
    Vector2[] projected = [];
    bool projectionValid;
    Vector2 boundsMin;
    Vector2 boundsMax;

    /// <summary>The screen of the stage.</summary>
    public Solid? Surface { get; set; }

    public StageCamera? StageCamera { get; set; }
    public Label? Title { get; set; }

    /// <summary>Where the player sees the screen, in pixels.</summary>
    public Rect SeenRect => projectionValid ? Rect.Between(Node.ToScreenPoint(boundsMin), Node.ToScreenPoint(boundsMax)) : Node.ScreenRect();

    public override bool Hits(Vector2 local)
    {
        if (!base.Hits(local)) return false;
        // The camera may have moved since the last late update, so the click is judged by fresh
        // points.
        if (RefreshProjection(arrangeTitle: false)) MarkDirty();
        return projectionValid && Corners().Any(corner => PointInTriangle(local, corner.A, corner.B, corner.C));
    }

    protected override void OnEnabled()
    {
        RefreshProjection(arrangeTitle: true);
        MarkDirty();
    }

    protected override void OnLateUpdate()
    {
        if (RefreshProjection(arrangeTitle: true)) MarkDirty();
    }

    protected override void Build(TriangleList shape)
    {
        RefreshProjection(arrangeTitle: false);
        if (!projectionValid) return;
        foreach (var point in projected) shape.AddVertex(point, Color);
        var triangles = cachedMesh!.Triangles;
        for (var i = 0; i + 2 < triangles.Length; i += 3) shape.AddTriangle(triangles[i], triangles[i + 1], triangles[i + 2]);
    }

    internal static bool PointInTriangle(Vector2 p, Vector2 a, Vector2 b, Vector2 c)
    {
        // A triangle seen edge on has no area; without this, points far along its line would pass
        // the test below.
        if (MathF.Abs(Cross(b - a, c - a)) < 1e-4f) return false;
        var (d1, d2, d3) = (Cross(b - a, p - a), Cross(c - b, p - b), Cross(a - c, p - c));
        // Inside, the three products share a sign, whichever way the triangle winds. With corners
        // (0,0), (4,0), (0,4), the point (1,1) gives 4, 8, 4 and is in; (5,1) gives 4, -8 and so
        // is out.
        return !(MathF.Min(d1, MathF.Min(d2, d3)) < -Still && MathF.Max(d1, MathF.Max(d2, d3)) > Still);
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    IEnumerable<(Vector2 A, Vector2 B, Vector2 C)> Corners()
    {
        var triangles = cachedMesh!.Triangles;
        for (var i = 0; i + 2 < triangles.Length; i += 3) yield return (projected[triangles[i]], projected[triangles[i + 1]], projected[triangles[i + 2]]);
    }

    /// <summary>Finds out where the camera sees the screen now; says whether anything has changed.</summary>
    bool RefreshProjection(bool arrangeTitle)
    {
        // Comes before the projection, since moving or resizing the node changes the local space
        // that the points are in.
        var changed = arrangeTitle && CoverView();
        if (cachedMesh != Surface?.Mesh)
        {
            cachedMesh = Surface?.Mesh;
            projected = new Vector2[cachedMesh?.Positions.Length ?? 0];
            changed = true;
        }
        var before = projectionValid;
        // Project takes surface, camera and mesh for granted, so it has to stay last in this
        // chain.
        projectionValid = Surface.IsAlive() && Surface.Node.IsActive && StageCamera is { IsActive: true } && cachedMesh is { Triangles.Length: > 2 } && Project(ref changed);
        if (arrangeTitle && Title is not null)
        {
            Title.Node.Active = projectionValid;
            if (projectionValid) ArrangeTitle(Title.Node);
        }
        // A screen that comes into or goes out of sight counts as a change even if no point has
        // moved.
        return changed || before != projectionValid;
    }

    /// <summary>As large as what the camera sees.</summary>
    bool CoverView()
    {
        if (Node.Parent is not { } parent || StageCamera is not { } camera) return false;
        var (low, high) = (Vector2.Zero, Vector2.Zero);
        var view = camera.Node.ScreenRect();
        if (!parent.TryLocalPoint(view.Min, out low) || !parent.TryLocalPoint(view.Max, out high)) return false;
        var (place, size) = ((low + high) / 2 - parent.Rect.Center, Vector2.Abs(high - low));
        if (Vector2.Distance(Node.Position, place) <= Still && Vector2.Distance(Node.Size, size) <= Still) return false;
        Node.Place(Anchor.Center, place, size);
        return true;
    }

    /// <summary>
    /// Gives up the whole screen as soon as one corner lies at or before the near plane or can't be
    /// placed; nothing is clipped.
    /// </summary>
    bool Project(ref bool changed)
    {
        (boundsMin, boundsMax) = (new(float.PositiveInfinity), new(float.NegativeInfinity));
        var place = StageCamera.InHall(Surface!.Node, StageCamera!.World);
        for (var i = 0; i < projected.Length; i++)
        {
            var corner = cachedMesh!.Positions[i];
            if (StageCamera.DepthOf(Vector3.Transform(corner, place)) <= StageCamera.Near
                || !Node.TryLocalPoint(Eye.See(Surface.Node.ToWorld(corner), App.Screen.Size), out var seen))
                return false;
            changed |= Vector2.Distance(projected[i], seen) > Still;
            projected[i] = seen;
            (boundsMin, boundsMax) = (Vector2.Min(boundsMin, seen), Vector2.Max(boundsMax, seen));
        }
        return true;
    }

    /// <summary>The title stands on a band near the lower edge, as wide as the screen is there.</summary>
    void ArrangeTitle(Node title)
    {
        var height = boundsMax.Y - boundsMin.Y;
        // With a height of 100 from 0, the band is 16 high around 14 and reaches from 6 to 22.
        var (band, center) = (0.16f * height, boundsMin.Y + 0.14f * height);
        var (left, right) = (boundsMin.X, boundsMax.X);
        // A slanted screen differs in width at the band's two edges, so the title keeps to what
        // both share: 10 to 90 and 12 to 88 give 12 to 88. If either edge misses, the full bounds
        // stay.
        if (HorizontalSpan(center - band / 2, out var lowLeft, out var lowRight) && HorizontalSpan(center + band / 2, out var highLeft, out var highRight))
            (left, right) = (MathF.Max(lowLeft, highLeft), MathF.Min(lowRight, highRight));
        var (place, size) = (new Vector2((left + right) / 2, center) - Node.Rect.Center, new Vector2(0.84f * MathF.Max(right - left, 0), band));
        if (Vector2.Distance(title.Position, place) > Still || Vector2.Distance(title.Size, size) > Still) title.Place(Anchor.Center, place, size);
    }

    /// <summary>From where to where the screen reaches at some height.</summary>
    internal bool HorizontalSpan(float y, out float left, out float right)
    {
        (left, right) = (float.PositiveInfinity, float.NegativeInfinity);
        foreach (var (a, b, c) in Corners())
        {
            IncludeIntersection(a, b, y, ref left, ref right);
            IncludeIntersection(b, c, y, ref left, ref right);
            IncludeIntersection(c, a, y, ref left, ref right);
        }
        // If no edge meets the height, left is still positive and right negative infinity, which
        // makes this false.
        return left <= right;
    }

    static void IncludeIntersection(Vector2 a, Vector2 b, float y, ref float left, ref float right)
    {
        if (y < MathF.Min(a.Y, b.Y) || y > MathF.Max(a.Y, b.Y)) return;
        var rise = b.Y - a.Y;
        // A level edge would divide by almost zero, so both its ends count instead. Otherwise,
        // from (0,0) to (10,20), a height of 5 gives x = 2.5.
        var from = MathF.Abs(rise) < 1e-4f ? a.X : a.X + (b.X - a.X) * Math.Clamp((y - a.Y) / rise, 0, 1);
        var to = MathF.Abs(rise) < 1e-4f ? b.X : from;
        (left, right) = (MathF.Min(left, MathF.Min(from, to)), MathF.Max(right, MathF.Max(from, to)));
    }
}
