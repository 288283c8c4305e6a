/*
 * Turns one pointer's moves, presses and releases into component callbacks for hovering, clicking,
 * dragging and scrolling. Press fixes the nodes that will be told about the rest of the gesture
 * and stores them in a Hold per button; Move drags those holds, and Release ends one. Hovering is
 * worked out apart from moving: Move only marks it stale, and RefreshHover runs the hit test.
 * Input queues the calls and refreshes the hover once the frame's queue is done.
 */
using System.Numerics;

namespace VeskaTcg.Platform;

/// <summary>One pointer: the mouse or a finger, what it is over, and what its buttons hold.</summary>
sealed class PointerTrack(int id)
{
    /// <summary>A press that moves less than this many pixels is still a click.</summary>
    const float DragThreshold = 10;

    const double DoubleClickSeconds = 0.3;

    /// <summary>
    /// The hit node first, then its ancestors up to the root; empty when nothing is under the
    /// pointer.
    /// </summary>
    readonly List<Node> over = [];
    readonly List<Node> left = [];
    /// <summary>
    /// Indexed by the PointerButton value, so the length must cover every button.
    /// </summary>
    readonly Hold?[] holds = new Hold?[3];
    Vector2 position;
    /// <summary>
    /// The tree version the hover was last worked out for; -1 asks for a new hit test.
    /// </summary>
    int seenVersion = -1;
    Node? lastPressed;
    double lastPressTime;
    int clickCount;

    public int Id => id;
    public bool IsThere { get; private set; }

    public void Move(Vector2 to)
    {
        var delta = to - position;
        position = to;
        IsThere = true;
        seenVersion = -1;
        foreach (var hold in holds)
            if (hold is not null)
                Drag(hold, delta);
    }

    public void Press(PointerButton button)
    {
        // A second press without a release first ends the earlier one, so its target still gets
        // its release.
        if (holds[(int)button] is not null)
            Release(button);
        // Brings the hover up to date first, so that a node hears of the pointer entering before
        // it hears of the press.
        RefreshHover();
        var hit = Pointer.TopmostAt(position);
        // The three targets may differ: pressing a button inside a draggable list can give the
        // button the click and the list the drag.
        var hold = new Hold(button, position, hit)
        {
            Pressed = Answering(hit, Callbacks.Press | Callbacks.Release),
            Clicked = Answering(hit, Callbacks.Click),
            Dragged = Answering(hit, Callbacks.Drag),
        };
        holds[(int)button] = hold;
        // Time runs from the previous press, not the first: presses on one node at 0, 0.2 and 0.4
        // seconds count 1, 2 and 3.
        clickCount = hit == lastPressed && Clock.UnscaledTime - lastPressTime < DoubleClickSeconds ? clickCount + 1 : 1;
        lastPressed = hit;
        lastPressTime = Clock.UnscaledTime;
        // The selection survives only if the nearest node answering Selected from the hit is the
        // selected one; pressing empty space clears it.
        if (Selection.Current is { } selected && Answering(hit, Callbacks.Selected) != selected)
            Selection.Clear();
        Tell(hold.Pressed, Callbacks.Press, Event(hold), static (component, pointer) => component.OnPress(pointer));
    }

    public void Release(PointerButton button)
    {
        if (holds[(int)button] is not { } hold)
            return;
        // Emptied before the callbacks run, so a nested release of this button finds nothing to
        // do.
        holds[(int)button] = null;
        Tell(hold.Pressed, Callbacks.Release, Event(hold), static (component, pointer) => component.OnRelease(pointer));
        var hit = Pointer.TopmostAt(position);
        // Hits are compared by their answering node, so a press on a button's label and a release
        // on its edge still click. A drag rules the click out.
        if (!hold.IsDragging && hold.Clicked is not null && Answering(hit, Callbacks.Click) == hold.Clicked)
            Tell(hold.Clicked, Callbacks.Click, Event(hold), static (component, pointer) => component.OnClick(pointer));
        if (hold.IsDragging)
            Tell(hold.Dragged, Callbacks.DragEnd, Event(hold), static (component, pointer) => component.OnDragEnd(pointer));
        seenVersion = -1;
    }

    public void Scroll(Vector2 turns)
    {
        var hit = Pointer.TopmostAt(position);
        var pointer = Event(null);
        pointer.Hit = hit;
        pointer.Scroll = turns;
        Tell(Answering(hit, Callbacks.Scroll), Callbacks.Scroll, pointer, static (component, pointer) => component.OnScroll(pointer));
    }

    /// <summary>The finger is lifted, or the mouse has left the window. What is still held is let go of.</summary>
    public void Leave()
    {
        // Holds end before the hover does, so releases come ahead of the exit callbacks.
        for (var button = 0; button < holds.Length; button++)
            Release((PointerButton)button);
        IsThere = false;
        Hover(null);
    }

    /// <summary>Things also come under a pointer that stands still.</summary>
    public void RefreshHover()
    {
        if (!IsThere || seenVersion == Tree.Version)
            return;
        Hover(Pointer.TopmostAt(position));
        seenVersion = Tree.Version;
    }

    void Hover(Node? hit)
    {
        // The chain starts with the hit node, so its first entry is enough to tell that nothing
        // changed.
        if (over.Count > 0 && over[0] == hit)
            return;
        left.Clear();
        left.AddRange(over);
        over.Clear();
        for (var node = hit; node is not null; node = node.Parent)
            over.Add(node);
        var pointer = Event(null);
        pointer.Hit = hit;
        // Moving between two siblings exits the old one and enters the new one; their shared
        // ancestors are in both lists and hear nothing. Exits come before enters.
        foreach (var node in left)
            if (!over.Contains(node))
                Tell(node, Callbacks.PointerExit, pointer, static (component, pointer) => component.OnPointerExit(pointer));
        for (var i = 0; i < over.Count; i++)
            if (!left.Contains(over[i]))
                Tell(over[i], Callbacks.PointerEnter, pointer, static (component, pointer) => component.OnPointerEnter(pointer));
    }

    void Drag(Hold hold, Vector2 delta)
    {
        if (hold.Dragged is null)
            return;
        if (!hold.IsDragging)
        {
            // Measured from where the press began, so small moves add up: 6 pixels and then 6 more
            // the same way start a drag at 12. Once started, it goes on even if the pointer
            // returns.
            if (Vector2.Distance(position, hold.From) < DragThreshold)
                return;
            hold.IsDragging = true;
            Tell(hold.Dragged, Callbacks.DragBegin, Event(hold), static (component, pointer) => component.OnDragBegin(pointer));
        }
        var pointer = Event(hold);
        pointer.Delta = delta;
        Tell(hold.Dragged, Callbacks.Drag, pointer, static (component, pointer) => component.OnDrag(pointer));
    }

    /// <summary>
    /// Without a hold, the button falls back to Primary and the press position to the current one.
    /// </summary>
    PointerEvent Event(Hold? hold) => new()
    {
        PointerId = id,
        Position = position,
        Button = hold?.Button ?? PointerButton.Primary,
        PressPosition = hold?.From ?? position,
        Hit = hold?.Hit,
        ClickCount = clickCount,
    };

    /// <summary>The nearest node, from the one hit upwards, where somebody answers.</summary>
    static Node? Answering(Node? node, Callbacks callbacks)
    {
        for (; node is not null; node = node.Parent)
            foreach (var component in node.Components)
                if (component.IsActive && (component.Answers & callbacks) != 0)
                    return node;
        return null;
    }

    static void Tell(Node? node, Callbacks callback, PointerEvent pointer, Action<Component, PointerEvent> call)
    {
        if (node is null)
            return;
        // Reads Count afresh at each step, so a callback may change the number of components
        // during the loop.
        for (var i = 0; i < node.Components.Count; i++)
            if (node.Components[i] is { IsActive: true } component && (component.Answers & callback) != 0)
                Tree.Call(component, pointer, call);
    }

    /// <summary>A button or finger that is down.</summary>
    sealed class Hold(PointerButton button, Vector2 from, Node? hit)
    {
        public PointerButton Button => button;
        public Vector2 From => from;
        public Node? Hit => hit;
        public Node? Pressed { get; init; }
        public Node? Clicked { get; init; }
        public Node? Dragged { get; init; }
        public bool IsDragging { get; set; }
    }
}
