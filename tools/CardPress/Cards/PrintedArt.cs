/*
 * Reads one art from a card row's JSON. Its cost symbols hold two things: plain ones stay the
 * cost, and the first with a plus sign gives the bonus, so "白+50" becomes White and "+50". Missing
 * keys give empty values.
 */
using System.Text.Json;
using VeskaTcg.Engine.Cards;

namespace VeskaTcg.Tools.CardPress.Cards;

/// <summary>An art with everything on its line: name, cost, damage as written ("100+"), and "+50" against a colour.</summary>
sealed record PrintedArt(string Name, string[] Cost, string Damage, (string Color, string Extra)? Against, string Text)
{
    /// <summary>
    /// Runs in step with Colors: a sign's place here is its colour's place there, so both lists
    /// must change together.
    /// </summary>
    static readonly string[] Kanji = ["白", "緑", "赤", "青", "紫", "黄"];
    static readonly string[] Colors = ["White", "Green", "Red", "Blue", "Purple", "Yellow"];

    public static PrintedArt From(JsonElement art)
    {
        var symbols = art.TryGetProperty("cost_symbols", out var cost) && cost.ValueKind == JsonValueKind.Array
            ? cost.EnumerateArray().Select(symbol => symbol.GetString() ?? "").ToArray()
            : [];
        var marker = symbols.FirstOrDefault(symbol => symbol.Contains('+'));
        return new(
            EnglishSkillNames.Of(Text("name").Split('　')[0]),
            [.. symbols.Where(symbol => !symbol.Contains('+'))],
            art.TryGetProperty("damage", out var damage) ? damage.ToString() : "",
            marker is null ? null : (ColorOf(marker), marker[marker.IndexOf('+')..]),
            Text("text"));

        string Text(string key) => art.TryGetProperty(key, out var value) && value.ValueKind == JsonValueKind.String ? value.GetString()! : "";
    }

    static string ColorOf(string marker)
    {
        // FindIndex gives -1 for a marker that begins with none of the signs, which counts as
        // Colorless.
        var index = Array.FindIndex(Kanji, marker.StartsWith);
        return index < 0 ? "Colorless" : Colors[index];
    }
}
