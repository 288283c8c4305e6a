/*
 * Picks X for Horizontal and Y for every other value.
 */
using System.Numerics;

namespace VeskaTcg.Platform;

static class AxisParts
{
    public static float Along(this Vector2 vector, Axis axis) => axis == Axis.Horizontal ? vector.X : vector.Y;
}
