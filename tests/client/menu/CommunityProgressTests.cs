using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Menu;

namespace VeskaTcg.Tests.Client.Menu;

/// <summary>The bar on the way to the beta takes only what agrees with itself.</summary>
public class CommunityProgressTests
{
    const string Today = "2026-03-01T10:00:00Z";

    [Theory]
    [InlineData(1, 1, 3, 33.3f, Today, true)]
    [InlineData(1, 1, 3, 33.33f, Today, false)]
    [InlineData(1, 9_999, 10_000, 99.9f, Today, true)]
    [InlineData(1, 9_999, 10_000, 100, Today, false)]
    [InlineData(1, 5, 5, 100, Today, true)]
    [InlineData(2, 1, 2, 50, Today, false)]
    [InlineData(1, 0, 0, 0, Today, false)]
    [InlineData(1, -1, 2, 0, Today, false)]
    [InlineData(1, 3, 2, 100, Today, false)]
    [InlineData(1, 1, 2, float.NaN, Today, false)]
    [InlineData(1, 1, 2, 50, null, false)]
    public void A_record_has_to_add_up(int schema, int confirmed, int total, float percent, string? updated, bool valid) =>
        Assert.Equal(valid, CommunityProgressView.Valid(new() { schema = schema, confirmed = confirmed, total = total, percent = percent, updatedAt = updated }));

    [Fact]
    public void The_last_good_record_stays_and_speaks_the_players_language()
    {
        GameFiles.Begin(new());
        var scene = MenuScene.Create("Menu");
        var home = scene.AddScreen(MenuScreenId.Home);
        new Node("Btn_MetaDecks", home).Place(Anchor.Center, new(0, 100), new(400, 60));
        CommunityProgressView.Install(scene.Stack, null);
        App.Step();
        var panel = Scenes.Find("CommunityProgress")!;
        Assert.True(panel.Active);
        Assert.EndsWith("% · Último dato guardado", panel.Child("ProgressCaption")!.Get<Label>()!.Text);

        var view = Scenes.Find<CommunityProgressView>()!;
        Assert.True(view.TrySet($$"""{"schema":1,"confirmed":1,"total":8,"percent":12.5,"updatedAt":"{{Today}}"}"""));
        Assert.False(view.TrySet("<html>"));
        Loc.Use(Lang.En, remember: false);
        App.Step(1);
        Assert.Equal("12.5% · Last saved progress", panel.Child("ProgressCaption")!.Get<Label>()!.Text);
        Assert.Equal("Road to beta", panel.Child("Goal")!.Get<Label>()!.Text);
        Assert.Equal(0.125f, panel.Find("Fill")!.AnchorMax.X, 3);
        // It hangs below the button.
        Assert.Equal(Scenes.Find("Btn_MetaDecks")!.ScreenRect().Y - 12, panel.ScreenRect().Max.Y, 0.5);
    }
}
