// Joins the card rows of all sets into the one catalogue that the game reads, says the cards' texts in the other languages, and lists their products:
//     JoinCards <content folder> <folder to write to>
// Rows are sorted by card number; the printings of one card keep their order, the normal one first.
using System.Text.Encodings.Web;
using System.Text.Json;
using VeskaTcg.Tools.JoinCards;

if (args is not [var content, var output])
{
    Console.Error.WriteLine("Usage: JoinCards <content folder> <folder to write to>");
    return 2;
}

var rows = new List<(string? Number, JsonElement Row)>();
foreach (var set in Directory.GetFiles(Path.Combine(content, "cards"), "*.json").Order(StringComparer.Ordinal))
{
    try
    {
        rows.AddRange(JsonDocument.Parse(File.ReadAllBytes(set)).RootElement.EnumerateArray()
            .Select(row => (row.GetProperty("card_number").GetString(), row)));
    }
    catch (Exception broken) when (broken is JsonException or InvalidOperationException or KeyNotFoundException)
    {
        // The form in which a build shows the place of an error.
        var place = broken is JsonException { LineNumber: { } line, BytePositionInLine: { } column } ? $"({line + 1},{column + 1})" : "";
        var fault = broken is JsonException ? broken.Message : "a set is one array of rows, and every row has a card_number";
        Console.Error.WriteLine($"{set}{place}: error CARDS: {fault}");
        return 1;
    }
}
var cards = rows.OrderBy(row => row.Number, StringComparer.Ordinal).Select(row => row.Row).ToArray();

try
{
    var texts = new CardTexts(cards, content);
    Write("cards_es.json", json => texts.Write(json, CardTranslator.Spanish));
    Write("cards_ja.json", json => texts.Write(json, CardTranslator.Japanese));
    Write("card_products.json", new ProductList(cards, content).Write);
    foreach (var sentence in texts.Unknown) Console.WriteLine($"No phrase of cards.tsv fits: {sentence}");
}
catch (FormatException broken)
{
    Console.Error.WriteLine(broken.Message);
    return 1;
}
Write("cards.json", json =>
{
    json.WriteStartArray();
    foreach (var row in cards) row.WriteTo(json);
    json.WriteEndArray();
});
return 0;

void Write(string file, Action<Utf8JsonWriter> write)
{
    using var written = new MemoryStream();
    using (var json = new Utf8JsonWriter(written, new JsonWriterOptions { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping }))
        write(json);
    // The build takes every file that is there for a whole one.
    var path = Path.Combine(output, file);
    File.WriteAllBytes(path + ".new", written.ToArray());
    File.Move(path + ".new", path, overwrite: true);
}
