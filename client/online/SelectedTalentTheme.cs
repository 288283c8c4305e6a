using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>The look that the player has taken from a favourite talent.</summary>
public static class SelectedTalentTheme
{
    /// <summary>The one colour that stands for it. Only the built-in theme is there without a download.</summary>
    public static Color Accent => new(0.35f, 0.72f, 1);
}
