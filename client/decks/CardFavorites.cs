using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.Decks;

/// <summary>The cards that the player has marked to find them again.</summary>
public static class CardFavorites
{
    static readonly SavedFile<Wrapper> File = new(() => Path, nameof(CardFavorites), "files.favorites");
    static HashSet<string>? cards;

    /// <summary>A card was marked, or its mark taken back.</summary>
    public static event Action? Changed;

    public static string Path => System.IO.Path.Combine(App.Folders.Data, "favorites.json");

    public static int Count => Cards.Count;

    static HashSet<string> Cards => cards ?? Load();

    public static bool Contains(string? cardNumber) => !string.IsNullOrEmpty(cardNumber) && Cards.Contains(cardNumber);

    /// <summary>Says whether the card is a favourite now.</summary>
    public static bool Toggle(string? cardNumber)
    {
        if (string.IsNullOrEmpty(cardNumber)) return false;
        var marked = CardFilter.Toggle(Cards, cardNumber);
        File.WriteOrTell(new() { Cards = [.. Cards.Order(StringComparer.Ordinal)] });
        Changed?.Invoke();
        return marked;
    }

    public static void Reload() => Load();

    static HashSet<string> Load() => cards = [.. File.Read()?.Cards?.OfType<string>() ?? []];

    sealed class Wrapper
    {
        public List<string?>? Cards { get; set; }
    }
}
