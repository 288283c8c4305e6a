using System.Text.RegularExpressions;

namespace VeskaTcg.Tools.JoinCards;

/// <summary>The phrases of the cards, and the way to read a sentence with them.</summary>
sealed class Phrasebook
{
    /// <summary>A piece of a sentence that was understood: a phrase with what fills its slots, or a word that stands for itself.</summary>
    sealed record Reading(string Text, Phrase? Phrase, Reading[] Parts);

    static readonly Dictionary<string, Regex> PlainWords = new()
    {
        ["n"] = new(@"^\d+$"),
        ["name"] = new("^〈[^〈〉]+〉$"),
        ["quote"] = new("^\"[^\"]+\"$"),
    };

    readonly Dictionary<string, List<Phrase>> phrases = [];
    readonly Dictionary<(string Kind, int Form, string Text), Reading?> read = [];
    readonly HashSet<string> tags;
    readonly Func<string, int, string> nameIn;

    /// <param name="table">The file with the phrases: "[kind]" lines, and below them a phrase in each language, separated by tabs.</param>
    /// <param name="tags">Every tag that is printed on a card.</param>
    /// <param name="nameIn">A card's name in another language.</param>
    public Phrasebook(string table, HashSet<string> tags, Func<string, int, string> nameIn)
    {
        (this.tags, this.nameIn) = (tags, nameIn);
        var kind = "";
        foreach (var (line, number) in File.ReadLines(table).Select((line, index) => (line, index + 1)))
        {
            if (line.Length == 0 || line[0] == '#') continue;
            if (line[0] == '[')
            {
                kind = line.Trim('[', ']');
                phrases.TryAdd(kind, []);
                continue;
            }
            if (line.Split('\t') is not [var english, .. { Length: 2 } translations])
                throw new FormatException($"{table}({number}): error CARDS: a phrase has its English, Spanish and Japanese words, separated by tabs");
            phrases[kind].AddRange(Phrase.Read(kind, english, translations));
        }
    }

    /// <summary>The words of a phrase of this kind in another language, or null when the table has none for them.</summary>
    public string? Translate(string kind, string english, int language) =>
        Read(kind, 1, english) is { } reading ? Say(reading, language, 1) : null;

    string Say(Reading reading, int language, int form)
    {
        if (reading.Phrase is not { } phrase)
            return reading.Text[0] switch
            {
                '〈' => $"〈{nameIn(reading.Text[1..^1], language)}〉",
                '"' when language == CardTranslator.Japanese => $"「{nameIn(reading.Text[1..^1], language)}」",
                _ => reading.Text,
            };
        return phrase.Say(language, form, (name, wanted) =>
            Say(reading.Parts[Array.FindIndex(phrase.Slots, slot => slot.Name == name)], language, wanted));
    }

    Reading? Read(string kind, int form, string text)
    {
        if (PlainWords.TryGetValue(kind, out var word)) return word.IsMatch(text) ? new(text, null, []) : null;
        if (kind == "tag") return tags.Contains(text) ? new(text, null, []) : null;
        if (read.TryGetValue((kind, form, text), out var known)) return known;
        Reading? found = null;
        foreach (var phrase in phrases[kind])
        {
            if (phrase.Form != 0 && phrase.Form != form || !text.StartsWith(phrase.Words[0], StringComparison.Ordinal)) continue;
            var parts = new Reading[phrase.Slots.Length];
            if (!Fill(phrase, form, text, 0, phrase.Words[0].Length, parts)) continue;
            found = new(text, phrase, parts);
            break;
        }
        return read[(kind, form, text)] = found;
    }

    /// <summary>Reads the slots from this one on, trying every place where the words behind a slot stand.</summary>
    bool Fill(Phrase phrase, int form, string text, int index, int start, Reading[] parts)
    {
        if (index == phrase.Slots.Length) return start == text.Length;
        var slot = phrase.Slots[index];
        var behind = phrase.Words[index + 1];
        var last = index == phrase.Slots.Length - 1;
        if (last && !text.EndsWith(behind, StringComparison.Ordinal)) return false;
        for (var end = last ? text.Length - behind.Length : Next(start); end > start; end = last ? -1 : Next(end))
        {
            if (Read(slot.Kind, slot.Form == 0 ? form : slot.Form, text[start..end]) is not { } part) continue;
            parts[index] = part;
            if (Fill(phrase, form, text, index + 1, end + behind.Length, parts)) return true;
        }
        return false;

        int Next(int from) => from + 1 < text.Length ? text.IndexOf(behind, from + 1, StringComparison.Ordinal) : -1;
    }
}
