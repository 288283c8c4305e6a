using System.Globalization;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Settings;

namespace VeskaTCG.Online;

/// <summary>The looks that talents bring along. One is built in; the others are downloaded when the player asks for them.</summary>
public static partial class ThemePacks
{
    public const string BuiltinKey = "KormalinMolsmund";
    public const string BuiltinRoot = "UI/Themes/BuiltinMolsmund/";

    const string AndroidPlatform = "Android";
    const string WebPlatform = "WebGL";
    const string WindowsPlatform = "StandaloneWindows64";

    static readonly Dictionary<string, ThemePack> Bundles = [];
    static readonly Dictionary<(string Folder, string Asset), Sprite?> Builtin = [];

    /// <summary>Themes that are being compared with the catalogue, or read.</summary>
    static readonly HashSet<string> Loading = [];
    static readonly HashSet<string> CheckedThisSession = [];
    static Node? runner;

    /// <summary>Raised when pictures of a theme may have come or gone.</summary>
    public static event Action? Changed;

    /// <summary>Grows with every such change; whatever was cut from a theme's pictures is out of date then.</summary>
    public static int Revision { get; private set; }

    /// <summary>The theme on its way; there is only one at a time.</summary>
    public static string? Downloading { get; private set; }

    /// <summary>Themes made for one system don't go with another.</summary>
    public static string Platform => StreamingFiles.OnAndroid ? AndroidPlatform : StreamingFiles.OnWeb ? WebPlatform : WindowsPlatform;

    public static string CacheRoot => Path.Combine(App.Folders.Data, "OshiThemes", Platform);

    static Node Runner
    {
        get
        {
            if (!runner.IsAlive()) Scenes.Keep(runner = new(nameof(ThemePacks)));
            return runner;
        }
    }

    /// <summary>What a talent's theme is called in files and settings.</summary>
    public static string KeyFor(string? name) =>
        name?.Contains("Kravmo+", StringComparison.Ordinal) == true ? "KravmoRandHelmuvras" : string.Concat((name ?? "").Where(char.IsLetterOrDigit));

    /// <summary>The setting that says whether the signed-in player uses a theme.</summary>
    public static string Preference(string key) => string.Create(CultureInfo.InvariantCulture, $"QRX.Theme.{AccountStore.Current?.Id ?? 0}.{key}");

    public static bool Enabled(string key) => key == BuiltinKey || App.Preferences.GetInt(Preference(key)) == 1;

    public static void SetEnabled(string key, bool enabled)
    {
        if (key != BuiltinKey) SetPreference(key, Preference(key), enabled);
    }

    /// <summary>A picture of a talent's theme; none while the theme isn't there, or not in use.</summary>
    public static Sprite? Load(string key, string asset)
    {
        if (key != BuiltinKey) return PackOf(key)?.Sprite(asset);
        var place = (App.Folders.Content, asset);
        return Builtin.TryGetValue(place, out var known) ? known : Builtin[place] = BuiltInAssets.Sprite(BuiltinName(asset));
    }

    /// <summary>A list of a talent's theme.</summary>
    public static string? LoadText(string key, string asset) => key == BuiltinKey ? BuiltInAssets.List(BuiltinName(asset)) : PackOf(key)?.Text(asset);

    /// <summary>Reads a theme that the player uses, if it has been downloaded.</summary>
    public static void EnsureLoaded(string key)
    {
        if (key != BuiltinKey && Enabled(key) && !Bundles.ContainsKey(key) && !Loading.Contains(key)) Runner.StartRoutine(LoadCached(key));
    }

    /// <param name="progress">From 0 to 1.</param>
    /// <param name="completed">Whether it worked, and if not, why.</param>
    public static void Download(string key, Action<float>? progress, Action<bool, string>? completed) => Runner.StartRoutine(DownloadRoutine(key, progress, completed));

    /// <summary>A start hook, after the first scene: removes themes that are no longer on offer.</summary>
    public static void SweepOnStart()
    {
        if (App.Window is NoWindow || WebDemo.Active || !Directory.Exists(CacheRoot)) return;
        if (Directory.EnumerateFiles(CacheRoot, "*" + Ending).Any()) Runner.StartRoutine(SweepRetired());
    }

    /// <summary>Forgets everything, as if the program had just started.</summary>
    internal static void Reset()
    {
        foreach (var pack in Bundles.Values) pack.Dispose();
        Bundles.Clear();
        Builtin.Clear();
        Loading.Clear();
        CheckedThisSession.Clear();
        (runner, Downloading) = (null, null);
        Invalidate();
    }

    static ThemePack? PackOf(string key) => Enabled(key) ? Bundles.GetValueOrDefault(key) : null;

    static string BuiltinName(string asset) => BuiltinRoot + Path.ChangeExtension(asset, null).Replace('\\', '/');

    static void SetPreference(string key, string preference, bool enabled)
    {
        App.Preferences.Set(preference, enabled ? 1 : 0);
        App.Preferences.Save();
        Invalidate();
        if (enabled && preference == Preference(key)) EnsureLoaded(key);
    }

    static void Invalidate()
    {
        Revision++;
        Changed?.Invoke();
    }
}
