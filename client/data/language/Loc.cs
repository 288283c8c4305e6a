using System.Globalization;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.Localization;

/// <summary>Everything that the interface says, by key, in the player's language. For the main thread only.</summary>
public static partial class Loc
{
    const string PrefsKey = "lang";

    static readonly Dictionary<Lang, Dictionary<string, string>> Tables = [];
    static Lang current;
    static bool loaded;

    /// <summary>Raised when every text on the screen has to be read again.</summary>
    public static event Action? Changed;

    /// <summary>Keys that were asked for and stand in no file.</summary>
    public static HashSet<string> Missing { get; } = [];

    public static Lang Current
    {
        get
        {
            EnsureLoaded();
            return current;
        }
    }

    /// <summary>Whether the player has ever chosen a language.</summary>
    public static bool HasChoice => App.Preferences.Has(PrefsKey);

    public static string Code(Lang lang) => lang switch
    {
        Lang.En => "en",
        Lang.Ja => "ja",
        _ => "es",
    };

    /// <summary>What the language's speakers call it.</summary>
    public static string NativeName(Lang lang) => lang switch
    {
        Lang.En => "English",
        Lang.Ja => "日本語",
        _ => "Español",
    };

    /// <summary>The text of a key; the key itself where nobody has written one.</summary>
    public static string T(string? key)
    {
        if (string.IsNullOrEmpty(key))
            return "";
        if (Table(Current).TryGetValue(key, out var text) || Table(Lang.Es).TryGetValue(key, out text))
            return text;
        Missing.Add(key);
        return key;
    }

    /// <summary>The text of a key with {0}, {1} and so on filled in.</summary>
    public static string T(string? key, params object?[]? args)
    {
        var text = T(key);
        if (args is not { Length: > 0 })
            return text;
        try
        {
            return string.Format(CultureInfo.InvariantCulture, text, args);
        }
        catch (FormatException)
        {
            Log.Warning($"[Loc] Huecos mal puestos en \"{key}\": {text}");
            return text;
        }
    }

    public static bool Has(string? key) =>
        !string.IsNullOrEmpty(key) && (Table(Current).ContainsKey(key) || Table(Lang.Es).ContainsKey(key));

    /// <summary>Whether this is the key's text in any language: another player may have written it.</summary>
    public static bool IsAnyTextOf(string key, string text) => Enum.GetValues<Lang>().Any(lang => Table(lang).GetValueOrDefault(key) == text);

    public static IEnumerable<string> KeysOf(Lang lang) => Table(lang).Keys;

    /// <summary>Switches the language, for this run only or for all later ones too.</summary>
    public static void Use(Lang lang, bool remember)
    {
        EnsureLoaded();
        current = lang;
        if (remember)
        {
            App.Preferences.Set(PrefsKey, Code(lang));
            App.Preferences.Save();
        }
        Changed?.Invoke();
    }

    /// <summary>Reads the language files again.</summary>
    public static void Reload()
    {
        loaded = false;
        Tables.Clear();
        Missing.Clear();
        EnsureLoaded();
        Changed?.Invoke();
    }

    static void EnsureLoaded()
    {
        if (loaded)
            return;
        loaded = true;
        foreach (var lang in Enum.GetValues<Lang>())
            Tables[lang] = Read(lang);
        var chosen = App.Preferences.GetText(PrefsKey);
        foreach (var lang in Tables.Keys)
            if (Code(lang) == chosen)
                current = lang;
    }

    static Dictionary<string, string> Table(Lang lang)
    {
        EnsureLoaded();
        return Tables.GetValueOrDefault(lang) ?? [];
    }

    static string PathOf(Lang lang) => Path.Combine(App.Folders.Content, "Lang", Code(lang) + ".txt");

    static Dictionary<string, string> Read(Lang lang)
    {
        var table = new Dictionary<string, string>(StringComparer.Ordinal);
        var path = PathOf(lang);
        if (!StreamingFiles.Exists(path))
        {
            Log.Warning($"[Loc] Falta el archivo de textos {path}");
            return table;
        }
        try
        {
            foreach (var line in StreamingFiles.ReadAllLines(path))
                if (Entry(line.AsSpan().Trim()) is var (key, text))
                    table[key] = text;
        }
        catch (Exception failure)
        {
            Log.Error($"[Loc] No se pudo leer {path}: {failure.Message}");
        }
        return table;
    }

    static (string Key, string Text)? Entry(ReadOnlySpan<char> line) =>
        !line.StartsWith('#') && line.IndexOf('=') is > 0 and var equals
            ? (line[..equals].TrimEnd().ToString(), line[(equals + 1)..].TrimStart().ToString().Replace("\\n", "\n"))
            : null;
}
