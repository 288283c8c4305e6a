using System.Text.Json;
using VeskaTcg.Engine.Core;
using VeskaTCG.Data;
using VeskaTCG.Qa;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Qa;

public sealed class VerdictTests
{
    readonly TesterDesk desk = new();

    static CardDefinition Buzz => CardCatalog.ByNumber("qSD01-006")!;
    static QaEffect Effect => QaEffects.AllOf(Buzz)[0];

    [Theory]
    [InlineData("qSD01-001", CardPlayKind.OshiSkill, "Replacement", "qSD01-001|Oshi Skill|Replacement")]
    [InlineData("qSD01-012", CardPlayKind.Collabed, null, "qSD01-012|Collab Effect|Drawing Together")]
    [InlineData("qSD01-012", CardPlayKind.Triggered, "DrawingTogether", null)]      // a collab effect was asked about already
    [InlineData("qSD01-018", CardPlayKind.Support, null, "qSD01-018|Support|Item")]
    [InlineData("qSD01-006", CardPlayKind.Arts, "DavEK Sympathy", "qSD01-006|Arts|DavEK Sympathy")]
    [InlineData("qBP01-021", CardPlayKind.Placed, null, null)]
    public void A_play_is_known_by_the_effect_it_uses(string card, CardPlayKind kind, string? detail, string? key) =>
        Assert.Equal(key, QaEffects.Resolve(CardCatalog.ByNumber(card), kind, detail)?.Key);

    [Theory]
    [InlineData(QaVerdict.Ok, QaVerdict.Pending, QaVerdict.Pending)]
    [InlineData(QaVerdict.Problem, QaVerdict.Pending, QaVerdict.Problem)]       // "later" is no answer to a fault
    [InlineData(QaVerdict.Doubtful, QaVerdict.Pending, QaVerdict.Doubtful)]
    [InlineData(QaVerdict.Problem, QaVerdict.Ok, QaVerdict.Ok)]
    public void The_last_word_counts(QaVerdict first, QaVerdict second, QaVerdict known)
    {
        QaFeedback.Record(Effect, first, "It does nothing", null);
        QaFeedback.Record(Effect, second, null, null);
        QaFeedback.Load();
        Assert.Equal(known, QaFeedback.StatusOf(Effect.Key));
        Assert.Equal(known == QaVerdict.Problem ? "It does nothing" : "", QaFeedback.Find(Effect.Key)!.Problem);
    }

    [Theory]
    [InlineData("Ok", QaVerdict.Doubtful, QaVerdict.Ok, "1 que empeoran")]
    [InlineData("Ok", QaVerdict.Problem, QaVerdict.Problem, "1 que no anaden")]
    [InlineData("Problem", QaVerdict.Ok, QaVerdict.Problem, "1 que empeoran")]
    public void Of_two_testers_the_worse_news_wins(string theirs, QaVerdict mine, QaVerdict known, string summary)
    {
        QaFeedback.Record(Effect, mine, null, null);
        var file = new QaFeedback.Wrapper { Entries = [new() { Key = Effect.Key, Verdict = theirs }], Reporter = "Ana" };
        var said = QaFeedback.Merge(JsonSerializer.Serialize(file));
        Assert.Contains(summary, said);
        Assert.StartsWith("Ana (version ?, sin fecha)", said);
        Assert.Equal(known, QaFeedback.StatusOf(Effect.Key));
    }

    [Fact]
    public void A_file_that_nobody_can_read_is_never_written_over()
    {
        File.WriteAllText(QaFeedback.Path, "torn");
        QaFeedback.Load();
        QaFeedback.Record(Effect, QaVerdict.Ok, null, null);
        Assert.Equal("torn", File.ReadAllText(QaFeedback.Path));
        Assert.True(QaFeedback.Settled(Effect.Key));
    }

    [Fact]
    public void The_shipped_list_speaks_for_whole_families_but_not_for_known_faults()
    {
        var (verified, judged) = (new HashSet<string>(), new Dictionary<string, QaVerdict>());
        QaFamilyLinks.Parse("a|Gift|x\tb|Gift|x\tc|Gift|x\r\n# nothing\nalone", QaFamilyLinks.Map);
        QaVerified.Parse("a|Gift|x\r\nx\tc|Gift|x\n#b\n", verified, judged);
        Assert.Equal(["a|Gift|x", "b|Gift|x"], verified.Order());
        Assert.Equal(QaVerdict.Problem, judged["c|Gift|x"]);
    }

    [Fact]
    public void What_is_broken_has_a_text_in_the_repairs_until_it_works()
    {
        File.WriteAllText(Path.Combine(QaRepairs.Folder, "notes.txt"), "My own");
        QaFeedback.Record(Effect, QaVerdict.Problem, "It deals\ntoo little", null);
        var text = Path.Combine(QaRepairs.Folder, QaRepairs.FileNameFor(QaFeedback.Find(Effect.Key)!));
        Assert.Contains("too little", File.ReadAllText(text));
        Assert.Equal(CardMark.Problem, CardStatusMarks.MarkOf(Buzz));
        Assert.Contains("✘ " + Effect.Title + ": It deals too little", CardPreviewView.ExtraLine!(Buzz));

        foreach (var effect in QaEffects.AllOf(Buzz)) QaFeedback.Record(effect, QaVerdict.Ok, null, null);
        Assert.Equal([QaRepairs.IndexName, "notes.txt"], Directory.GetFiles(QaRepairs.Folder).Select(Path.GetFileName).Order(StringComparer.Ordinal));
        Assert.Equal(CardMark.Ok, CardStatusMarks.MarkOf(Buzz));
        TesterAccess.Set(false);
        Assert.Equal(CardMark.None, CardStatusMarks.MarkOf(Buzz));
    }

    [Fact]
    public void Every_oshi_has_a_whole_deck_of_what_is_still_to_test()
    {
        var presets = QaOshiDecks.Pending().ToList();
        Assert.All(presets.Take(12), preset => Assert.Equal((50, 20), (preset.Fixed!()!.Cards.Count, preset.Fixed()!.CheerCards.Count)));
        var first = presets[0].Fixed!()!.Cards[0];
        foreach (var effect in QaEffects.AllOf(CardCatalog.ByNumber(first))) QaFeedback.Record(effect, QaVerdict.Ok, null, null);
        Assert.True(presets[0].Fixed!()!.CopiesOf(first) <= 1);
    }
}
