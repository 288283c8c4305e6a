/*
 * Collects values as text, each led by its length, and digests the whole with SHA-256 in Finish.
 * Callers must add the same values in the same order to get the same hash.
 */
using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace VeskaTcg.Engine.Core;

/// <summary>Joins the values of a replay into one unambiguous text and digests it.</summary>
public sealed class ReplayHash
{
    readonly StringBuilder text = new();

    public void Add(int value) => Add(value.ToString(CultureInfo.InvariantCulture));

    public void Add(bool value) => Add(value ? 1 : 0);

    public void Add(string? value)
    {
        value ??= "";
        // The length keeps neighbours apart: "ab" and "c" give "2:ab1:c", while "a" and "bc" give
        // "1:a2:bc".
        text.Append(CultureInfo.InvariantCulture, $"{value.Length}:").Append(value);
    }

    public void Add(List<string> lines)
    {
        Add(lines.Count);
        foreach (var line in lines) Add(line);
    }

    public void Cards(List<ReplayCard> cards)
    {
        Add(cards.Count);
        foreach (var card in cards)
        {
            Add(card.Token);
            Add(card.Definition);
            Add(card.Number);
            Add(card.Name);
            Add(card.Rarity);
            Add(card.Color);
        }
    }

    /// <summary>
    /// The collected text is kept, so use a new instance for each digest.
    /// </summary>
    public string Finish() => Text(text.ToString());

    public static string Text(string value) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(value)));
}
