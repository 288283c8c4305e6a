using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

/// <summary>A part of the stage that shines in the theme's colour, with a light around it.</summary>
public sealed class StageGlow : Component
{
    const float Emission = 3;

    public Picture? Core { get; set; }
    public Picture? Halo { get; set; }

    public void Show(Color theme)
    {
        // Three times as bright as the colour itself: what overflows turns towards white.
        Core?.Color = new(MathF.Min(1, 0.25f + theme.R * Emission * 0.6f), MathF.Min(1, 0.25f + theme.G * Emission * 0.6f), MathF.Min(1, 0.25f + theme.B * Emission * 0.6f));
        Halo?.Color = theme.WithAlpha(Halo.Color.A);
    }
}
