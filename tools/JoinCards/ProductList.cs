/*
 * Joins products to cards and serializes the result as one object: the product rows as read, then
 * the handles of the products for each card number. Unofficial rows are appended to those passed
 * in and grouped with them by number. The grouping runs lazily inside Write, so a missing
 * expansion throws FormatException in the middle of serializing.
 */
using System.Text.Json;

namespace VeskaTcg.Tools.JoinCards;

/// <summary>Which products each card comes in: that of its own expansion first, then those that reprint it.</summary>
sealed class ProductList(JsonElement[] cards, string content)
{
    readonly JsonElement[] products = Rows(content, "products.json");

    /// <exception cref="FormatException">A card's expansion is no product.</exception>
    public void Write(Utf8JsonWriter json) => JsonSerializer.Serialize(json, new
    {
        products,
        cards = cards.Concat(Rows(content, "cards_unofficial.json")).GroupBy(card => Text(card, "card_number")).Select(printings => new
        {
            card = printings.Key,
            products = printings.Select(Own).Concat(products.Where(product => Reprints(product, printings.Key))).Select(product => Text(product, "handle")).Distinct(),
        }),
    });

    /// <summary>
    /// Array.Find gives a default element, whose kind is Undefined, when no title matches; testing
    /// for Object turns that into the exception.
    /// </summary>
    JsonElement Own(JsonElement card) =>
        Array.Find(products, product => Text(product, "title") == Text(card, "expansion")) is { ValueKind: JsonValueKind.Object } own ? own
            : throw new FormatException($"products.json: error CARDS: no product has the title \"{Text(card, "expansion")}\", the expansion of {Text(card, "card_number")}");

    static bool Reprints(JsonElement product, string? number) =>
        product.TryGetProperty("reprints", out var numbers) && numbers.EnumerateArray().Any(reprint => reprint.GetString() == number);

    static string? Text(JsonElement row, string key) => row.TryGetProperty(key, out var value) ? value.GetString() : null;

    /// <summary>
    /// The elements read from their JsonDocument's memory, so disposing it here would break the
    /// rows returned.
    /// </summary>
    static JsonElement[] Rows(string content, string file) => [.. JsonDocument.Parse(File.ReadAllBytes(Path.Combine(content, file))).RootElement.EnumerateArray()];
}
