/*
 * Filters sound one sample at a time with a recurrence over the last two inputs and outputs. The
 * static methods work out coefficients for Tape.Rate, and Normalized scales them for Next. Because
 * of this memory an instance serves one channel, in order; Tape.Through therefore asks for two.
 */
namespace VeskaTcg.Tools.Composer.Sound;

/// <summary>A filter of second order.</summary>
sealed class Filter(double b0, double b1, double b2, double a1, double a2)
{
    /// <summary>
    /// Zeros at the start stand for silence before the first sample.
    /// </summary>
    double x1, x2, y1, y2;

    public double Next(double x)
    {
        var y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
        (x2, x1, y2, y1) = (x1, x, y1, y);
        return y;
    }

    public static Filter Low(double frequency, double resonance = 0.707)
    {
        var (cos, alpha) = Shape(frequency, resonance);
        // A steady input keeps its height: both coefficient sums are 2 - 2 * cos.
        return Normalized((1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Filter High(double frequency, double resonance = 0.707)
    {
        var (cos, alpha) = Shape(frequency, resonance);
        // The first three add up to 0, so a constant offset dies away.
        return Normalized((1 + cos) / 2, -(1 + cos), (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    /// <summary>Lets one band pass, at its full height in the middle.</summary>
    public static Filter Band(double frequency, double resonance)
    {
        var (cos, alpha) = Shape(frequency, resonance);
        return Normalized(alpha, 0, -alpha, 1 + alpha, -2 * cos, 1 - alpha);
    }

    /// <summary>Raises everything above a frequency.</summary>
    public static Filter HighShelf(double frequency, double decibels)
    {
        var (cos, alpha) = Shape(frequency, 0.707);
        // The root of the gain: 3 decibels give 1.19, and its square, 1.41, is reached at the top.
        var a = Math.Pow(10, decibels / 40);
        var root = 2 * Math.Sqrt(a) * alpha;
        return Normalized(
            a * (a + 1 + (a - 1) * cos + root), -2 * a * (a - 1 + (a + 1) * cos), a * (a + 1 + (a - 1) * cos - root),
            a + 1 - (a - 1) * cos + root, 2 * (a - 1 - (a + 1) * cos), a + 1 - (a - 1) * cos - root);
    }

    static (double Cos, double Alpha) Shape(double frequency, double resonance)
    {
        // The frequency must lie between 0 and half of Tape.Rate, or alpha is not positive.
        var (sin, cos) = Math.SinCos(2 * Math.PI * frequency / Tape.Rate);
        return (cos, sin / (2 * resonance));
    }

    static Filter Normalized(double b0, double b1, double b2, double a0, double a1, double a2) => new(b0 / a0, b1 / a0, b2 / a0, a1 / a0, a2 / a0);
}
