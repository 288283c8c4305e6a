using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.Online;

/// <summary>The looks that talents bring along. Only the built-in one needs no download.</summary>
public static class ThemePacks
{
    public const string BuiltinKey = "KormalinMolsmund";
    public const string BuiltinRoot = "UI/Themes/BuiltinMolsmund/";

    /// <summary>Raised when pictures of a theme may have come or gone.</summary>
    public static event Action? Changed;

    /// <summary>A picture of a talent's theme; none while the theme isn't there.</summary>
    public static Sprite? Load(string key, string asset) =>
        key == BuiltinKey ? BuiltInAssets.Sprite(BuiltinRoot + Path.ChangeExtension(asset, null).Replace('\\', '/')) : null;

    internal static void RaiseChanged() => Changed?.Invoke();
}
