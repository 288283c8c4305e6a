// Joins the card rows of all sets into the one catalogue that the game reads:
//     JoinCards <folder with the sets' files> <catalogue to write>
// Rows are sorted by card number; the printings of one card keep their order, the normal one first.
using System.Text.Encodings.Web;
using System.Text.Json;

if (args is not [var folder, var catalogue])
{
    Console.Error.WriteLine("Usage: JoinCards <folder with the sets' files> <catalogue to write>");
    return 2;
}

var rows = new List<(string? Number, JsonElement Row)>();
foreach (var set in Directory.GetFiles(folder, "*.json").Order(StringComparer.Ordinal))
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

using var joined = new MemoryStream();
using (var json = new Utf8JsonWriter(joined, new JsonWriterOptions { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping }))
{
    json.WriteStartArray();
    foreach (var (_, row) in rows.OrderBy(row => row.Number, StringComparer.Ordinal))
        row.WriteTo(json);
    json.WriteEndArray();
}
File.WriteAllBytes(catalogue, joined.ToArray());
return 0;
