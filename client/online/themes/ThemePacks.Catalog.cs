using System.Text.Json;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.Online;

// What the theme server has on offer.
public static partial class ThemePacks
{
    const string Ending = ".bundle";
    const int Schema = 1;
    const int DigestLength = 64;

    /// <summary>Whether there is anybody to ask for themes.</summary>
    public static bool HasServer => Server.Length > 0;

    /// <summary>Where themes for this system lie on the server.</summary>
    public static string BaseUrl => $"{Server}/{Platform}/";

    /// <summary>An edition may name a server of its own; otherwise the online service has the themes.</summary>
    static string Server =>
        BuiltInAssets.List("UI/ThemeDownloads/config") is { } text && Read<Config>(text)?.baseUrl?.TrimEnd('/') is { Length: > 0 } own ? own
        : GateConfig.HasService ? GateConfig.BaseUrl + "/themes"
        : "";

    /// <summary>Whether an entry of the catalogue can be downloaded. Its file stays within the server's folder.</summary>
    internal static bool Valid(Pack? pack) =>
        pack is { key.Length: > 0, sha256.Length: DigestLength, bytes: > 0, file: { } file } && file.EndsWith(Ending, StringComparison.Ordinal) && file.IndexOfAny(['/', '\\', ':']) < 0;

    internal static Pack? Find(Catalog? catalog, string key) => IsOurs(catalog) ? catalog!.themes!.Find(pack => pack?.key == key && Valid(pack)) : null;

    /// <summary>Whether a theme has gone from the catalogue. Without a catalogue nothing has.</summary>
    internal static bool Retired(Catalog? catalog, string key) => IsOurs(catalog) && !catalog!.themes!.Exists(pack => pack?.key == key);

    static bool IsOurs(Catalog? catalog) => catalog is { schema: Schema, themes: not null } && catalog.platform == Platform;

    static async Task<Catalog?> FetchCatalog(double seconds) =>
        await WebFile.Text(BaseUrl + "catalog.json", seconds).ConfigureAwait(false) is { } text ? Read<Catalog>(text) : null;

    internal static T? Read<T>(string text) where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(text);
        }
        catch (JsonException damage)
        {
            Log.Warning($"[ThemePacks] A list can't be read: {damage.Message}");
            return null;
        }
    }

    internal sealed class Config
    {
        public string? baseUrl { get; set; }
    }

    internal sealed class Catalog
    {
        public int schema { get; set; }
        public string? platform { get; set; }
        public List<Pack?>? themes { get; set; }
    }

    internal sealed class Pack
    {
        public string? key { get; set; }

        /// <summary>The name of the file beside the catalogue.</summary>
        public string? file { get; set; }
        public string? sha256 { get; set; }
        public long bytes { get; set; }
    }
}
