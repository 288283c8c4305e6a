using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>What a talent's theme has drawn for single parts of the screens. The built-in theme has nothing of the kind.</summary>
public static class SectionThemeAssets
{
    public static bool Has(string asset) => false;

    public static Sprite? Load(string asset) => null;

    /// <summary>Lets an image show such a picture without distorting its corners.</summary>
    public static void Configure(Picture image) { }
}
