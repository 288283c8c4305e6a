using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.Settings;

/// <summary>The font that the web edition brings along.</summary>
public static class WebFont
{
    const string ResourcePath = "Fonts/Inter-Regular";

    static Font? font;

    public static Font? Font => WebDemo.Active ? font ??= BuiltInAssets.Font(ResourcePath) : null;
}
