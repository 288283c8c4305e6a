using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Settings;

namespace VeskaTcg.Tests.Client.Menu;

public sealed class PhoneLayoutTests
{
    readonly Node canvas;

    public PhoneLayoutTests()
    {
        MobileUi.Force = true;
        GameFiles.Begin(new());
        canvas = new("Screen");
        canvas.Add<Canvas>();
    }

    [Theory]
    [InlineData(20, 24)]
    [InlineData(22, 26)]
    [InlineData(25, 30)]
    public void Texts_grow_once_and_again_when_they_are_set_back(float size, float grown)
    {
        var text = new Node("Text", canvas).Add<Label>(label => label.FontSize = size);
        MobileUi.Scan();
        MobileUi.Scan();
        Assert.Equal(grown, text.FontSize);
        text.FontSize = size;
        MobileUi.Scan();
        Assert.Equal(grown, text.FontSize);
    }

    [Fact]
    public void Only_the_limit_that_was_changed_grows_again()
    {
        var text = new Node("Text", canvas).Add<Label>(label => (label.FontSize, label.BestFit, label.MinSize, label.MaxSize) = (20, true, 10, 40));
        MobileUi.GrowText(text);
        Assert.Equal((12f, 48f), (text.MinSize, text.MaxSize));
        text.MaxSize = 40;
        MobileUi.GrowText(text);
        Assert.Equal((12f, 48f), (text.MinSize, text.MaxSize));
    }

    // A button of 100 by 45 in the middle, and another so far to its right.
    [Theory]
    [InlineData(400, 120, 54)]
    [InlineData(57, 110, 49.5f)]
    [InlineData(52, 100, 45)]
    public void Buttons_grow_as_far_as_their_neighbours_let_them(float distance, float width, float height)
    {
        var button = Button("Play", new(100, 45));
        Button("Neighbour", new(20, 45)).Position = new(distance + 10, 0);
        MobileUi.GrowButton(button.Get<Button>(), Scenes.FindAll<Button>());
        Assert.Equal((width, height), (button.Width, button.Height));
    }

    [Fact]
    public void Buttons_that_appear_together_mind_each_other_before()
    {
        var panel = new Node("Panel", canvas) { Active = false };
        var (left, right) = (Button("Keep", new(100, 80)), Button("Redraw", new(100, 80)));
        right.Position = new(105, 0);
        foreach (var button in new[] { left, right }) button.SetParent(panel);
        MobileUi.Scan();
        Assert.Equal((100f, 100f), (left.Width, right.Width));
    }

    [Fact]
    public void Some_buttons_keep_their_size()
    {
        var high = Button("High", new(100, 121));
        var badge = new Node("PlayerProfile", canvas);
        var onBadge = new Node("Mask", badge) { Size = new(50, 50) };
        onBadge.Add<Button>();
        var own = Button("Own", new(100, 40));
        own.Add<MobileUiElement>().ButtonApplied = true;
        MobileUi.Scan();
        Assert.Equal((121f, 50f, 40f), (high.Height, onBadge.Height, own.Height));
    }

    [Fact]
    public void Slivers_are_no_overlap()
    {
        var here = new Rect(0, 0, 100, 100);
        Assert.False(MobileUi.Overlap(here, new(0, 98, 100, 100)));
        Assert.True(MobileUi.Overlap(here, new(0, 97, 100, 100)));
    }

    Node Button(string name, Vector2 size)
    {
        var node = new Node(name, canvas) { Size = size };
        node.Add<Button>();
        return node;
    }
}
