using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Lights a button from behind while it is pointed at, held, selected, chosen, or can be used to go on.</summary>
public sealed class ButtonSelectionFeedback : Component
{
    const float SlimmestLight = 7;

    Button? button;
    ButtonSelectionBorder? aura;
    bool hovering;
    bool pressed;
    bool chosen;
    bool available;

    /// <summary>The present theme's colour; buttons that are only pointed at take the one opposite.</summary>
    public static Func<Color> ThemeAccent { get; set; } = static () => new(0.93f, 0.55f, 0.3f);

    public static ButtonSelectionFeedback? Attach(Button? button) => button.IsAlive() ? button.Node.GetOrAdd<ButtonSelectionFeedback>() : null;

    /// <summary>Marks the button as the chosen one of a set.</summary>
    public static void SetChosen(Button? button, bool selected)
    {
        if (Attach(button) is not { } feedback) return;
        feedback.chosen = selected;
        if (feedback.IsActive) feedback.Repaint();
    }

    /// <summary>Marks the button as something the player can do now.</summary>
    public static void SetAvailable(Button? button, bool on)
    {
        if (Attach(button) is not { } feedback) return;
        feedback.available = on;
        if (feedback.IsActive) feedback.Repaint();
    }

    protected override void OnCreated()
    {
        button = Get<Button>();
        HideOlderBorder();
    }

    protected override void OnEnabled()
    {
        HideOlderBorder();
        Repaint();
    }

    protected override void OnDisabled()
    {
        hovering = pressed = false;
        if (aura.IsAlive()) aura.Enabled = false;
    }

    protected override void OnDestroyed()
    {
        if (aura.IsAlive()) aura.Node.Destroy();
    }

    protected override void OnPointerEnter(PointerEvent pointer)
    {
        hovering = pointer.IsMouse;
        Repaint();
    }

    protected override void OnPointerExit(PointerEvent pointer)
    {
        hovering = false;
        Repaint();
    }

    protected override void OnPress(PointerEvent pointer) => Hold(pointer, true);

    protected override void OnRelease(PointerEvent pointer) => Hold(pointer, false);

    protected override void OnSelected() => Repaint();

    protected override void OnDeselected() => Repaint();

    protected override void OnLateUpdate() => Repaint();

    void Hold(PointerEvent pointer, bool down)
    {
        if (pointer.Button != PointerButton.Primary) return;
        pressed = down;
        Repaint();
    }

    void HideOlderBorder()
    {
        if (Node.Child("SelectionBorder") is { } older) older.Active = false;
    }

    /// <summary>Veils and the stage's screens are as large as the view; a light around them would run through it.</summary>
    bool FillsScreen => Node.ScreenRect() is var seen && seen.Width > 0.9f * App.Screen.Width && seen.Height > 0.9f * App.Screen.Height;

    void Repaint()
    {
        if (!button.IsAlive()) return;
        if (!button.IsActive || !button.Interactable || !(available || hovering || pressed || chosen || Selection.Current == Node) || FillsScreen)
        {
            if (aura.IsAlive()) aura.Enabled = false;
            return;
        }
        HideOlderBorder();
        if (Node.Parent is not { } parent) return;
        if (!aura.IsAlive()) aura = Find(parent);
        Surround(aura.Node);
    }

    ButtonSelectionBorder Find(Node parent)
    {
        var name = $"SelectionAura_{Node.Id}";
        if (parent.Child(name)?.Get<ButtonSelectionBorder>() is { } known) return known;
        var node = new Node(name, parent) { Index = Node.Index };
        node.Add<LayoutElement>(element => element.Ignored = true);
        return node.Add<ButtonSelectionBorder>(border => border.PointerTarget = false);
    }

    void Surround(Node halo)
    {
        if (halo.Parent != Node.Parent) halo.SetParent(Node.Parent);
        if (halo.Index >= Node.Index) halo.Index = Node.Index;
        var size = Node.Rect.Size;
        var margin = Math.Min(Math.Clamp(Math.Min(size.X, size.Y) / 2, 18, 36), RoomForLight());
        (halo.AnchorMin, halo.AnchorMax, halo.Pivot) = (Anchor.Center, Anchor.Center, Anchor.Center);
        (halo.Rotation, halo.Scale) = (Node.Rotation, Node.Scale);
        var center = Node.Parent!.FromWorld(Node.ToWorld(new(Node.Rect.Center, 0)));
        halo.Position = new Vector2(center.X, center.Y) - Node.Parent.Rect.Center;
        halo.Size = size + new Vector2(2 * margin);

        var proportion = size.X / Math.Max(1, size.Y);
        var round = button!.Target is Picture { PreserveAspect: true } && proportion is > 0.8f and < 1.2f;
        aura!.Configure(available ? Style.Act : OppositeOfTheme(), round, margin);
        aura.Enabled = true;
    }

    /// <summary>The light has faded half way to the next button, so that two lights don't run into one.</summary>
    float RoomForLight()
    {
        var own = AreaOf(Node);
        var nearest = float.MaxValue;
        var siblings = Node.Parent!.Children;
        for (var i = 0; i < siblings.Count; i++)
        {
            if (siblings[i] == Node || !siblings[i].Active || siblings[i].Get<Button>() is not { ShowsState: true }) continue;
            var other = AreaOf(siblings[i]);
            var apart = Vector2.Max(other.Min - own.Max, own.Min - other.Max);
            if (Math.Max(apart.X, apart.Y) is >= 0 and var gap) nearest = Math.Min(nearest, gap);
        }
        return Math.Max(SlimmestLight, MathF.Round(0.7f * nearest));

        static Rect AreaOf(Node node)
        {
            var corner = node.Parent!.FromWorld(node.ToWorld(new(node.Rect.Min, 0)));
            return new(new(corner.X, corner.Y), node.Rect.Size);
        }
    }

    static Color OppositeOfTheme() => Color.FromHsv((ThemeAccent().ToHsv().Hue + 0.5f) % 1, 0.8f, 1);
}
