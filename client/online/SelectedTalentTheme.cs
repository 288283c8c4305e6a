using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>The talent whose look the game wears.</summary>
public static class SelectedTalentTheme
{
    const string Usual = "Krosivel Tesk'avel";

    static string? selected;

    /// <summary>The talent's name as the player reads it.</summary>
    public static string Current => selected ?? App.Preferences.GetText("QRX.Profile.0.Oshi", Usual);

    /// <summary>The one colour that stands for it. Only the built-in theme is there without a download.</summary>
    public static Color Accent => new(0.35f, 0.72f, 1);

    /// <summary>Chooses another talent until the program ends.</summary>
    public static void Set(string name) => selected = name;
}
