using System.Globalization;
using System.Text;
using VeskaTCG.Localization;

namespace VeskaTCG.Decks;

/// <summary>A whole deck as one line of text, to be copied to somebody else.</summary>
public static class DeckCode
{
    public const string Prefix = "QRX1-";

    const string Unreadable = "builder.code_bad";
    const int MostCopies = 60;

    // Whoever sends a code decides how much is made of it. Any real deck stays far below.
    const int LongestCode = 20_000;
    const int MostCards = 500;

    public static string Encode(SavedDeck? deck)
    {
        if (deck is null) return "";
        var text = $"{deck.OshiCardNumber}|{Count(deck.Cards)}|{Count(deck.CheerCards)}|{deck.Name}";
        return Prefix + Convert.ToBase64String(Encoding.UTF8.GetBytes(text)).TrimEnd('=').Replace('+', '-').Replace('/', '_');
    }

    /// <summary>The deck of a code. None when it can't be read; the error is the key of what to tell the player.</summary>
    public static SavedDeck? Decode(string? code, out string? error)
    {
        error = Unreadable;
        if (code is null || code.Length > LongestCode) return null;
        var line = string.Concat(code.Trim().Where(static letter => letter is not (' ' or '\n' or '\r' or '\t')));
        if (!line.StartsWith(Prefix, StringComparison.Ordinal) || TextOf(line[Prefix.Length..]) is not { } text) return null;

        // The name, and the number of a card that is unknown, are put on the screen.
        var fields = ForeignText.Plain(text).Split('|', 4);
        if (fields.Length < 3 || fields[0] == "") return null;
        var deck = SavedDeck.NewEmpty();
        deck.OshiCardNumber = fields[0];
        if (!Read(fields[1], deck.Cards) || !Read(fields[2], deck.CheerCards)) return null;
        deck.Name = fields.Length > 3 ? fields[3] : "";
        error = null;
        return deck;
    }

    static string Count(List<string> cards) =>
        string.Join(',', cards.Where(static card => !string.IsNullOrEmpty(card)).GroupBy(static card => card)
            .Select(static copies => string.Create(CultureInfo.InvariantCulture, $"{copies.Count()}*{copies.Key}")));

    static string? TextOf(string payload)
    {
        var padded = payload.Replace('-', '+').Replace('_', '/').PadRight((payload.Length + 3) / 4 * 4, '=');
        var bytes = new byte[padded.Length / 4 * 3];
        return Convert.TryFromBase64String(padded, bytes, out var length) ? Encoding.UTF8.GetString(bytes, 0, length) : null;
    }

    static bool Read(string field, List<string> cards)
    {
        if (field == "") return true;
        foreach (var item in field.Split(','))
        {
            var star = item.IndexOf('*');
            if (star < 1 || star == item.Length - 1
                || !int.TryParse(item.AsSpan(0, star), NumberStyles.Integer, CultureInfo.InvariantCulture, out var copies)
                || copies is < 1 or > MostCopies || cards.Count + copies > MostCards) return false;
            cards.AddRange(Enumerable.Repeat(item[(star + 1)..], copies));
        }
        return true;
    }
}
