using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Platform;

public class ControlTests : Fresh
{
    [Fact]
    public void A_button_shows_its_state_and_groups_switch_it_off()
    {
        var panel = Area(Screen, "Panel", 0, 0, 500, 500);
        var group = panel.Add<Group>();
        var button = Area(panel, "Button", 100, 100, 200, 50).Add<Button>();
        button.Colors = new() { Highlighted = Red, Pressed = Green, Selected = Blue, Disabled = Color.Black, FadeSeconds = 0.1f };
        var picture = button.Get<Picture>()!;
        var clicks = 0;
        button.Click = () => clicks++;

        Input.Move(new(150, 120));
        Settle();
        Assert.Equal(Red, picture.Tint);
        Input.Press(new(150, 120));
        Settle();
        Assert.Equal(Green, picture.Tint);
        Input.Release(new(150, 120));
        Settle();
        Assert.Equal((Blue, 1), (picture.Tint, clicks));
        group.Interactable = false;
        Settle();
        Input.Click(button.Node);
        Settle();
        Assert.Equal((Color.Black, 1), (picture.Tint, clicks));
        group.Interactable = true;
        Input.Click(panel);
        Input.Leave();
        Settle();
        Assert.Equal((Color.White, null), (picture.Tint, Selection.Current));
    }

    [Fact]
    public void A_slider_is_pulled_in_whole_numbers()
    {
        var track = Area(Screen, "Slider", 100, 0, 400, 20);
        var slider = track.Add<Slider>();
        slider.Max = 4;
        slider.WholeNumbers = true;
        slider.Handle = new Node("Handle", track) { Size = new(20, 20) };
        var values = new List<float>();
        slider.Changed = values.Add;
        slider.SetQuietly(3);
        Assert.Equal(300, slider.Handle.LocalPosition.X - track.Rect.X, 0.01f);

        Input.Press(new(200, 10));
        Input.Move(new(290, 10));
        Input.Move(new(320, 10));
        Input.Release(new(900, 10));
        App.Step();
        Assert.Equal([1, 2, 4], values);
    }

    [Fact]
    public void A_toggle_changes_with_a_click_and_tells_only_real_changes()
    {
        var toggle = Area(Screen, "Toggle", 0, 0, 40, 40).Add<Toggle>();
        toggle.Mark = new Node("Mark", toggle.Node);
        var told = new List<bool>();
        toggle.Changed = told.Add;
        toggle.SetQuietly(true);
        toggle.IsOn = true;
        Assert.True(toggle.Mark.Active);
        Input.Click(toggle.Node);
        App.Step();
        Assert.Equal([false], told);
        Assert.False(toggle.Mark.Active);
    }

    [Fact]
    public void A_scroll_view_shows_the_top_at_one_and_the_bottom_at_zero()
    {
        var view = Area(Screen, "View", 0, 0, 200, 300);
        view.Add<Clip>();
        var scroll = view.Add<ScrollView>();
        var content = scroll.Content = new Node("Content", view) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top, Size = new(0, 1300), Position = Vector2.Zero };
        var bar = scroll.VerticalBar = Area(view, "Bar", 180, 0, 20, 300).Add<ScrollBar>();
        bar.Handle = new Node("Handle", bar.Node);
        App.Step();
        Assert.Equal((1f, 0f), (scroll.VerticalPosition, content.Position.Y));

        scroll.Sensitivity = 55;
        Input.Move(new(50, 50));
        Input.Scroll(new(0, -2));
        App.Step();
        Assert.Equal(110, content.Position.Y, 0.01f);
        Assert.Equal(0.89f, scroll.VerticalPosition, 0.001f);

        Input.Press(new(50, 50));
        Input.Move(new(50, 150));
        App.Step();
        Assert.Equal(210, content.Position.Y, 0.01f);
        Input.Scroll(new(0, -100));
        App.Step();
        Assert.Equal((0f, 1000f), (scroll.VerticalPosition, content.Position.Y));

        // Content that shrinks never leaves a gap, and what fits needs no bar.
        content.Height = 400;
        App.Step();
        Assert.Equal(100, content.Position.Y, 0.01f);
        Assert.True(bar.Node.Active);
        content.Height = 200;
        App.Step();
        Assert.Equal((1f, 0f, false), (scroll.VerticalPosition, content.Position.Y, bar.Node.Active));
    }

    static readonly Color Red = new(1, 0, 0), Green = new(0, 1, 0), Blue = new(0, 0, 1);

    static void Settle()
    {
        for (var i = 0; i < 10; i++)
            App.Step();
    }
}
