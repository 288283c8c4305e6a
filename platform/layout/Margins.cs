/*
 * Gives layout code the padding per axis: Before is the left or top edge, Sum both edges together.
 */
namespace VeskaTcg.Platform;

/// <summary>Room left free inside the four edges.</summary>
public readonly record struct Margins(float Left, float Right, float Top, float Bottom)
{
    public Margins(float all) : this(all, all, all, all)
    {
    }

    internal float Before(Axis axis) => axis == Axis.Horizontal ? Left : Top;

    internal float Sum(Axis axis) => axis == Axis.Horizontal ? Left + Right : Top + Bottom;
}
