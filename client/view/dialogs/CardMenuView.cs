using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

/// <summary>The small list of actions beside a clicked card. What can't be done now says why.</summary>
public sealed partial class CardMenuView : Component
{
    const float MinRow = 30;
    const float Spacing = 3;
    const float RowPadding = 16;
    const float Frame = 44;
    const float ScreenMargin = 10;
    const float PhoneWidth = 500;
    const float PhoneRow = 48;
    const float DisabledAlpha = 0.42f;

    readonly List<Node> spawned = [];
    long openedInFrame;

    /// <summary>The menu opened last.</summary>
    public static CardMenuView? Current { get; private set; }

    // What the scene supplies.
    public Node? Panel { get; set; }
    public Node? Container { get; set; }
    public Label? TitleText { get; set; }
    public Func<Node, Button> EntryPrefab { get; set; } = NewEntry;

    public bool IsOpen => Panel is { Active: true };

    /// <summary>What the open menu offers.</summary>
    public IReadOnlyList<CardMenuOption> Options { get; private set; } = [];

    /// <summary>What the open menu covers on the screen.</summary>
    public static bool OpenScreenRect(out Rect covered)
    {
        var open = Current.IsAlive() && Current.IsOpen;
        covered = open ? Current!.Panel!.ScreenRect() : default;
        return open;
    }

    /// <param name="title">The card's name.</param>
    /// <param name="options">From the top to the bottom.</param>
    /// <param name="anchorPosition">Where the panel is to lie on the board; it is moved as far as it would leave the screen.</param>
    public void Open(string title, IReadOnlyList<CardMenuOption>? options, Vector2 anchorPosition)
    {
        Close();
        if (Panel is null || Container is null || options is not { Count: > 0 }) return;
        Panel.Active = true;
        if (MobileUi.On)
        {
            Panel.Width = PhoneWidth;
            Container.RebuildLayout();
        }
        if (TitleText is not null)
        {
            TitleText.Text = title;
            MobileUi.GrowText(TitleText);
        }
        Options = options;
        openedInFrame = Clock.Frame;
        var height = Spacing * (options.Count - 1);
        foreach (var option in options) height += AddRow(option);
        Settle(anchorPosition, height);
        Container.RebuildLayout();
        Current = this;
        StackStatsView.Reposition();
    }

    public void Close()
    {
        Options = [];
        foreach (var row in spawned)
        {
            if (!row.IsAlive()) continue;
            row.Active = false;
            row.Destroy();
        }
        spawned.Clear();
        if (Panel is not null) Panel.Active = false;
    }

    protected override void OnCreated() => Close();

    protected override void OnUpdate()
    {
        // A quick click presses and releases within one frame: the press that opened the menu must not close it.
        if (!IsOpen || Clock.Frame == openedInFrame) return;
        if (!Pointer.WentDown() && !Pointer.WentDown(PointerButton.Secondary)) return;
        if (!Panel!.ContainsScreenPoint(Pointer.Position)) Close();
    }

    float AddRow(CardMenuOption option)
    {
        var button = EntryPrefab(Container!);
        var row = button.Node;
        row.Active = true;
        spawned.Add(row);
        var label = row.GetInChildren<Label>(includeInactive: true);
        if (label is not null)
        {
            label.Text = option.Enabled || option.HideDisabledReason ? option.Label : $"{option.Label}  -  {option.DisabledReason}";
            label.Color = Color.White.WithAlpha(option.Enabled ? 1 : DisabledAlpha);
            (label.HorizontalOverflow, label.VerticalOverflow) = (HorizontalOverflow.Wrap, VerticalOverflow.Overflow);
            MobileUi.GrowText(label);
            ButtonCaptionLayout.Fit(button);
        }
        var height = label is null ? MinRow : MeasureRow(label);
        if (MobileUi.On)
        {
            height = MathF.Max(PhoneRow, height);
            row.GetOrAdd<MobileUiElement>().ButtonApplied = true;
        }
        if (row.Get<LayoutElement>() is { } wish) wish.PreferredHeight = height;
        row.Height = height;
        button.Interactable = option.Enabled;
        ButtonSelectionFeedback.SetAvailable(button, option.Enabled);
        if (option.Enabled)
            button.Click = () =>
            {
                Close();
                option.OnChosen?.Invoke();
            };
        return height;
    }

    float MeasureRow(Label label)
    {
        const float PhoneShare = 0.64f, UsualWidth = 340;

        var width = Container!.Width - 2 * ButtonCaptionLayout.HorizontalInset(Container.Width);
        var (bestFit, fontSize) = (label.BestFit, label.FontSize);
        if (bestFit) label.FontSize = MathF.Max(fontSize, label.MaxSize);
        label.BestFit = false;
        var text = label.PreferredHeightAt(width > 0 ? width : UsualWidth);
        (label.BestFit, label.FontSize) = (bestFit, fontSize);
        return MathF.Max(MinRow, MathF.Ceiling(MobileUi.On ? text / PhoneShare : text + RowPadding));
    }

    void Settle(Vector2 wanted, float entriesHeight)
    {
        Panel!.Height = entriesHeight + Frame;
        var free = new Vector2(BoardLayout.CanvasW, BoardLayout.CanvasH) - Panel.Rect.Size - new Vector2(ScreenMargin);
        Panel.Position = Vector2.Max(new(ScreenMargin), Vector2.Min(wanted, free));
    }
}
