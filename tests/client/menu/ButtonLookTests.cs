using VeskaTcg.Platform;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Menu;

/// <summary>Buttons as they come out on the screen.</summary>
public sealed class ButtonLookTests
{
    readonly Node screen;

    public ButtonLookTests()
    {
        GameFiles.Begin(new());
        screen = new Node("Screen").Add<Canvas>().Node;
    }

    [Fact]
    public void The_light_surrounds_a_clear_button_and_does_not_fill_it()
    {
        ButtonSelectionFeedback.SetAvailable(Add(0, Color.Clear), true);
        Assert.Equal(Color.Black, Seen(0));
        Assert.True(Seen(104).B > 0.5f);
    }

    [Fact]
    public void Two_lights_leave_the_dark_between_them()
    {
        foreach (var x in new[] { -110, 110 }) ButtonSelectionFeedback.SetAvailable(Add(x, null), true);
        Assert.InRange(Seen(0).B, 0, 0.3f);
    }

    [Theory]
    [InlineData(60, 30)]
    [InlineData(150, 16)]
    public void The_light_is_round_about_a_pill_and_cornered_about_a_tile(float height, float radius) =>
        Assert.Equal(radius, new Node("Light", screen).Add<ButtonSelectionBorder>().CornerRadius(new(300, height)));

    [Fact]
    public void The_light_is_round_about_a_players_badge()
    {
        var badge = BoardProfileView.Build(screen, default, rival: false, null, null, null, null, null, null).Root;
        ButtonSelectionFeedback.SetAvailable(badge.Child("Mask")!.Get<Button>(), true);
        Assert.Equal(BoardProfileView.Circle / 2, badge.GetInChildren<ButtonSelectionBorder>()!.CornerRadius(new(BoardProfileView.Circle)));
    }

    [Fact]
    public void A_button_as_large_as_the_view_gets_no_light()
    {
        var veil = new Node("Veil", screen).Stretch().Add<Picture>().Node.Add<Button>();
        ButtonSelectionFeedback.Attach(veil);
        Input.Move(new(960, 540));
        App.Step();
        Assert.Null(screen.GetInChildren<ButtonSelectionBorder>());
    }

    [Fact]
    public void The_accent_is_only_on_what_can_be_used()
    {
        var button = Add(0, Style.Act);
        var usable = Seen(0);
        Assert.True(usable.B > 0.8f);
        button.Interactable = false;
        Assert.InRange(Seen(0).B, 0, 0.2f);
        button.Interactable = true;
        Assert.Equal(usable, Seen(0));
    }

    Button Add(float x, Color? color) => new Node("Button", screen).Place(Anchor.Center, new(x, 0), new(200, 60)).AddButton(out _, color: color);

    /// <summary>The colour so far to the right of the screen's middle.</summary>
    static Color Seen(int x)
    {
        using var picture = Renderer.CaptureSettled();
        return picture.Pixel(picture.Width / 2 + x, picture.Height / 2);
    }
}
