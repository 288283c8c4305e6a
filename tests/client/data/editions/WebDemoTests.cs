using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Menu;

public sealed class WebDemoTests
{
    [Fact]
    public void The_demo_shows_only_what_it_has()
    {
        WebDemo.Force = true;
        Scenes.Add(MenuSceneNames.Multiplayer, static () => { });
        MenuScenes.AddAll();
        Scenes.Load(MenuSceneNames.Main);
        App.Step();
        WebDemo.Boot();
        App.Step();
        var panel = Scenes.FindAll<OptionsPanelView>(includeInactive: true)[0].Node;
        var rows = panel.Children.Where(static part => part.Active && part.Name.StartsWith("Options_", StringComparison.Ordinal)).Select(static part => part.Name.Split('_')[1]).Distinct();
        Assert.Equal(["Volume", "Quality", "LanguageRow", "Close"], rows);
        Assert.False(Scenes.Find("BtnQuit")!.Active);

        var height = panel.Height;
        WebDemo.Trim();
        Assert.Equal(height, panel.Height);
        Scenes.Find("Btn_Multiplayer_Web")!.Get<Button>()!.Click!();
        Assert.Equal(Loc.T("web.multiplayer_full_only"), Scenes.Find<MainMenuController>()!.NoticeText!.Text);
    }

    [Theory]
    [InlineData("https://a.example/game", true)]
    [InlineData("", false)]
    public void The_way_to_the_full_game_is_there_when_there_is_one(string address, bool offered)
    {
        (WebDemo.Force, WebDemo.FullGameUrl) = (true, address);
        try
        {
            MenuScenes.AddAll();
            Scenes.Load(MenuSceneNames.Main);
            App.Step();
            WebDemo.Boot();
            Assert.Equal(offered, Scenes.Find("Btn_MetaDecks_Web") is { Active: true });
            Assert.Equal(!offered, Scenes.Find("Btn_MetaDecks") is { Active: false });
        }
        finally
        {
            WebDemo.FullGameUrl = "";
        }
    }

    [Fact]
    public void The_full_game_stays_whole()
    {
        MenuScenes.AddAll();
        Scenes.Load(MenuSceneNames.Main);
        App.Step();
        WebDemo.Boot();
        Assert.True(Scenes.Find("BtnQuit")!.Active);
        Assert.Null(Scenes.Find("Btn_Multiplayer_Web"));
    }

    [Theory]
    [InlineData(false, "one two")]
    [InlineData(true, "one\ntwo")]
    public void What_is_pasted_in_the_page_lands_in_the_field_that_is_being_typed_in(bool multiline, string typed)
    {
        var screen = new Node("Screen").Add<Canvas>().Node;
        var field = new Node("Field", screen) { Size = new(400, 100) }.AddField("builder.code_empty");
        field.Multiline = multiline;
        field.Focus();

        screen.Add<WebBrowserBridge>().OnBrowserPaste("one\r\ntwo");
        App.Step();

        Assert.Equal(typed, field.Text);
    }
}
