using VeskaTCG.Localization;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.Data;

/// <summary>The Japanese texts of the cards.</summary>
public static class CardTextJa
{
    public const string FileName = "cards_ja.json";

    static Dictionary<string, CardTextFile.Entry>? table;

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
        return Active && For(card)?.name is { Length: > 0 } name ? name : card.Name;
    }

    /// <summary>The file of the Japanese picture, whatever the language.</summary>
    public static string? ImageFile(CardDefinition? card) => For(card)?.image;

    public static void Skill(CardDefinition card, int index, ref string? name, ref string? text)
    {
        if (Active) CardTextFile.Line.Apply(For(card)?.skills, index, card.Skills.Count, AsItIs, ref name, ref text);
    }

    public static void Art(CardDefinition card, int index, int total, ref string? name, ref string? text)
    {
        if (Active) CardTextFile.Line.Apply(For(card)?.arts, index, total, AsItIs, ref name, ref text);
    }

    public static void Ability(CardDefinition card, ref string? text)
    {
        if (Active && !string.IsNullOrEmpty(text) && For(card)?.ability_text is { Length: > 0 } translated) text = translated;
    }

    internal static CardTextFile.Entry? For(CardDefinition? card) =>
        string.IsNullOrEmpty(card?.CardNumber) ? null : Table.GetValueOrDefault(card.CardNumber);

    static string AsItIs(string text) => text;

    static Dictionary<string, CardTextFile.Entry> Load()
    {
        table = [];
        try
        {
            if (!StreamingFiles.Exists(Path)) return table;
            foreach (var entry in CardTextFile.Read(Path))
                if (!string.IsNullOrEmpty(entry.number)) table[entry.number] = entry;
        }
        catch (Exception error)
        {
            Log.Error($"[CardTextJa] No se pudo leer {Path}: {error.Message}");
        }
        return table;
    }
}
