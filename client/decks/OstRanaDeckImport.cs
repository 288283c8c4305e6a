using System.Text.Json;
using VeskaTCG.Data;

namespace VeskaTCG.Decks;

/// <summary>Reads the deck files that the OstRana simulator writes.</summary>
public static class OstRanaDeckImport
{
    const string Unreadable = "builder.ostrana_bad";
    const int LongestText = 8_388_608;
    const int MostCards = 60;
    const int MostCheers = 30;
    const int LongestNumber = 32;

    /// <summary>The deck of such a file. None when it can't be read; the error is the key of what to tell the player.</summary>
    public static SavedDeck? Decode(string? json, out string? error)
    {
        error = Unreadable;
        if (json is null || json.Length > LongestText) return null;
        try
        {
            using var file = JsonDocument.Parse(json);
            if (Read(file.RootElement) is not { } deck) return null;
            error = null;
            return deck;
        }
        // The second is what a text with half a surrogate pair gives.
        catch (Exception failure) when (failure is JsonException or InvalidOperationException)
        {
            return null;
        }
    }

    static SavedDeck? Read(JsonElement file)
    {
        if (file.ValueKind != JsonValueKind.Object
            || !file.TryGetProperty("oshi", out var oshi) || !file.TryGetProperty("deck", out var cards) || !file.TryGetProperty("cheerDeck", out var cheers)
            || !IsArray(oshi, 2) || !IsWhole(oshi[1], 0, int.MaxValue, out _) || NumberOf(oshi[0]) is not { } number) return null;
        var deck = SavedDeck.NewEmpty();
        deck.OshiCardNumber = number;
        if (file.TryGetProperty("deckName", out var name))
        {
            if (name.ValueKind != JsonValueKind.String) return null;
            deck.Name = name.GetString();
        }
        return AddRows(cards, MostCards, deck.Cards) && AddRows(cheers, MostCheers, deck.CheerCards) ? deck : null;
    }

    static bool AddRows(JsonElement rows, int most, List<string> cards)
    {
        if (rows.ValueKind != JsonValueKind.Array || rows.GetArrayLength() > most) return false;
        foreach (var row in rows.EnumerateArray())
        {
            if (!IsArray(row, 3) || !IsWhole(row[1], 1, most - cards.Count, out var copies) || !IsWhole(row[2], 0, int.MaxValue, out _)
                || NumberOf(row[0]) is not { } number) return false;
            cards.AddRange(Enumerable.Repeat(number, copies));
        }
        return true;
    }

    static bool IsArray(JsonElement element, int length) => element.ValueKind == JsonValueKind.Array && element.GetArrayLength() == length;

    static bool IsWhole(JsonElement element, int least, int most, out int value)
    {
        value = 0;
        return element.ValueKind == JsonValueKind.Number && element.TryGetInt32(out value) && value >= least && value <= most;
    }

    /// <summary>The card number as the catalogue writes it; one that it lacks stays as it is.</summary>
    static string? NumberOf(JsonElement element)
    {
        if (element.ValueKind != JsonValueKind.String || element.GetString() is not { Length: <= LongestNumber } number || string.IsNullOrWhiteSpace(number)) return null;
        return CardCatalog.All.FirstOrDefault(card => string.Equals(card.CardNumber, number, StringComparison.OrdinalIgnoreCase))?.CardNumber ?? number;
    }
}
