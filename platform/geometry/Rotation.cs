using System.Numerics;

namespace VeskaTcg.Platform;

/// <summary>Rotations in degrees; positive turns about z are counter-clockwise on screen.</summary>
public static class Rotation
{
    const float Radians = MathF.PI / 180;

    /// <summary>Turned about the view axis.</summary>
    public static Quaternion Z(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, degrees * Radians);

    /// <summary>About z first, then x, then y.</summary>
    public static Quaternion Euler(float x, float y, float z) =>
        Quaternion.CreateFromYawPitchRoll(y * Radians, x * Radians, z * Radians);

    /// <summary>First the one turn, then the other.</summary>
    public static Quaternion Then(this Quaternion first, Quaternion second) => Quaternion.Concatenate(first, second);
}
