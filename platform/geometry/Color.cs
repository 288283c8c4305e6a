/*
 * Holds a colour as four floats and converts it to and from HSV, hex text and Skia's colour types.
 * Construction does not clamp the channels, so values outside 0 to 1 pass through; Lerp limits
 * only its share. Each operation returns a new colour.
 */
using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>A colour with straight alpha, every channel from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public static Color Lerp(Color from, Color to, float share)
    {
        share = Math.Clamp(share, 0, 1);
        return new(
            from.R + (to.R - from.R) * share,
            from.G + (to.G - from.G) * share,
            from.B + (to.B - from.B) * share,
            from.A + (to.A - from.A) * share);
    }

    /// <summary>Hue, saturation and value, each from 0 to 1, as a colour.</summary>
    public static Color FromHsv(float hue, float saturation, float value, float alpha = 1)
    {
        // At hue 0, offset 5 gives k = 5 and leaves value whole, while offsets 3 and 1 subtract
        // value * saturation: red.
        float Channel(float offset)
        {
            var k = (offset + hue * 6) % 6;
            return value - value * saturation * Math.Max(0, Math.Min(Math.Min(k, 4 - k), 1));
        }

        // Wraps any hue into one turn, so -0.25 becomes 0.75; Channel reads the changed parameter.
        hue -= MathF.Floor(hue);
        return new(Channel(5), Channel(3), Channel(1), alpha);
    }

    public (float Hue, float Saturation, float Value) ToHsv()
    {
        var max = Math.Max(R, Math.Max(G, B));
        var range = max - Math.Min(R, Math.Min(G, B));
        // Greys have no hue, and stopping here avoids dividing by zero.
        if (range <= 0)
            return (0, 0, max);
        // Hue in sixths of a turn; (1, 0, 0.5) gives -0.5, which the next line wraps to 5.5 / 6.
        var hue = max == R ? (G - B) / range : max == G ? 2 + (B - R) / range : 4 + (R - G) / range;
        return ((hue + 6) % 6 / 6, range / max, max);
    }

    /// <summary>Reads "#RRGGBB" or "#RRGGBBAA"; the number sign may be missing.</summary>
    public static bool TryParse(string? text, out Color color)
    {
        color = White;
        var digits = text.AsSpan().TrimStart('#');
        if (digits.Length is not (6 or 8) || !uint.TryParse(digits, System.Globalization.NumberStyles.HexNumber, null, out var bits))
            return false;
        // Six digits get an opaque alpha: FF8000 becomes FF8000FF.
        if (digits.Length == 6)
            bits = bits << 8 | 0xFF;
        color = new((bits >> 24) / 255f, (bits >> 16 & 0xFF) / 255f, (bits >> 8 & 0xFF) / 255f, (bits & 0xFF) / 255f);
        return true;
    }

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public static implicit operator SKColorF(Color color) => new(color.R, color.G, color.B, color.A);

    public static explicit operator SKColor(Color color) => (SKColor)(SKColorF)color;
}
