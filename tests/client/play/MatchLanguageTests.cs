using System.Text.RegularExpressions;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Play;

/// <summary>Whole matches, read from the first card to the result by somebody who knows Japanese only.</summary>
public sealed partial class MatchLanguageTests
{
    const int Matches = 8;

    readonly SortedSet<string> faults = new(StringComparer.Ordinal);
    readonly List<string> titles;

    public MatchLanguageTests()
    {
        GameFiles.BeginWithAllCards();
        Loc.Use(Lang.Ja, remember: true);
        titles = LatinTitles();
    }

    [Fact]
    public void A_Japanese_match_says_nothing_in_another_language()
    {
        var decks = DeckRecipes.BuildAll();
        for (var seed = 0; seed < Matches; seed++)
        {
            var match = new WholeMatch(seed, decks[seed * 3 % decks.Count], decks[(seed * 3 + 1) % decks.Count]);
            match.PlayUntil(() =>
            {
                Read(match.Scene.Node);
                return match.Scene.Result.IsShowing;
            });
            Read(MatchHistory.All[0].Log);
        }
        Assert.Empty(faults);
    }

    [Fact]
    public void A_Japanese_replay_says_nothing_in_another_language()
    {
        new WholeMatch(2, "qSD09", "qSD10") { Recorded = true }.Play();
        var screen = new Node("Screen");
        screen.Add<Canvas>();
        MatchReplayView.Open(screen, MatchReplayRecorder.Read(MatchHistory.All[0].ReplayFile));
        var position = screen.Find("Position")!.Get<Slider>()!;
        for (var moment = 0; moment <= position.Max; moment++)
        {
            position.Changed!(moment);
            Read(screen);
        }
        Assert.True(position.Max > 50);
        Assert.Empty(faults);
    }

    void Read(Node screen) => Read(screen.GetAllInChildren<Label>().Where(label => label.Node.IsActive).Select(label => label.Text));

    void Read(IEnumerable<string> texts) =>
        faults.UnionWith(texts.SelectMany(text => text.Split('\n')).Where(text => Words().IsMatch(text) && Words().IsMatch(Without(titles, Known().Replace(text, "")))));

    /// <summary>Names that are written in Latin letters in Japanese, too; the longest first.</summary>
    static List<string> LatinTitles() =>
        CardCatalog.All.SelectMany(card => card.Skills.Select(skill => skill.Name).Concat(card.Arts.Select(art => (string?)art.Name)).Append(card.Name))
            .Select(CardText.Title).OfType<string>().Where(title => Words().IsMatch(title)).Distinct().OrderByDescending(title => title.Length).ToList();

    static string Without(List<string> titles, string text) =>
        Words().IsMatch(text) ? titles.Aggregate(text, static (rest, title) => rest.Replace(title, "", StringComparison.Ordinal)) : text;

    [GeneratedRegex("[A-Za-z]{2}")]
    private static partial Regex Words();

    /// <summary>What devices wrote for each other, markup, tags, card numbers, and what is printed in Latin letters on every card and in the rules.</summary>
    [GeneratedRegex(@"^<size=12>.*|<[^>]*>|#(ID Gen \d|Gen \d|YEDRIMAR LABO|Buzz Merch|\w+'s \w+|\w+)|\bq[A-Z]+\d*-\d+|HP|PC|LIMITED|Debut|1st|2nd|Spot|Buzz|(Reset|Draw|Cheer|Main|Performance|End) Phase")]
    private static partial Regex Known();
}
