namespace VeskaTCG.Online;

/// <summary>The pictures of the talent's theme that is in use.</summary>
public static class TalentThemeAssets
{
    const string Special = "KrosivelTeskavel";

    /// <summary>The theme in use: the chosen talent's if it is here, else the built-in one.</summary>
    public static string Key => ThemePacks.Load(Special, "sekkorin/card_outline.png") is not null && Chosen == Special ? Special : ThemePacks.BuiltinKey;

    /// <summary>Whether it is the one talent's who has pictures of her own everywhere.</summary>
    public static bool IsSekkorin => Key == Special;

    public static bool Available => ThemePacks.Load(Key, IsSekkorin ? "sekkorin/card_outline.png" : "card_outline.png") is not null;

    static string Chosen => string.Concat(SelectedTalentTheme.Current.Where(char.IsLetterOrDigit));
}
