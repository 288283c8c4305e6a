using System.Text.RegularExpressions;

namespace VeskaTcg.Tools.JoinCards;

/// <summary>One row of the phrase table: English words around slots for other phrases, and how the other languages say it.</summary>
sealed partial class Phrase
{
    /// <summary>A place for another phrase: its kind, the name by which translations call it, and the form it must have in English.</summary>
    public readonly record struct Slot(string Kind, string Name, int Form);

    readonly string[] translations;

    Phrase(string kind, int form, string english, string[] translations)
    {
        (Kind, Form, this.translations) = (kind, form, translations);
        Words = Regex.Split(english, "{[^}]*}");
        Slots = SlotPattern().Matches(english).Select(slot => new Slot(
            slot.Groups["kind"].Value,
            slot.Groups["kind"].Value + slot.Groups["number"].Value,
            slot.Groups["plural"].Length > 0 ? 2 : slot.Groups["kind"].Value == kind ? form : 1)).ToArray();
    }

    public string Kind { get; }

    /// <summary>1 for the singular only, 2 for the plural only, 0 for both.</summary>
    public int Form { get; }

    /// <summary>What stands before, between and after the slots.</summary>
    public string[] Words { get; }
    public Slot[] Slots { get; }

    /// <summary>One phrase, or two where "(card|cards)" gives the singular and the plural.</summary>
    public static IEnumerable<Phrase> Read(string kind, string english, string[] translations) =>
        Alternatives().IsMatch(english)
            ? [new(kind, 1, InForm(english, 1), translations), new(kind, 2, InForm(english, 2), translations)]
            : [new(kind, 0, english, translations)];

    /// <summary>The phrase in another language, with its slots filled by what <paramref name="fill"/> answers for a name and a form.</summary>
    public string Say(int language, int form, Func<string, int, string> fill) =>
        SlotPattern().Replace(InForm(translations[language], form), slot =>
        {
            var name = slot.Groups["kind"].Value + slot.Groups["number"].Value;
            return fill(name, slot.Groups["plural"].Length > 0 ? 2 : slot.Groups["kind"].Value == Kind ? form : 1);
        });

    static string InForm(string text, int form) => Alternatives().Replace(text, both => both.Groups[form].Value);

    [GeneratedRegex(@"\{(?<kind>[a-z]+)(?<number>\d*)(?<plural>\+?)\}")]
    private static partial Regex SlotPattern();

    [GeneratedRegex(@"\(([^|()]*)\|([^|()]*)\)")]
    private static partial Regex Alternatives();
}
