using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

/// <summary>One choice out of a row, changed step by step.</summary>
public sealed class OptionStepper : Component
{
    List<string> labels = [];
    bool locked;

    // What the scene supplies; built here unless it does.
    public Button? PreviousButton { get; set; }
    public Button? NextButton { get; set; }
    public Label? ValueText { get; set; }

    /// <summary>Told the new choice after the player has stepped.</summary>
    public event Action<int>? Changed;

    public int Index { get; private set; }
    public int Count => labels.Count;

    public void Previous() => Step(-1);

    public void Next() => Step(1);

    public void SetOptions(IEnumerable<string>? options, int index)
    {
        labels = [.. options ?? []];
        Index = labels.Count == 0 ? 0 : Math.Clamp(index, 0, labels.Count - 1);
        Repaint();
    }

    /// <summary>The same choices in other words.</summary>
    public void Relabel(IEnumerable<string>? options) => SetOptions(options, Index);

    public void SetInteractable(bool on)
    {
        locked = !on;
        Repaint();
    }

    protected override void OnCreated()
    {
        if (ValueText is null) Build();
        Repaint();
    }

    void Step(int delta)
    {
        if (locked || labels.Count == 0) return;
        var index = Math.Clamp(Index + delta, 0, labels.Count - 1);
        if (index == Index) return;
        Index = index;
        Repaint();
        Changed?.Invoke(Index);
    }

    void Repaint()
    {
        if (ValueText is not null) (ValueText.Text, ValueText.Font) = (labels.ElementAtOrDefault(Index) ?? "", Loc.CurrentFont());
        if (PreviousButton is not null) PreviousButton.Interactable = !locked && Index > 0;
        if (NextButton is not null) NextButton.Interactable = !locked && Index < Count - 1;
    }

    void Build()
    {
        new Node("Field", Node).Stretch(60, 0, 60).Add<Picture>(picture =>
            (picture.Sprite, picture.Type, picture.Color, picture.PointerTarget) = (SoftShape.Rectangle(Style.SmallCorner), PictureType.Sliced, Style.Sunken, false));
        ValueText = new Node("Value", Node).Stretch(68, 2, 68, 2).Write(22).Fit(12);
        PreviousButton = Arrow("Previous", "◀", Anchor.Left, Previous);
        NextButton = Arrow("Next", "▶", Anchor.Right, Next);
    }

    Button Arrow(string name, string sign, System.Numerics.Vector2 side, Action step)
    {
        var button = new Node(name, Node).Place(side, default, new(52, Node.Height)).AddButton(out var caption, 20);
        (caption.Text, button.Click) = (sign, step);
        return button;
    }
}
