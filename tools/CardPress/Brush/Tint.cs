/*
 * Changes colours in OKLab, where lightness, strength and hue can be moved separately. ToLch takes
 * a colour apart into these three, the methods alter them, and FromLch puts it together again and
 * cuts off what the screen colours can't show. Shade and Light both go through Shift, with
 * opposite lightness and different target hues. Mix and Fade work directly on the bytes instead.
 */
using SkiaSharp;

namespace VeskaTcg.Tools.CardPress.Brush;

/// <summary>Colours as a painter mixes them: shadows turn cool, lights turn warm, and both keep their strength.</summary>
static class Tint
{
    /// <summary>
    /// Both hues are angles in radians: 4.9 lies in the blues, 1.5 in the yellows.
    /// </summary>
    const float CoolHue = 4.9f;
    const float WarmHue = 1.5f;

    public static SKColor Shade(this SKColor colour, float depth = 1) => Shift(colour, -0.115f * depth, 1 + (0.06f * depth), CoolHue, 0.13f * depth);

    public static SKColor Light(this SKColor colour, float strength = 1) => Shift(colour, 0.09f * strength, 1 - (0.12f * strength), WarmHue, 0.06f * strength);

    /// <summary>The colour a shape is outlined with: its own, much deeper.</summary>
    public static SKColor Ink(this SKColor colour)
    {
        var (l, c, h) = ToLch(colour);
        // Lightness lands between 0.16 and 0.4, so a colour of 0.5 gets an outline of 0.28.
        // Strength is capped at 0.112 to keep outlines of vivid colours from glowing, and the
        // 0.012 gives even grey a slight tint.
        return FromLch(0.16f + (l * 0.24f), Math.Min(c * 0.9f, 0.1f) + 0.012f, Toward(h, CoolHue, 0.2f), colour.Alpha);
    }

    /// <summary>
    /// The share t must lie between 0 and 1, as the casts do not clamp. They cut off fractions:
    /// halfway between 0 and 255 gives 127.
    /// </summary>
    public static SKColor Mix(this SKColor a, SKColor b, float t) => new(
        (byte)(a.Red + ((b.Red - a.Red) * t)),
        (byte)(a.Green + ((b.Green - a.Green) * t)),
        (byte)(a.Blue + ((b.Blue - a.Blue) * t)),
        (byte)(a.Alpha + ((b.Alpha - a.Alpha) * t)));

    /// <summary>
    /// Replaces the alpha and does not multiply it, so a colour that was already translucent can
    /// become more solid.
    /// </summary>
    public static SKColor Fade(this SKColor colour, float alpha) => colour.WithAlpha((byte)Math.Clamp(alpha * 255, 0, 255));

    /// <summary>The same hue at another lightness (0 black, 1 white) and strength.</summary>
    public static SKColor At(this SKColor colour, float lightness, float chroma = 1)
    {
        var (_, c, h) = ToLch(colour);
        return FromLch(lightness, c * chroma, h, colour.Alpha);
    }

    public static float Lightness(this SKColor colour) => ToLch(colour).L;

    /// <summary>How far it is from grey; the strongest colours have about 0.3.</summary>
    public static float Chroma(this SKColor colour) => ToLch(colour).C;

    /// <summary>Moves the hue of strong colours, and lends pale ones a breath of the other hue.</summary>
    static SKColor Shift(SKColor colour, float lightness, float chroma, float hue, float pull)
    {
        var (l, c, h) = ToLch(colour);
        // The pull grows with strength: at a chroma of 0.03 half of it applies, at 0.27 nine
        // tenths. A near grey has a hue that means little, so turning it would achieve nothing.
        var turned = Toward(h, hue, pull * c / (c + 0.03f));
        // Added as a vector, this tints greys as well. For Shade at depth 1 it is 0.13 * 0.07 =
        // 0.0091 towards the cool hue.
        var breath = MathF.Abs(pull) * 0.07f;
        var (a, b) = ((c * chroma * MathF.Cos(turned)) + (breath * MathF.Cos(hue)), (c * chroma * MathF.Sin(turned)) + (breath * MathF.Sin(hue)));
        return FromLch(Math.Clamp(l + lightness, 0, 1), MathF.Sqrt((a * a) + (b * b)), MathF.Atan2(b, a), colour.Alpha);
    }

    /// <summary>
    /// Goes the shorter way round the circle. From 0.5 to 4.9 the difference of 4.4 exceeds half a
    /// turn and becomes about -1.88, so a t of 0.2 gives 0.12. The result may leave the usual
    /// range, which does not matter to sine and cosine.
    /// </summary>
    static float Toward(float from, float to, float t)
    {
        var way = (to - from) % MathF.Tau;
        if (way > MathF.PI)
            way -= MathF.Tau;
        if (way < -MathF.PI)
            way += MathF.Tau;
        return from + (way * t);
    }

    static (float L, float C, float H) ToLch(SKColor colour)
    {
        // The bytes are gamma encoded, and the matrices below hold only for linear light.
        var (r, g, b) = (Linear(colour.Red), Linear(colour.Green), Linear(colour.Blue));
        var l = MathF.Cbrt((0.4122f * r) + (0.5363f * g) + (0.0514f * b));
        var m = MathF.Cbrt((0.2119f * r) + (0.6807f * g) + (0.1074f * b));
        var s = MathF.Cbrt((0.0883f * r) + (0.2817f * g) + (0.6300f * b));
        var light = (0.2105f * l) + (0.7936f * m) - (0.0041f * s);
        var a = (1.9780f * l) - (2.4286f * m) + (0.4506f * s);
        // This is the second colour axis, called y because b already holds blue.
        var y = (0.0259f * l) + (0.7828f * m) - (0.8087f * s);
        return (light, MathF.Sqrt((a * a) + (y * y)), MathF.Atan2(y, a));

        static float Linear(byte value)
        {
            var v = value / 255f;
            return v <= 0.04045f ? v / 12.92f : MathF.Pow((v + 0.055f) / 1.055f, 2.4f);
        }
    }

    /// <summary>
    /// Runs the steps of ToLch backwards, so the two sets of numbers belong together and must be
    /// changed together.
    /// </summary>
    static SKColor FromLch(float light, float chroma, float hue, byte alpha)
    {
        var (a, y) = (chroma * MathF.Cos(hue), chroma * MathF.Sin(hue));
        var l = Cube(light + (0.3963f * a) + (0.2158f * y));
        var m = Cube(light - (0.1056f * a) - (0.0639f * y));
        var s = Cube(light - (0.0895f * a) - (1.2915f * y));
        return new SKColor(
            Encode((4.0767f * l) - (3.3077f * m) + (0.2310f * s)),
            Encode((-1.2684f * l) + (2.6098f * m) - (0.3413f * s)),
            Encode((-0.0042f * l) - (0.7034f * m) + (1.7076f * s)),
            alpha);

        static float Cube(float v) => v * v * v;

        static byte Encode(float v)
        {
            // Strong colours can fall outside what sRGB holds. Clamping each channel keeps the
            // cast to a byte in range, at the price of a slight change in hue.
            v = Math.Clamp(v, 0, 1);
            v = v <= 0.0031308f ? v * 12.92f : (1.055f * MathF.Pow(v, 1 / 2.4f)) - 0.055f;
            return (byte)MathF.Round(v * 255);
        }
    }
}
