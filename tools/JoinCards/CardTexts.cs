/*
 * Writes the cards' translated names and rules as JSON, one language a call. The constructor
 * gathers the cards, the Japanese names and the printed tags, and builds the translator from them.
 * Write then goes through the cards and leaves out what has no translation, while the translator
 * collects the sentences it could not read. Unknown is therefore worth reading only after Write.
 */
using System.Text.Json;

namespace VeskaTcg.Tools.JoinCards;

/// <summary>The cards' names and texts in another language, as the game reads them: one entry a card number.</summary>
sealed class CardTexts
{
    readonly JsonElement[] cards;
    readonly CardTranslator translator;
    readonly Dictionary<string, string> japanese;

    /// <summary>
    /// The rows are kept, not copied: a JsonDocument they belong to must stay open until the last
    /// Write.
    /// </summary>
    public CardTexts(IEnumerable<JsonElement> rows, string content)
    {
        // Of several rows with one number the first counts, and its texts are the ones translated.
        cards = rows.DistinctBy(row => row.GetProperty("card_number").GetString()).ToArray();
        var words = Path.Combine(content, "lang");
        japanese = ReadNames(Path.Combine(words, "card-names.tsv"));
        using var talents = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(content, "talents.json")));
        // Talents come after the table and overwrite it, so their own Japanese name wins over a
        // row for the same name.
        foreach (var talent in talents.RootElement.EnumerateArray())
            if (talent.TryGetProperty("ja", out var name)) japanese[talent.GetProperty("name").GetString()!] = name.GetString()!;
        // The phrasebook accepts a tag only if it is in this set, so tags are taken from all the
        // cards before any text is read.
        var tags = cards.Where(card => card.TryGetProperty("tags", out _))
            .SelectMany(card => card.GetProperty("tags").EnumerateArray()).Select(tag => tag.GetString()!).ToHashSet();
        // Name is handed over so that card names quoted inside a rule come from the same Japanese
        // table as the titles.
        translator = new(new(Path.Combine(words, "cards.tsv"), tags, Name));
    }

    public IEnumerable<string> Unknown => translator.Unknown;

    public void Write(Utf8JsonWriter json, int language)
    {
        json.WriteStartObject();
        json.WriteStartArray("cards");
        foreach (var card in cards)
        {
            json.WriteStartObject();
            json.WriteString("number", card.GetProperty("card_number").GetString());
            // A name missing from the table is written as printed; in Spanish the key is left out.
            if (language == CardTranslator.Japanese) WriteIfAny(json, "name", Name(card.GetProperty("name").GetString()!, language));
            WriteLines(json, card, "skills", language);
            WriteLines(json, card, "arts", language);
            if (card.TryGetProperty("extra", out var extra) && extra.TryGetProperty("ability_text", out var ability))
                WriteIfAny(json, "ability_text", translator.Translate(ability.GetString()!, language));
            json.WriteEndObject();
        }
        json.WriteEndArray();
        json.WriteEndObject();
    }

    void WriteLines(Utf8JsonWriter json, JsonElement card, string kind, int language)
    {
        if (!card.TryGetProperty(kind, out var lines)) return;
        // The text becomes null when it is missing, empty or has a sentence the phrases can't say.
        // The list is made at once, so that the check and the loop below don't translate twice.
        var translated = lines.EnumerateArray().Select(line => (
            Name: language == CardTranslator.Japanese ? Title(line.GetProperty("name").GetString()!) : null,
            Text: line.TryGetProperty("text", out var text) && text.GetString() is { Length: > 0 } printed ? translator.Translate(printed, language) : null)).ToList();
        // The array goes only when no line has anything to say. Otherwise each line keeps its
        // place, if need be as an empty object: with only the second of three arts translated, the
        // first and third are {}.
        if (translated.TrueForAll(line => line is (null, null))) return;
        json.WriteStartArray(kind);
        foreach (var (name, text) in translated)
        {
            json.WriteStartObject();
            WriteIfAny(json, "name", name);
            WriteIfAny(json, "text", text);
            json.WriteEndObject();
        }
        json.WriteEndArray();
    }

    static void WriteIfAny(Utf8JsonWriter json, string key, string? text)
    {
        // A missing key, not an empty string, marks what has no translation.
        if (!string.IsNullOrEmpty(text)) json.WriteString(key, text);
    }

    /// <summary>Spanish keeps the printed names.</summary>
    string Name(string printed, int language) =>
        language == CardTranslator.Japanese ? japanese.GetValueOrDefault(printed, printed) : printed;

    /// <summary>A row may end an art's name with its damage, which is no part of the title: "Destiny Song　100+".</summary>
    string Title(string printed) => Name(printed.Split('\u3000')[0], CardTranslator.Japanese);

    /// <summary>
    /// Blank lines and those starting with # are skipped but still counted, so the number in an
    /// error is the line in the file.
    /// </summary>
    static Dictionary<string, string> ReadNames(string file)
    {
        var names = new Dictionary<string, string>(StringComparer.Ordinal);
        foreach (var (line, number) in File.ReadLines(file).Select((line, index) => (line, index + 1)))
        {
            if (line.Length == 0 || line[0] == '#') continue;
            // TryAdd runs only once the row has its two columns, and fails on a name that stands
            // twice.
            if (line.Split('\t') is not [var printed, { Length: > 0 } translated] || !names.TryAdd(printed, translated))
                throw new FormatException($"{file}({number}): error CARDS: a name stands once, with a tab before its Japanese");
        }
        return names;
    }
}
