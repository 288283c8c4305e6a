/*
 * Boot makes one component on a node of its own, which looks through all labels every half second
 * and gives them the font of the current language. A newly loaded scene sets nextScan to 0, so its
 * texts are seen to at the next late update. Outside the web edition Font is null and nothing
 * runs.
 */
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTCG.Settings;

/// <summary>The font that the web edition brings along. It finds its way to every text, also after a change of language.</summary>
public sealed class WebFont : Component
{
    const string ResourcePath = "Fonts/Inter-Regular";
    const double ScanSeconds = 0.5;

    static Font? font;
    static WebFont? instance;

    double nextScan;

    public static Font? Font => WebDemo.Active ? font ??= BuiltInAssets.Font(ResourcePath) : null;

    /// <summary>A start hook, after the first scene.</summary>
    public static void Boot()
    {
        if (!WebDemo.Active || instance.IsAlive()) return;
        var node = new Node(nameof(WebFont));
        Scenes.Keep(node);
        instance = node.Add<WebFont>();
    }

    protected override void OnEnabled() => Scenes.Loaded += ScanSoon;

    protected override void OnDisabled() => Scenes.Loaded -= ScanSoon;

    protected override void OnLateUpdate()
    {
        if (Clock.UnscaledTime < nextScan) return;
        nextScan = Clock.UnscaledTime + ScanSeconds;
        if (Font is not { } own) return;
        var current = Loc.CurrentFont();
        // Only texts with no font or one of these known general fonts are changed; any other font
        // is kept, and so is a label that carries JapaneseFont. Hidden texts are included, so they
        // are right when they appear.
        foreach (var text in Scenes.FindAll<Label>(includeInactive: true))
            if ((text.Font is null || text.Font == own || text.Font == Loc.BundledJapanese || text.Font == VeskaTcg.Platform.Font.Default) && text.Font != current && text.Get<JapaneseFont>() is null)
                text.Font = current;
    }

    void ScanSoon(string scene) => nextScan = 0;
}
