using System.Numerics;

namespace VeskaTcg.Platform;

public sealed partial class Node
{
    float depth;
    Quaternion rotation = Quaternion.Identity;
    Vector3 scale = Vector3.One;
    Matrix4x4 world;
    bool worldKnown;

    /// <summary>How far behind the parent's plane the node lies; below zero it comes towards the eye.</summary>
    public float Depth
    {
        get => depth;
        set
        {
            if (depth == value)
                return;
            depth = value;
            MarkMoved();
        }
    }

    /// <summary>The turn about the pivot.</summary>
    public Quaternion Rotation
    {
        get => rotation;
        set
        {
            if (rotation == value)
                return;
            rotation = value;
            MarkMoved();
        }
    }

    /// <summary>The growth about the pivot.</summary>
    public Vector3 Scale
    {
        get => scale;
        set
        {
            if (scale == value)
                return;
            scale = value;
            MarkMoved();
        }
    }

    /// <summary>From this node's space to the world: screen pixels from the lower-left corner, with depth.</summary>
    public Matrix4x4 World
    {
        get
        {
            if (!worldKnown)
            {
                world = ComputeWorld();
                worldKnown = true;
            }
            return world;
        }
    }

    /// <summary>From this node's space to what the eye sees, in screen pixels, y up; divide by w.</summary>
    public Matrix4x4 ToScreen => World * App.Screen.Perspective;

    /// <summary>Where the pivot is in the world.</summary>
    public Vector3 WorldPosition
    {
        get => World.Translation;
        set => SetPivotPoint(parentNode is null ? value : parentNode.FromWorld(value));
    }

    /// <summary>The pivot's place in the parent's own space, depth included.</summary>
    public Vector3 LocalPosition
    {
        get => new(AnchorPoint + position, depth);
        set => SetPivotPoint(value);
    }

    Vector2 AnchorPoint
    {
        get
        {
            if (parentNode is null)
                return Vector2.Zero;
            return (anchorMin + (anchorMax - anchorMin) * pivot - parentNode.pivot) * ParentExtent;
        }
    }

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, World);

    public Vector3 FromWorld(Vector3 point) =>
        Matrix4x4.Invert(World, out var inverse) ? Vector3.Transform(point, inverse) : Vector3.Zero;

    /// <summary>The four corners in the world: lower left, upper left, upper right, lower right.</summary>
    public Vector3[] WorldCorners()
    {
        var corners = new Vector3[4];
        WorldCorners(corners);
        return corners;
    }

    public void WorldCorners(Span<Vector3> corners)
    {
        var rect = Rect;
        corners[0] = ToWorld(new(rect.X, rect.Y, 0));
        corners[1] = ToWorld(new(rect.X, rect.Y + rect.Height, 0));
        corners[2] = ToWorld(new(rect.X + rect.Width, rect.Y + rect.Height, 0));
        corners[3] = ToWorld(new(rect.X + rect.Width, rect.Y, 0));
    }

    /// <summary>Where a point of this node is seen on the screen, in pixels from its lower-left corner.</summary>
    public Vector2 ToScreenPoint(Vector2 local) => Eye.See(ToWorld(new(local, 0)), App.Screen.Size);

    /// <summary>The screen rectangle that just holds the node as it is seen.</summary>
    public Rect ScreenRect()
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        WorldCorners(corners);
        var seen = new Rect(Eye.See(corners[0], App.Screen.Size), Vector2.Zero);
        foreach (var corner in corners[1..])
            seen = seen.Including(Eye.See(corner, App.Screen.Size));
        return seen;
    }

    /// <summary>The point of this node's plane that is seen at a screen point; false when the node is seen edge-on.</summary>
    public bool TryLocalPoint(Vector2 screenPoint, out Vector2 local)
    {
        var m = ToScreen;
        // The plane z = 0 reaches the screen through these three columns; two linear equations lead back.
        var a = m.M11 - screenPoint.X * m.M14;
        var b = m.M21 - screenPoint.X * m.M24;
        var c = m.M12 - screenPoint.Y * m.M14;
        var d = m.M22 - screenPoint.Y * m.M24;
        var e = screenPoint.X * m.M44 - m.M41;
        var f = screenPoint.Y * m.M44 - m.M42;
        var determinant = a * d - b * c;
        local = default;
        if (MathF.Abs(determinant) < 1e-9f)
            return false;
        local = new((e * d - b * f) / determinant, (a * f - e * c) / determinant);
        return local.X * m.M14 + local.Y * m.M24 + m.M44 > 0;
    }

    /// <summary>Whether the node's rectangle is seen at this screen point.</summary>
    public bool ContainsScreenPoint(Vector2 screenPoint) => TryLocalPoint(screenPoint, out var local) && Rect.Contains(local);

    internal void MarkMoved()
    {
        if (!worldKnown)
            return;
        worldKnown = false;
        Tree.NoteChange();
        foreach (var child in children)
            child.MarkMoved();
    }

    Matrix4x4 ComputeWorld()
    {
        if (Canvas is { IsRoot: true } canvas)
        {
            var onScreen = Matrix4x4.CreateScale(canvas.Scale);
            onScreen.Translation = new(App.Screen.Size * pivot, 0);
            return onScreen;
        }
        var local = Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(rotation);
        local.Translation = LocalPosition;
        return parentNode is null ? local : local * parentNode.World;
    }

    void SetPivotPoint(Vector3 point)
    {
        Position = new Vector2(point.X, point.Y) - AnchorPoint;
        Depth = point.Z;
    }

    /// <summary>Takes the values under the present parent that show the node in this pose.</summary>
    void SetWorld(Matrix4x4 pose)
    {
        if (parentNode is not null)
        {
            if (!Matrix4x4.Invert(parentNode.World, out var inverse))
                return;
            pose *= inverse;
        }
        if (Matrix4x4.Decompose(pose, out var newScale, out var newRotation, out _))
        {
            Scale = newScale;
            Rotation = newRotation;
        }
        SetPivotPoint(pose.Translation);
    }
}
