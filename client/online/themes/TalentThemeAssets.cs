using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Settings;

namespace VeskaTCG.Online;

/// <summary>The pictures of the talent's theme that is in use, ready for panels, buttons and cards of any size.</summary>
public static class TalentThemeAssets
{
    /// <summary>The one theme that has a set of pictures of its own kind.</summary>
    internal const string Special = "KrosivelTeskavel";

    const string CardOutline = "card_outline";
    const string Panel = "panel_detailed";
    const string Button = "button_action";

    static readonly Color LightText = new(0.98f, 0.93f, 0.86f);
    static readonly Color DarkText = new(0.12f, 0.1f, 0.16f);

    static readonly ThemeCuts Cuts = new();
    static ThemeManifest manifest = new();
    static (int Revision, string Key) manifestFor = (-1, "");

    /// <summary>The theme in use: the chosen talent's if it is here, else the built-in one.</summary>
    public static string Key
    {
        get
        {
            if (WebDemo.Active) return ThemePacks.BuiltinKey;
            var chosen = ThemePacks.KeyFor(SelectedTalentTheme.Current);
            return IsUsable(chosen) ? chosen : ThemePacks.BuiltinKey;
        }
    }

    /// <summary>Whether it is the one talent's who has pictures of her own everywhere.</summary>
    public static bool IsSekkorin => Key == Special;

    /// <summary>Whether it came in a pack. Those have ornaments that need room; the built-in one is drawn for the screens as they are.</summary>
    public static bool IsDownloaded => Key != ThemePacks.BuiltinKey;

    public static bool Available => IsUsable(Key);

    /// <summary>A picture with the edges that it keeps when it is stretched.</summary>
    public static Sprite? Load(string asset)
    {
        var key = Key;
        return ThemePacks.Enabled(key)
            ? Cuts.Get(key, asset + ".png", whole => new(whole.Texture, whole.Area, BorderOf(asset, new(whole.Width, whole.Height), InfoOf(key))))
            : null;
    }

    /// <summary>A colour that can be read on what a role's picture shows.</summary>
    public static Color TextColor(string role, bool button, Sprite? displayed)
    {
        var key = Key;
        if (key == Special || key == ThemePacks.BuiltinKey && SectionThemeAssets.Owns(displayed) || InfoOf(key) is not { } info) return LightText;
        var light = role == "button_main" ? info.button_mainLight : button || role == "FanTitleBox" ? info.button_actionLight : info.panel_detailedLight;
        return light ? DarkText : LightText;
    }

    /// <summary>The picture for an element of the interface.</summary>
    /// <param name="name">Its role, or its own name.</param>
    /// <param name="image">The element, where a theme may have drawn something for exactly this one.</param>
    public static Sprite? For(string name, bool button, Picture? image)
    {
        var key = Key;
        if (!ThemePacks.Enabled(key)) return null;
        if (SectionThemeAssets.For(image, name, button) is { } section) return section;
        if (key == Special) return SekkorinProfileAssets.For(name, button);
        return Load(name switch
        {
            "button_main" or "button_arrow" or "icon_settings" => name,
            _ when IsCard(name) => CardOutline,
            _ when button || name == "FanTitleBox" => Button,
            _ => Panel,
        });
    }

    /// <summary>How many times thinner a picture's edges have to be for an element of this size.</summary>
    public static float Pixels(Sprite? sprite, Vector2 size, bool button)
    {
        if (sprite is null) return 1;
        var (width, height) = (MathF.Max(1, size.X), MathF.Max(1, size.Y));
        return button
            ? MathF.Max(sprite.Height / height, (sprite.Border.X + sprite.Border.Z) / MathF.Max(1, 0.8f * size.X))
            : MathF.Max(sprite.Width / width, sprite.Height / height);
    }

    /// <summary>Whether an element shows a card, and so gets the frame of one.</summary>
    internal static bool IsCard(string name) =>
        name is "button_new_deck" or "CardFrame" || name.StartsWith("Showcase_", StringComparison.Ordinal) || name.StartsWith("Match_", StringComparison.Ordinal);

    static bool IsUsable(string key) => ThemePacks.Enabled(key) && ThemePacks.Load(key, key == Special ? "sekkorin/card_outline.png" : CardOutline + ".png") is not null;

    /// <summary>Panels stretch at one cross only; buttons keep their ends.</summary>
    static Vector4 BorderOf(string asset, Vector2 size, ThemeInfo? info)
    {
        if (asset is CardOutline or Panel)
        {
            var (x, y) = asset == CardOutline ? (info?.cardSliceX ?? 0, info?.cardSliceY ?? 0) : (info?.panelSliceX ?? 0, info?.panelSliceY ?? 0);
            (x, y) = (x > 0 ? x : 0.5f, y > 0 ? y : 0.5f);
            return new(size.X * x - 1, size.Y * (1 - y) - 1, size.X * (1 - x) - 1, size.Y * y - 1);
        }
        return asset.StartsWith("button_", StringComparison.Ordinal) && asset != "button_arrow"
            ? new(0.25f * size.X, 0.38f * size.Y, 0.25f * size.X, 0.38f * size.Y)
            : default;
    }

    static ThemeInfo? InfoOf(string key)
    {
        if (manifestFor != (ThemePacks.Revision, key))
        {
            manifestFor = (ThemePacks.Revision, key);
            var text = ThemePacks.LoadText(key, "theme-info.json") ?? Data.BuiltInAssets.List("UI/Themes/Approved/import-manifest");
            manifest = (text is null ? null : ThemePacks.Read<ThemeManifest>(text)) ?? new();
        }
        return manifest.themes?.Find(info => info?.key == key);
    }

    /// <summary>What a theme says about its pictures.</summary>
    internal sealed class ThemeManifest
    {
        public List<ThemeInfo?>? themes { get; set; }
    }

    internal sealed class ThemeInfo
    {
        public string? key { get; set; }

        // Whether the picture is light, so that texts on it have to be dark.
        public bool button_actionLight { get; set; }
        public bool button_mainLight { get; set; }
        public bool panel_detailedLight { get; set; }

        // Where the picture may be stretched, from its upper left, as shares of its size.
        public float panelSliceX { get; set; }
        public float panelSliceY { get; set; }
        public float cardSliceX { get; set; }
        public float cardSliceY { get; set; }
    }
}
