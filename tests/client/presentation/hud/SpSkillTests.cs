using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client.View;
using VeskaTCG.View;
using Entry = VeskaTCG.View.SpOshiMarkers.Entry;

namespace VeskaTcg.Tests.Client.Presentation;

public sealed class SpSkillTests
{
    const string A = SpOshiMarkers.Root + "a", B = SpOshiMarkers.Root + "b", Generic = SpOshiMarkers.GenericResource;

    static readonly Dictionary<string, Entry[]> Catalogues = new()
    {
        ["one"] = [General(A)],
        ["two that agree"] = [General(A), General(A)],
        ["two that disagree"] = [General(A), General(B)],
        ["general, then for this card"] = [General(A), For(7, B)],
        ["for this card, then general"] = [For(7, B), General(A)],
        ["for another card"] = [For(8, B)],
        ["without a source"] = [General(A) with { Source = "" }],
        ["outside the folder"] = [General("UI/other")],
        ["out of the folder"] = [General(SpOshiMarkers.Root + "../x")],
        ["an empty Japanese path"] = [General(A) with { ResourceJa = "" }],
    };

    [Theory]
    [InlineData("one", A)]
    [InlineData("two that agree", A)]
    [InlineData("two that disagree", Generic)]
    [InlineData("general, then for this card", B)]
    [InlineData("for this card, then general", B)]
    [InlineData("for another card", Generic)]
    [InlineData("without a source", Generic)]
    [InlineData("outside the folder", Generic)]
    [InlineData("out of the folder", Generic)]
    [InlineData("an empty Japanese path", Generic)]
    public void An_oshi_gets_the_marker_that_fits_best(string catalogue, string path) =>
        Assert.Equal(path, SpOshiMarkers.ResourceFor(" ANA ", 7, japanese: true, Catalogues[catalogue]));

    [Fact]
    public void Only_a_change_that_was_seen_is_news()
    {
        var (uses, ana, eva) = (new SpUseTracker(), new Player(), new Player());
        Assert.Equal([false, false, true, false], new[] { (ana, true), (eva, false), (eva, true), (eva, true) }.Select(seen => uses.Observe(seen.Item1, true, seen.Item2)));
    }

    [Fact]
    public void Two_skills_are_announced_one_after_the_other()
    {
        var table = new PanelTable();
        var banner = SpSkillBannerView.Create(table.Layer.Get<Canvas>())!;
        var box = banner.Node.Child("Announcement")!;
        foreach (var number in new[] { "qSD01-001", "qBP01-001" }) banner.Announce(PanelTable.Card(number).Definition);
        var (seen, turns) = (0.0, 0);
        for (var i = 0; i < 500; i++)
        {
            var x = box.Position.X;
            App.Step(0.01);
            if (box.Active) seen += 0.01;
            if (box.Position.X > x + 500) turns++;
            Assert.InRange(box.Scale.X, 0.99f, 1);
        }
        Assert.InRange(seen, 3.95, 4.15);
        Assert.Equal(1, turns);
        Assert.False(box.Active);
    }

    static Entry General(string path) => new("Ana", path, null, null, "test", null);

    static Entry For(int card, string path) => General(path) with { CardIds = [card] };
}
