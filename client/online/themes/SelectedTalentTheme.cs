using VeskaTcg.Platform;
using VeskaTCG.View;

namespace VeskaTCG.Online;

/// <summary>The talent whose colours and pictures the interface wears: the player's oshi.</summary>
public sealed partial class SelectedTalentTheme : Component
{
    /// <summary>Parts of theme names, and the colour that stands for each; the first that fits counts.</summary>
    static readonly (string Part, Color Accent)[] Accents =
    [
        ("Teskavel", new(0.72f, 0.55f, 0.9f)),
        ("Zormenda", new(1, 0.48f, 0.68f)),
        ("Brenquila", new(1, 0.48f, 0.68f)),
        ("Molsmund", new(0.35f, 0.72f, 1)),
        ("Imtravo", new(0.35f, 0.72f, 1)),
        ("Nuvarel", new(0.95f, 0.32f, 0.37f)),
        ("Labrunek", new(0.95f, 0.32f, 0.37f)),
        ("Tastrova", new(0.43f, 0.85f, 0.55f)),
        ("Velkadine", new(1, 0.65f, 0.29f)),
        ("Morlevan", new(1, 0.65f, 0.29f)),
    ];

    static string? selected;
    static SelectedTalentTheme? instance;

    /// <summary>The talent's name as players read it.</summary>
    public static string Current
    {
        get
        {
            if (selected is not null) return selected;
            var account = AccountStore.Current;
            return App.Preferences.GetText(ProfileLook.PrefsKey(account) + "Oshi", string.IsNullOrEmpty(account?.Oshi) ? ProfileLook.DefaultOshiName : account.Oshi);
        }
    }

    /// <summary>The one colour that stands for the theme in use.</summary>
    public static Color Accent => AccentOf(TalentThemeAssets.Key);

    /// <summary>Chooses another talent until the program ends.</summary>
    public static void Set(string name)
    {
        var before = Current;
        selected = name;
        ThemePacks.EnsureLoaded(ThemePacks.KeyFor(Current));
        if (!instance.IsAlive()) return;
        if (Current != before) instance.paintedTheme = null;
        instance.ApplySkin();
    }

    /// <summary>A start hook, after the first scene: from now on every screen wears the theme.</summary>
    public static void StartSkin()
    {
        if (instance.IsAlive()) return;
        var node = new Node(nameof(SelectedTalentTheme));
        Scenes.Keep(node);
        instance = node.Add<SelectedTalentTheme>();
        ButtonSelectionFeedback.ThemeAccent = static () => Accent;
    }

    /// <summary>Goes back to what the player's settings say.</summary>
    internal static void Forget() => selected = null;

    internal static Color AccentOf(string key)
    {
        foreach (var (part, accent) in Accents)
            if (key.Contains(part, StringComparison.Ordinal)) return accent;
        var hash = key.Aggregate(0, static (hash, letter) => (hash * 31 + letter) & int.MaxValue);
        return Color.FromHsv(hash % 360 / 360f, 0.45f, 0.92f);
    }

    protected override void OnEnabled()
    {
        Canvases.WillDraw += ApplySkin;
        ThemePacks.EnsureLoaded(ThemePacks.KeyFor(Current));
    }

    protected override void OnDisabled() => Canvases.WillDraw -= ApplySkin;
}
