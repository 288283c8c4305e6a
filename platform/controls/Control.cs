namespace VeskaTcg.Platform;

/// <summary>Something that the player can use, and that shows whether it can be used.</summary>
public abstract class Control : Component
{
    Color from, to;
    double fadeStart;
    int seenVersion = -1;
    bool fading, hovered, pressed, selected;

    /// <summary>Whether it answers, as far as it is up to the control itself.</summary>
    public bool Interactable
    {
        get;
        set
        {
            field = value;
            Tree.NoteChange();
        }
    } = true;

    /// <summary>Whether it answers now: interactable, active, and not switched off by a group around it.</summary>
    public bool IsUsable => Interactable && IsActive && Group.Allows(Node);

    /// <summary>The drawable that takes the colours; unless set, the first one on the control's own node.</summary>
    public Drawable? Target { get => field.IsAlive() ? field : IsAttached ? Get<Drawable>() : null; set; }

    /// <summary>The colours of the five states.</summary>
    public ControlColors Colors
    {
        get;
        set
        {
            field = value;
            Tree.NoteChange();
        }
    } = new();

    /// <summary>Whether the target shows the states at all.</summary>
    public bool ShowsState { get; set; } = true;

    protected internal override void OnUpdate()
    {
        if (seenVersion != Tree.Version)
        {
            seenVersion = Tree.Version;
            FadeTo(StateColor(), Colors.FadeSeconds);
        }
        if (!fading || Target is not { } target)
            return;
        var share = (Clock.UnscaledTime - fadeStart) / Colors.FadeSeconds;
        fading = share < 1;
        target.Tint = fading ? Color.Lerp(from, to, (float)share) : to;
    }

    protected internal override void OnEnabled()
    {
        seenVersion = Tree.Version;
        FadeTo(StateColor(), 0);
    }

    protected internal override void OnDisabled()
    {
        hovered = pressed = selected = false;
        FadeTo(Colors.Normal, 0);
    }

    protected internal override void OnPointerEnter(PointerEvent pointer) => Note(ref hovered, true);

    protected internal override void OnPointerExit(PointerEvent pointer) => Note(ref hovered, false);

    protected internal override void OnPress(PointerEvent pointer)
    {
        if (pointer.Button != PointerButton.Primary)
            return;
        if (IsUsable)
            Selection.Select(Node);
        Note(ref pressed, true);
    }

    protected internal override void OnRelease(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Primary)
            Note(ref pressed, false);
    }

    protected internal override void OnSelected() => Note(ref selected, true);

    protected internal override void OnDeselected() => Note(ref selected, false);

    void Note(ref bool state, bool value)
    {
        state = value;
        seenVersion = -1;
    }

    Color StateColor()
    {
        var color = !IsUsable ? Colors.Disabled
            : pressed ? Colors.Pressed
            : selected ? Colors.Selected
            : hovered ? Colors.Highlighted
            : Colors.Normal;
        return new(color.R * Colors.Multiplier, color.G * Colors.Multiplier, color.B * Colors.Multiplier, color.A * Colors.Multiplier);
    }

    void FadeTo(Color color, float seconds)
    {
        if (!ShowsState || Target is not { } target || fading && to == color)
            return;
        fading = false;
        if (target.Tint == color)
            return;
        if (seconds <= 0)
        {
            target.Tint = color;
            return;
        }
        fading = true;
        from = target.Tint;
        to = color;
        fadeStart = Clock.UnscaledTime;
    }
}
