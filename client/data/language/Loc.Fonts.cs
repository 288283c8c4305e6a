/*
 * Chooses a font by language: Japanese tries the bundled font on the web and on Android and a
 * system font elsewhere, while other languages take the web font or the platform's default.
 */
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Settings;

namespace VeskaTCG.Localization;

/// <summary>The font that suits each language.</summary>
public static partial class Loc
{
    const string BundledJapanesePath = "Fonts/NotoSansJP-Regular";

    static Font? japaneseFont;
    static Font? bundledJapanese;
    static bool bundledLooked;

    /// <summary>The Japanese font that the program brings along, for phones and the web.</summary>
    public static Font? BundledJapanese
    {
        get
        {
            if (!bundledLooked)
            {
                // A flag of its own, because null is also a possible answer: a font that was not
                // found is not looked for again on each read.
                bundledLooked = true;
                bundledJapanese = BuiltInAssets.Font(BundledJapanesePath);
            }
            return bundledJapanese;
        }
    }

    public static Font DefaultFont() => WebFont.Font ?? Font.Default;

    public static Font CurrentFont() => FontFor(Current);

    public static Font FontFor(Lang lang)
    {
        if (lang != Lang.Ja)
            return DefaultFont();
        // A loaded web font marks this case; it also steps in when the bundled font is absent.
        if (WebFont.Font is { } web)
            return BundledJapanese ?? web;
        if (StreamingFiles.OnAndroid && BundledJapanese is { } bundled)
            return bundled;
        return japaneseFont ??= Fonts.Find("Yu Gothic UI", "Yu Gothic", "Meiryo", "MS Gothic", "Noto Sans CJK JP");
    }
}
