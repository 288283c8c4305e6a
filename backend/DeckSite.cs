using System.Text.Json;
using VeskaTcg.Platform;
using VeskaTCG.Decks;

namespace VeskaTcg.Backend;

/// <summary>The decks that players may fetch by a code: those in the data folder's "decks", and those of the tournaments.</summary>
sealed class DeckSite(Settings settings)
{
    public DeckSiteDeck? Find(string? code) =>
        FromFolder(code)
        ?? FromTournaments(Read<MetaDecks.Data>(Path.Combine(settings.Data, Shipped.Meta)), code)
        // Every game shows these, whatever the data folder holds.
        ?? FromTournaments(JsonSerializer.Deserialize<MetaDecks.Data>(Shipped.Text(Shipped.Meta)), code);

    /// <summary>The code is compared with the names that are there; it never becomes part of a path.</summary>
    DeckSiteDeck? FromFolder(string? code)
    {
        var folder = Path.Combine(settings.Data, "decks");
        var file = Directory.Exists(folder) ? Directory.EnumerateFiles(folder, "*.json").FirstOrDefault(path => Same(Path.GetFileNameWithoutExtension(path), code)) : null;
        var deck = Read<DeckSiteDeck>(file);
        deck?.code = code;
        return deck;
    }

    static DeckSiteDeck? FromTournaments(MetaDecks.Data? data, string? code) =>
        data?.oshis?.SelectMany(group => group?.recipes ?? []).FirstOrDefault(recipe => Same(recipe?.code, code)) is { } found
            ? found.AsDeckSite($"{found.@event} · {found.place}")
            : null;

    static bool Same(string? known, string? code) => !string.IsNullOrEmpty(code) && code.Equals(known, StringComparison.OrdinalIgnoreCase);

    static T? Read<T>(string? path) where T : class
    {
        try
        {
            return File.Exists(path) ? JsonSerializer.Deserialize<T>(File.ReadAllText(path)) : null;
        }
        catch (Exception failure) when (failure is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Warning($"[DeckSite] {path} can't be read: {failure.Message}");
            return null;
        }
    }
}
