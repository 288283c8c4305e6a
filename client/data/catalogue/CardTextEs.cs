/*
 * Lays Spanish texts over the printed ones while the game is in Spanish. The table is loaded from
 * the content folder at first use; Skill and Art look a card up by number, while Ability tries its
 * id first. The callers pass the printed text by reference, and it stays as it is where no
 * translation fits. CardText calls these methods after the Japanese ones and before its own
 * clean-up of names.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.Data;

/// <summary>The Spanish texts of the cards.</summary>
public static class CardTextEs
{
    public const string FileName = "cards_es.json";

    /// <summary>
    /// An entry of the file goes into one of these two: byId when it has an id of 1 or more,
    /// otherwise table, by card number.
    /// </summary>
    static Dictionary<string, CardTextFile.Entry>? table;
    static Dictionary<int, CardTextFile.Entry> byId = [];

    static readonly (string English, string Spanish)[] CommonAbilities =
    [
        ("You may include any number of this veskamem in the deck", "Puedes poner cualquier número de copias de este miembro en tu Deck."),
        ("If this veskamem is downed, you get Life-2", "Cuando este miembro es Derribado, Pierde 2 VIDAS."),
        ("This veskamem cannot Bloom", "Este veskamem no puede Florecer."),
        ("■If a veskamem leaves the stage, archive all of that veskamem's cheers.\n■If a veskamem Baton Passes, archive the specified number of that veskamem's cheers.",
            "■Si un veskamem abandona el escenario, archiva todos sus Cheers.\n■Si un veskamem hace Baton Pass, archiva la cantidad de Cheers indicada."),
    ];

    const string AlsoRegarded = "This veskamem is also regarded as ";

    public static string Path => System.IO.Path.Combine(App.Folders.Content, FileName);
    public static bool Available => Table.Count > 0;
    public static int Count => Table.Count;
    /// <summary>
    /// Asking this loads the file when the language is Spanish. The methods below test it before
    /// they touch byId, which does not load itself.
    /// </summary>
    public static bool Active => Loc.Current == Lang.Es && Available;

    static Dictionary<string, CardTextFile.Entry> Table => table ?? Load();

    public static void Reload() => Load();

    /// <summary>
    /// For callers that show no name; the translated name is dropped.
    /// </summary>
    public static void Skill(CardDefinition card, int index, ref string? text)
    {
        string? name = null;
        Skill(card, index, ref name, ref text);
    }

    public static void Skill(CardDefinition card, int index, ref string? name, ref string? text)
    {
        // Apply takes a line only when the entry has as many skills as the card, so a translation
        // for another number of skills leaves the printed text. Normalize runs on the text, not on
        // the name.
        if (Active) CardTextFile.Line.Apply(For(card)?.Skills, index, card.Skills.Count, GameTermsEs.Normalize, ref name, ref text);
    }

    public static void Art(CardDefinition card, int index, int total, ref string? text)
    {
        string? name = null;
        Art(card, index, total, ref name, ref text);
    }

    public static void Art(CardDefinition card, int index, int total, ref string? name, ref string? text)
    {
        if (Active) CardTextFile.Line.Apply(For(card)?.Arts, index, total, GameTermsEs.Normalize, ref name, ref text);
    }

    public static void Ability(CardDefinition? card, ref string? text)
    {
        // A card with no printed ability keeps none, even if the file has a text for it.
        if (card is null || !Active || string.IsNullOrEmpty(text)) return;
        // The entry for this very printing comes first, then the one for the card number, then the
        // common sentences. An entry with an empty text counts as none.
        var translated = byId.GetValueOrDefault(card.Id)?.AbilityText;
        if (string.IsNullOrEmpty(translated)) translated = For(card)?.AbilityText;
        text = GameTermsEs.Normalize(string.IsNullOrEmpty(translated) ? TranslateCommonAbility(text) : translated);
    }

    internal static CardTextFile.Entry? For(CardDefinition? card) =>
        string.IsNullOrEmpty(card?.CardNumber) ? null : Table.GetValueOrDefault(card.CardNumber);

    /// <summary>
    /// Knows whole sentences, without regard to case, and one opening: "This veskamem is also
    /// regarded as X" becomes "Este veskamem también se considera X". Anything else comes back as
    /// given, not trimmed.
    /// </summary>
    static string TranslateCommonAbility(string source)
    {
        var text = source.Trim();
        foreach (var (english, spanish) in CommonAbilities)
            if (text.Equals(english, StringComparison.OrdinalIgnoreCase)) return spanish;
        return text.StartsWith(AlsoRegarded, StringComparison.OrdinalIgnoreCase)
            ? "Este veskamem también se considera " + text[AlsoRegarded.Length..]
            : source;
    }

    static Dictionary<string, CardTextFile.Entry> Load()
    {
        // Set before the reading, so a missing or damaged file leaves an empty table that is not
        // read again until Reload. Read returns its list complete, so a damaged file adds no
        // entries at all.
        table = [];
        byId = [];
        try
        {
            if (!StreamingFiles.Exists(Path)) return table;
            foreach (var entry in CardTextFile.Read(Path))
            {
                // An entry with an id is not filed by number as well, so its skills and arts are
                // not found by For; its ability text is what counts. Of two entries with one key
                // the later stays.
                if (entry.Id >= 1) byId[entry.Id] = entry;
                else if (!string.IsNullOrEmpty(entry.Number)) table[entry.Number] = entry;
            }
        }
        catch (Exception error)
        {
            Log.Error($"[CardTextEs] No se pudo leer {Path}: {error.Message}");
        }
        return table;
    }
}
