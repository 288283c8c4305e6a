using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.Settings;

namespace VeskaTcg.Tests.Client.Menu;

public class OptionsPanelTests
{
    readonly OptionsPanelView panel;

    public OptionsPanelTests()
    {
        GameFiles.Begin(new());
        var root = new Node("Options");
        root.Add<Canvas>();
        panel = OptionsPanelView.Create(root, "Options");
        App.Step();
    }

    [Fact]
    public void Every_change_is_kept_and_takes_effect_at_once()
    {
        panel.Volume!.Value = 0.4f;
        panel.Quality!.Previous();
        panel.Fps!.Next();
        Input.Click(panel.VSync!.Node);
        App.Step();

        Assert.Equal(("40%", 0.4f), (panel.VolumeValue!.Text, App.Sound.Volume));
        Assert.Equal((2, 120, true), (GameOptions.ImageQuality, GameOptions.FpsCap, GameOptions.VSync));
    }

    [Fact]
    public void Without_borders_the_window_follows_the_desktop()
    {
        panel.Window!.Next();
        Assert.Equal(WindowMode.Borderless, GameOptions.Mode);
        Assert.False(panel.Resolution!.NextButton!.Interactable || panel.Resolution.PreviousButton!.Interactable);
        panel.Window.Previous();
        Assert.Equal(WindowMode.Windowed, GameOptions.Mode);
    }

    [Fact]
    public void Another_language_changes_the_words_and_not_the_choice()
    {
        Loc.Use(Lang.En, remember: false);
        Assert.Equal(("Maximum", 3), (panel.Quality!.ValueText!.Text, panel.Quality.Index));
    }

    [Fact]
    public void Who_is_signed_in_can_sign_out_here()
    {
        Assert.Null(panel.Node.Child("Btn_AccountOptions"));
        var asked = 0;
        OptionsPanelView.SessionAction = () => ++asked > 0;
        try
        {
            var root = new Node("Options");
            root.Add<Canvas>();
            var button = OptionsPanelView.Create(root, "Options").Node.Child("Btn_AccountOptions")!;
            App.Step();
            Assert.Equal(Loc.T("options.login"), Caption());
            AccountStore.Remember(new() { Id = 7, Name = "Ana", Serial = "1234", Token = "t" });
            Assert.Equal(Loc.T("account.logout"), Caption());
            Input.Click(button);
            App.Step();
            Assert.Equal(1, asked);

            string Caption() => button.Child("Label")!.Get<Label>()!.Text;
        }
        finally
        {
            OptionsPanelView.SessionAction = null;
            AccountStore.Forget(AccountStore.Current);
        }
    }

    [Theory]
    [InlineData(3, 9, 2)]
    [InlineData(3, -1, 0)]
    [InlineData(0, 4, 0)]
    public void A_choice_outside_the_list_becomes_the_nearest(int count, int asked, int index)
    {
        panel.Fps!.SetOptions(Enumerable.Range(0, count).Select(i => $"{i}"), asked);
        Assert.Equal(index, panel.Fps.Index);
        Assert.Equal(count == 0 ? "" : $"{index}", panel.Fps.ValueText!.Text);
        var steps = 0;
        panel.Fps.Changed += _ => steps++;
        if (index == count - 1) panel.Fps.Next();
        Assert.Equal(0, steps);
    }
}
