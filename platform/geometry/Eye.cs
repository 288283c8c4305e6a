using System.Numerics;

namespace VeskaTcg.Platform;

/// <summary>The one eye that looks at every canvas: over the middle of the screen, so that depth 0 stays pixel-exact.</summary>
public static class Eye
{
    /// <summary>Vertical field of view in degrees.</summary>
    public const float FieldOfView = 35;

    static readonly float HalfTangent = MathF.Tan(FieldOfView / 2 * MathF.PI / 180);

    /// <summary>How far the eye is from depth 0, for a view of this height.</summary>
    public static float Distance(float height) => height / 2 / HalfTangent;

    /// <summary>World space (screen pixels with depth, y up) to screen pixels; divide by w.</summary>
    public static Matrix4x4 Perspective(Vector2 screen)
    {
        var distance = Distance(screen.Y);
        var matrix = Matrix4x4.Identity;
        matrix.M31 = screen.X / 2 / distance;
        matrix.M32 = screen.Y / 2 / distance;
        matrix.M34 = 1 / distance;
        return matrix;
    }

    /// <summary>Where a world point is seen, in screen pixels from the lower-left corner.</summary>
    public static Vector2 See(Vector3 point, Vector2 screen)
    {
        var distance = Distance(screen.Y);
        var middle = screen / 2;
        return middle + (new Vector2(point.X, point.Y) - middle) * (distance / (distance + point.Z));
    }
}
