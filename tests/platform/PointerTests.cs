/*
 * Sends simulated input and checks which nodes hear of it, in which order. Input is queued and
 * takes effect in `App.Step()`, so several events can fall into one frame. Most sequences are read
 * from `calls`, which the probes added by `Watch` share, while hit tests ask `Pointer.HitsAt`
 * directly and need no step.
 */
using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Platform;

public class PointerTests : Fresh
{
    /// <summary>
    /// xUnit creates a new instance for each test case, so the list starts empty.
    /// </summary>
    readonly List<string> calls = [];

    [Fact]
    public void A_press_and_release_between_two_frames_are_one_click()
    {
        var clicks = 0;
        var button = Area(Screen, "Button", 100, 100, 200, 50).Add<Button>();
        button.Click += () => clicks++;
        Input.Click(button.Node);
        Assert.Equal(0, clicks);
        App.Step();
        // A second step without new input must not repeat the click.
        App.Step();
        Assert.Equal(1, clicks);

        Input.Click(button.Node, PointerButton.Secondary);
        button.Interactable = false;
        // Handled in the next step, when Interactable is already false.
        Input.Click(button.Node);
        App.Step();
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void Events_reach_the_nearest_node_that_answers()
    {
        var slot = Watch(Area(Screen, "Slot", 0, 0, 400, 400));
        var card = Watch(Area(slot, "Card", 0, 0, 100, 100));
        // Has no probe and lies on top at (10, 10), so what hits it must climb to the card.
        Area(card, "Badge", 0, 0, 20, 20);

        Input.Press(new(10, 10));
        // A move of 2 still makes a click; the later one of 288 makes a drag and no click.
        Input.Release(new(12, 10));
        Input.Press(new(12, 10));
        Input.Release(new(300, 10));
        Input.Leave();
        App.Step();
        // Enter and exit reach both card and slot, but press, click and drag stop at the card.
        // Release comes before the end of the drag.
        Assert.Equal([
            "Card enter", "Slot enter", "Card press", "Card release", "Card click 1",
            "Card press", "Card begin", "Card drag 288", "Card release", "Card end",
            "Card exit", "Slot exit"], calls);
    }

    [Fact]
    public void Hits_come_topmost_first()
    {
        var back = Area(Screen, "Back", 0, 0, 500, 500);
        var inner = Area(back, "Inner", 0, 0, 100, 100);
        // Covers Back and Inner but is no pointer target, so it is missing from the hits.
        Area(Screen, "Decoration", 0, 0, 500, 500).Get<Picture>()!.PointerTarget = false;
        var front = Area(Screen, "Front", 0, 0, 100, 100);
        var other = new Node("Other");
        other.Add<Canvas>().SortingOrder = -1;
        Area(other, "Below", 0, 0, 500, 500);
        Assert.Equal(["Front", "Inner", "Back", "Below"], Names());

        // With -1 the other canvas came last; with 0 it comes before everything on Screen.
        other.Get<Canvas>()!.SortingOrder = 0;
        Assert.Equal(["Below", "Front", "Inner", "Back"], Names());
        other.Active = false;

        back.Add<Clip>();
        inner.Position = new(-50, 0);
        // Inner now covers x from -30 to 70 and contains the pointer, but the clip of Back starts
        // at 20 and cuts it off there.
        back.Position = new(20, 0);
        Assert.Equal(["Front"], Names());
        back.Position = default;
        var group = front.Add<Group>();
        // Invisible is not untouchable: alpha 0 keeps Front among the hits until BlocksPointer is
        // turned off.
        group.Alpha = 0;
        Assert.Equal(["Front", "Inner", "Back"], Names());
        group.BlocksPointer = false;
        Assert.Equal(["Inner", "Back"], Names());

        IEnumerable<string> Names() => Pointer.HitsAt(new(10, 10)).Select(hit => hit.Node.Name);
    }

    [Fact]
    public void Things_come_under_a_pointer_that_stands_still()
    {
        var card = Watch(Area(Screen, "Card", 500, 0, 100, 100));
        Input.Move(new(10, 10));
        App.Step();
        card.Position = Vector2.Zero;
        // No input arrives in this step; the enter comes from the card moving.
        App.Step();
        Assert.Equal(["Card enter"], calls);
    }

    [Fact]
    public void The_state_of_this_frame_can_be_asked_for()
    {
        Input.Press(new(10, 20), PointerButton.Secondary);
        Input.Release(new(10, 20), PointerButton.Secondary);
        Input.Send(new KeyEvent(Key.Escape));
        App.Step();
        // Pressed and released within one frame, the button went down and yet is no longer down.
        Assert.True(Pointer.WentDown(PointerButton.Secondary) && !Pointer.IsDown(PointerButton.Secondary) && Keyboard.WentDown(Key.Escape));
        Assert.Equal(new Vector2(10, 20), Pointer.Position);
        App.Step();
        Assert.False(Pointer.WentDown(PointerButton.Secondary) || Keyboard.WentDown(Key.Escape));
        // No key release was sent, so the key stays down beyond the frame in which it was pressed.
        Assert.True(Keyboard.IsDown(Key.Escape));
    }

    [Fact]
    public void A_method_that_only_shares_a_callbacks_name_is_none()
    {
        var area = Area(Screen, "Area", 0, 0, 100, 100);
        var component = area.Add<Namesake>();
        Watch(Screen);
        Input.Click(area);
        App.Step();
        Assert.Equal(0, component.Count);
        Assert.Contains("Screen click 1", calls);
    }

    sealed class Namesake : Component
    {
        public int Count { get; private set; }

        /// <summary>
        /// Hides no callback and overrides none, so the area does not answer and the click climbs
        /// to the probe on Screen.
        /// </summary>
        public void OnClick() => Count++;
    }

    Node Watch(Node node) => node.Add<PointerProbe>(probe => probe.Calls = calls).Node;
}
