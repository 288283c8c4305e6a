using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

public sealed partial class MainMenu3DStageController
{
    const int Samples = 48;
    const int Hues = 36;

    static readonly Color UsualLight = new(0.12f, 0.56f, 1);

    /// <summary>The colour that a picture gives the hall: the hue that stands out most, most of all in its middle.</summary>
    internal static Color DominantColor(Texture picture)
    {
        var wide = picture.Width / (float)picture.Height / CenterAspect;
        var part = new Vector2(wide > 1 ? 1 / wide : 1, wide > 1 ? 1 : wide);
        var size = new Vector2(picture.Width, picture.Height);
        using var seen = picture.Cut(new((Vector2.One - part) / 2 * size, part * size), Samples, Samples);

        var weights = new float[Hues];
        var sums = new Vector3[Hues];
        for (var y = 0; y < Samples; y++)
            for (var x = 0; x < Samples; x++)
            {
                var color = seen.Pixel(x, y);
                var (hue, saturation, value) = color.ToHsv();
                if (saturation < 0.25f || value < 0.2f) continue;
                var bin = Math.Min((int)(hue * Hues), Hues - 1);
                var weight = (1 - 0.5f * MathF.Abs(x / (Samples - 1f) - 0.5f)) * saturation * saturation * value;
                weights[bin] += weight;
                sums[bin] += weight * new Vector3(color.R, color.G, color.B);
            }

        var chosen = Array.IndexOf(weights, weights.Max());
        if (weights[chosen] <= 0) return UsualLight;
        var mean = sums[chosen] / weights[chosen];
        var tone = new Color(mean.X, mean.Y, mean.Z).ToHsv();
        return Color.FromHsv(tone.Hue, Math.Clamp(tone.Saturation, 0.55f, 0.95f), 1);
    }
}
