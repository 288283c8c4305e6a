using System.Runtime.CompilerServices;
using System.Text;
using System.Text.RegularExpressions;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client;

/// <summary>What the texts that come with the game must keep to, so that nobody meets a key, a hole or a foreign question.</summary>
public sealed partial class LanguageFilesTests
{
    static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "content", "Lang");

    [Theory]
    [InlineData("en")]
    [InlineData("ja")]
    public void Every_language_says_the_same_texts_in_the_same_order(string code)
    {
        var (spanish, other) = (Texts("es"), Texts(code));

        Assert.Equal(spanish.Select(text => text.Key), other.Select(text => text.Key));
        Assert.Empty(spanish.Zip(other).Where(pair => !Same(Holes(pair.First.Text), Holes(pair.Second.Text))).Select(pair => pair.First.Key));
    }

    [Fact]
    public void Every_text_has_a_key_of_its_own_and_says_something()
    {
        var texts = Texts("es").Concat(Texts("en")).Concat(Texts("ja")).ToList();

        Assert.Empty(texts.CountBy(text => text.Key).Where(count => count.Value != 3).Select(count => count.Key));
        Assert.Empty(texts.Where(text => text.Text.Length == 0).Select(text => text.Key));
    }

    [Fact]
    public void Every_question_has_both_translations_with_the_same_holes()
    {
        var rows = Lines("choices").Select(line => line.Split('\t')).ToList();

        Assert.Empty(rows.Where(row => row.Length is not (3 or 4) || row.Any(string.IsNullOrWhiteSpace)).Select(row => row[0]));
        Assert.Empty(rows.Where(row => row.Skip(1).Any(text => !Same(Holes(text), Holes(row[0])))).Select(row => row[0]));
        Assert.Empty(rows.CountBy(row => row[0]).Where(count => count.Value > 1).Select(count => count.Key));
    }

    [Fact]
    public void What_English_asks_is_no_order_in_Spanish()
    {
        var rows = Lines("choices").Select(line => line.Split('\t'));

        Assert.Empty(rows.Where(row => row[1].Contains('?') && !(row.ElementAtOrDefault(3) ?? row[0]).Contains('?')).Select(row => row[0]));
    }

    [Fact]
    public void No_sign_of_a_text_or_a_card_shows_as_an_empty_box()
    {
        // JSON writes emoji as escapes.
        var signs = Directory.GetFiles(Folder).Concat(Directory.GetFiles(Path.GetDirectoryName(Folder)!, "card*.json"))
            .SelectMany(file => Regex.Unescape(File.ReadAllText(file)).EnumerateRunes()).Distinct();

        Assert.DoesNotContain(signs, sign => !Rune.IsControl(sign) && !Fonts.Ship(sign.Value));
    }

    [Fact]
    public void The_interface_asks_only_for_texts_that_exist()
    {
        var known = Texts("es").Select(text => text.Key).ToHashSet();

        Assert.Empty(Source("client").SelectMany(code => AskedKey().Matches(code)).Select(match => match.Groups[1].Value).Where(key => !known.Contains(key)).Distinct());
    }

    [Fact]
    public void Every_question_of_the_rules_and_cards_is_translated()
    {
        GameFiles.Begin(new());

        Assert.DoesNotContain(Questions(), question => !ChoiceText.Knows(question));
    }

    [Fact]
    public void Every_reason_why_a_replay_is_refused_is_translated()
    {
        GameFiles.Begin(new());
        var reasons = Source("engine").Concat(Source("client")).Where(code => code.Contains("partial class MatchReplay"))
            .SelectMany(code => Refusal().Matches(code)).Select(match => Interpolation().Replace(match.Groups[1].Value, "7")).Distinct().ToList();

        Assert.True(reasons.Count > 15);
        Assert.DoesNotContain(reasons, reason => !ChoiceText.Knows(reason));
    }

    [Fact]
    public void Every_place_and_every_kind_of_card_has_a_name()
    {
        var known = Texts("es").Select(text => text.Key).ToHashSet();
        string[] recorded = ["field", "archive", "power", "life", "cheer", "deck", "hand", "oshi", "center", "collab", "back"];

        Assert.Empty(Enum.GetValues<ZoneId>().Select(PlaceNames.KeyOf).Concat(recorded.Select(zone => "place." + zone)).Except(known));
        Assert.Empty(Enum.GetNames<CardType>().Concat(Enum.GetNames<SupportSubtype>()).Except(["None"]).Select(kind => "kind." + kind.ToLowerInvariant()).Except(known));
    }

    [Fact]
    public void No_question_is_shown_half_English_or_without_its_accents()
    {
        GameFiles.Begin(new());
        var offers = Source("engine").SelectMany(code => Offer().Matches(code)).Select(match => $"Puedes: {match.Groups[1].Value}. ¿Usarlo?").ToList();

        Assert.True(offers.Count > 50);
        Assert.All(Questions().Concat(offers), question =>
        {
            Assert.DoesNotMatch(PoorSpanish(), ChoiceText.Show(question, Lang.Es));
            Assert.DoesNotMatch(@"\b(?:your|this|the)\b", ChoiceText.Show(question, Lang.Ja));
        });
    }

    [Fact]
    public void Spanish_questions_call_things_as_the_cards_do()
    {
        GameFiles.Begin(new());

        Assert.All(Questions(), question => Assert.DoesNotMatch(OtherWords(), ChoiceText.Show(question, Lang.Es)));
    }

    // Pieces that end or begin with a blank are put together while playing.
    static IEnumerable<string> Questions() =>
        Source("engine").SelectMany(code => Question().Matches(code)).Select(match => Interpolation().Replace(match.Groups[1].Value, "7"))
            .Where(question => question == question.Trim()).Distinct();

    static List<(string Key, string Text)> Texts(string code) =>
        [.. Lines(code).Select(line => line.Split('=', 2)).Select(parts => (parts[0].Trim(), parts[1].Trim()))];

    static IEnumerable<string> Lines(string name) =>
        File.ReadLines(Path.Combine(Folder, name + ".txt")).Where(line => line.Length > 0 && !line.StartsWith('#'));

    static HashSet<string> Holes(string text) => [.. Hole().Matches(text).Select(match => match.Value)];

    static bool Same(HashSet<string> one, HashSet<string> other) => one.SetEquals(other);

    static IEnumerable<string> Source(string project, [CallerFilePath] string here = "") =>
        Directory.EnumerateFiles(Path.Combine(Path.GetDirectoryName(here)!, "../../../..", project), "*.cs", SearchOption.AllDirectories)
            .Where(file => !file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}"))
            .Select(File.ReadAllText);

    [GeneratedRegex(@"\{\d+\}")]
    private static partial Regex Hole();

    [GeneratedRegex("""(?:Loc\.T|SetKey)\("([^"]+)"[,)]""")]
    private static partial Regex AskedKey();

    /// <summary>Also one that somebody has written in English by mistake: it would reach every player like that.</summary>
    [GeneratedRegex("""
        "((?:¿|Archiva|Coloca|Descarta|Devuelve|Elige|Marca|Mueve|Ordena|Puedes|Recupera|Revela|Salió|Traslada|(?:Archive|Attach|Choose|Discard|Do you|Move|Pick|Place|Put|Return|Reveal|Select|Send|Swap|Take|Use|Which|You may) [a-z0-9])[^"]*)"
        """)]
    private static partial Regex Question();

    /// <summary>A sentence, or one that ends in the number of a moment.</summary>
    [GeneratedRegex("""
        "([A-Z][^"]* [^"]*(?:[.]|: \{\w+\}))"
        """)]
    private static partial Regex Refusal();

    /// <summary>What a card offers in the words of its English text.</summary>
    [GeneratedRegex("""
        "((?:archive|draw|place|reattach|restore|return|reveal|send|swap) [^"{]*)"(?=[,)])(?<=(?:May|Pays\w+)\([^;]*)
        """)]
    private static partial Regex Offer();

    [GeneratedRegex(@"\b(?:your|this|the|cards?|Blue|Member|dano|anadir\w*|[Cc]uant[oa]s|Salio|florecio|envias?|Elige (?:a |con )?(?:que|quien))\b")]
    private static partial Regex PoorSpanish();

    /// <summary>Words for a veskamem, a Cheer, the Archive, the Stage, a Support, a Mascot, a Bloom and for what is attached.</summary>
    [GeneratedRegex(@"\b(?:[Mm]iembros?|cheers?|Cheers|archiv[eo]|escenario|stage|soportes?|Mascotas?|florec\w+|adjuntar)\b")]
    private static partial Regex OtherWords();

    [GeneratedRegex(@"\{[^}]*\}")]
    private static partial Regex Interpolation();
}
