/*
 * Reads the Japanese card file into a table by card number at the first question and answers from
 * it until Reload. Name, Skill, Art and Ability look a card up through For and give Japanese only
 * while Active holds. Has, ImageFile and Title don't look at the language, so their callers must
 * decide. Title asks a second table, built from the first and the card catalogue, which is why
 * Load drops it whenever it puts a new first one in place.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.Data;

/// <summary>The Japanese texts of the cards.</summary>
public static class CardTextJa
{
    public const string FileName = "cards_ja.json";

    static Dictionary<string, CardTextFile.Entry>? table;
    static Dictionary<string, string>? titles;

    public static string Path => System.IO.Path.Combine(App.Folders.Content, FileName);
    public static bool Available => Table.Count > 0;
    public static int Count => Table.Count;
    public static bool Active => Loc.Current == Lang.Ja && Available;

    static Dictionary<string, CardTextFile.Entry> Table => table ?? Load();

    public static void Reload() => Load();

    public static bool Has(CardDefinition? card) => For(card) is not null;

    public static string? Name(CardDefinition? card)
    {
        if (card is null) return "";
        // An entry without a name counts as no translation, so the printed name stays.
        return Active && For(card)?.Name is { Length: > 0 } name ? name : card.Name;
    }

    /// <summary>The Japanese for the printed name of a card, a skill or an art; the printed one when it has none. Any thread may ask.</summary>
    public static string Title(string printed) => (titles ??= ReadTitles()).GetValueOrDefault(printed, printed);

    /// <summary>The file of the Japanese picture, whatever the language.</summary>
    public static string? ImageFile(CardDefinition? card) => For(card)?.Image;

    public static void Skill(CardDefinition card, int index, ref string? name, ref string? text)
    {
        if (Active) CardTextFile.Line.Apply(For(card)?.Skills, index, card.Skills.Count, AsItIs, ref name, ref text);
    }

    public static void Art(CardDefinition card, int index, int total, ref string? name, ref string? text)
    {
        if (Active) CardTextFile.Line.Apply(For(card)?.Arts, index, total, AsItIs, ref name, ref text);
    }

    public static void Ability(CardDefinition card, ref string? text)
    {
        // Only a text that is there gets replaced: a card printed without one stays without, even
        // if the file has an entry for it.
        if (Active && !string.IsNullOrEmpty(text) && For(card)?.AbilityText is { Length: > 0 } translated) text = translated;
    }

    internal static CardTextFile.Entry? For(CardDefinition? card) =>
        string.IsNullOrEmpty(card?.CardNumber) ? null : Table.GetValueOrDefault(card.CardNumber);

    static string AsItIs(string text) => text;

    /// <summary>
    /// Pairs skills and arts with their translations by position; Zip stops at the shorter list, so
    /// surplus lines on either side are left out.
    /// </summary>
    static Dictionary<string, string> ReadTitles()
    {
        var read = new Dictionary<string, string>(StringComparer.Ordinal);
        foreach (var card in CardCatalog.All)
        {
            if (For(card) is not { } entry) continue;
            Add(card.Name, entry.Name);
            foreach (var (skill, line) in card.Skills.Zip(entry.Skills)) Add(skill.Name, line.Name);
            // The key is the art's name as CardText.WithoutDamage leaves it, so Title must be
            // asked with that form.
            foreach (var (art, line) in card.Arts.Zip(entry.Arts)) Add(CardText.WithoutDamage(art.Name ?? ""), line.Name);
        }
        return read;

        void Add(string? printed, string? japanese)
        {
            // The first card to bring a printed name decides its translation; later ones don't
            // replace it.
            if (!string.IsNullOrEmpty(printed) && !string.IsNullOrEmpty(japanese)) read.TryAdd(printed, japanese);
        }
    }

    static Dictionary<string, CardTextFile.Entry> Load()
    {
        var read = new Dictionary<string, CardTextFile.Entry>();
        try
        {
            // A missing file gives an empty table, and Available is then false. Of two entries
            // with the same number the last one wins.
            foreach (var entry in StreamingFiles.Exists(Path) ? CardTextFile.Read(Path) : [])
                if (!string.IsNullOrEmpty(entry.Number)) read[entry.Number] = entry;
        }
        catch (Exception error)
        {
            Log.Error($"[CardTextJa] No se pudo leer {Path}: {error.Message}");
        }
        // Whole at once: an effect may be asking for a title meanwhile.
        (table, titles) = (read, null);
        return read;
    }
}
