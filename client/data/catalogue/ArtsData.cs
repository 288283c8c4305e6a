/*
 * Reads the arts of the cards from the catalogue's JSON files and keeps them by card number. Both
 * For methods and EngineArt start with EnsureLoaded, which reads the unofficial file and then the
 * official one. Read walks the cards, ParseOne makes one art of each JSON object, and ReadSymbol
 * sorts its symbols into cost and special bonus. Reload is the way to have changed files read
 * again.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.RegularExpressions;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Loading;
using VeskaTcg.Platform;

namespace VeskaTCG.Data;

/// <summary>The arts of every card, with the special bonus told apart from the cost.</summary>
public static partial class ArtsData
{
    /// <summary>
    /// Holds one list for each card number, in the order of the file; EngineArt relies on that
    /// order to match the engine's arts by position.
    /// </summary>
    static readonly Dictionary<string, List<ParsedArt>> byCardNumber = [];
    static bool loaded;

    static readonly Dictionary<string, CardColor> KanjiColors = new()
    {
        ["白"] = CardColor.White,
        ["青"] = CardColor.Blue,
        ["赤"] = CardColor.Red,
        ["緑"] = CardColor.Green,
        ["紫"] = CardColor.Purple,
        ["黄"] = CardColor.Yellow,
    };

    /// <summary>A name that ends in its damage, such as "Big Hit 50+".</summary>
    [GeneratedRegex(@"^(.*?)[\s　]*([0-9]+)\+?\s*$")]
    private static partial Regex TrailingDamage();

    /// <summary>
    /// One character, a plus and digits, such as "赤+50"; group 1 is the color, group 2 the bonus.
    /// </summary>
    [GeneratedRegex(@"^(.)\+([0-9]+)$")]
    private static partial Regex CriticalSymbol();

    public static int LoadedCards => byCardNumber.Count;

    public static IReadOnlyList<ParsedArt> For(CardDefinition? definition)
    {
        EnsureLoaded();
        return definition?.CardNumber is { } number && byCardNumber.TryGetValue(number, out var arts) ? arts : [];
    }

    /// <summary>
    /// An index outside the list gives null, so callers may ask for an art that the card lacks.
    /// </summary>
    public static ParsedArt? For(CardDefinition? definition, int index)
    {
        var arts = For(definition);
        return index >= 0 && index < arts.Count ? arts[index] : null;
    }

    /// <summary>The same art as the rules engine knows it.</summary>
    public static CardArtText? EngineArt(CardDefinition? definition, ParsedArt? art)
    {
        if (definition is null || art is null) return null;
        var arts = For(definition);
        // Compares by reference, so the art must be the very object that For returned for this
        // card. One kept from before a Reload finds nothing. The loop ends with the shorter list,
        // as the file and the engine may count differently.
        for (var i = 0; i < arts.Count && i < definition.Arts.Count; i++)
            if (ReferenceEquals(arts[i], art)) return definition.Arts[i];
        return null;
    }

    public static void Reload()
    {
        byCardNumber.Clear();
        loaded = false;
        EnsureLoaded();
    }

    /// <summary>
    /// Knows the English color words alone; null and any other text, a kanji included, become
    /// Colorless.
    /// </summary>
    public static CardColor ToColor(string? symbol) => symbol switch
    {
        "White" => CardColor.White,
        "Green" => CardColor.Green,
        "Red" => CardColor.Red,
        "Blue" => CardColor.Blue,
        "Purple" => CardColor.Purple,
        "Yellow" => CardColor.Yellow,
        _ => CardColor.Colorless,
    };

    static void EnsureLoaded()
    {
        if (loaded) return;
        // Set before the reading, so a missing file is reported once and not looked for on each
        // call; Reload clears the flag.
        loaded = true;
        if (!StreamingFiles.Exists(CardCatalog.Path))
        {
            Log.Error("[ArtsData] No encuentro " + CardCatalog.Path);
            return;
        }
        // The official file comes second, so that its arts win for a number that both files have.
        if (StreamingFiles.Exists(CardCatalog.UnofficialPath)) ReadOptional(CardCatalog.UnofficialPath);
        Read(CardCatalog.Path);
    }

    /// <summary>
    /// Failure here costs a warning and the rest of this file; cards read before it stay, and the
    /// official file is still read. Exceptions from the official file go to the caller.
    /// </summary>
    static void ReadOptional(string path)
    {
        try { Read(path); }
        catch (Exception error) { Log.Warning($"[ArtsData] No se pudo leer {path}: {error.Message}"); }
    }

    static void Read(string path)
    {
        using var stream = StreamingFiles.OpenRead(path);
        using var document = JsonDocument.Parse(stream);
        foreach (var card in document.RootElement.EnumerateArray())
        {
            // A card without an arts array is passed over, so it leaves alone a list already
            // stored for its number.
            if (!card.TryGetProperty("arts"u8, out var arts) || arts.ValueKind != JsonValueKind.Array) continue;
            var list = new List<ParsedArt>(arts.GetArrayLength());
            foreach (var art in arts.EnumerateArray()) list.Add(ParseOne(art));
            // Replaces the whole list, so the last card with a number wins; arts of two printings
            // are not merged.
            if (card.GetProperty("card_number"u8).GetString() is { } number) byCardNumber[number] = list;
        }
    }

    static ParsedArt ParseOne(JsonElement art)
    {
        var name = art.TryGetProperty("name"u8, out var nameValue) ? nameValue.GetString() ?? "" : "";
        var damage = ArtsDamage.Read(art);
        var parsed = new ParsedArt { Name = name, Damage = damage ?? 0 };
        // The name is split when the damage is missing or the name ends in a plus. "Big Hit 50+"
        // without damage becomes "Big Hit" with 50; with a damage of 60 it loses its ending but
        // keeps 60. "Big Hit 50" with a given damage stays whole.
        if ((damage is null || name.TrimEnd().EndsWith('+')) && TrailingDamage().Match(name) is { Success: true } match)
        {
            parsed.Name = match.Groups[1].Value.Trim();
            if (damage is null) parsed.Damage = Number(match.Groups[2].Value);
        }
        if (art.TryGetProperty("text"u8, out var text)) parsed.Text = text.GetString();
        if (art.TryGetProperty("cost_symbols"u8, out var symbols) && symbols.ValueKind == JsonValueKind.Array)
            foreach (var symbol in symbols.EnumerateArray()) ReadSymbol(symbol.GetString() ?? "", parsed);
        return parsed;
    }

    static void ReadSymbol(string symbol, ParsedArt art)
    {
        // "赤+50" sets a red bonus of 50 and adds nothing to the cost. A symbol that fails any of
        // the three tests is a cost, so "Red" adds a red one and "X+50" a colorless one. With two
        // bonus symbols the later one stays.
        if (symbol.Contains('+') && CriticalSymbol().Match(symbol) is { Success: true } match && KanjiColors.TryGetValue(match.Groups[1].Value, out var color))
        {
            art.CriticalColor = color;
            art.CriticalBonus = Number(match.Groups[2].Value);
        }
        else art.Cost.Add(ToColor(symbol));
    }

    /// <summary>A number too large to be one costs this art its figure, not the game its arts.</summary>
    static int Number(string digits) => int.TryParse(digits, NumberStyles.None, CultureInfo.InvariantCulture, out var value) ? value : 0;
}
