using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.View;

namespace VeskaTCG.Online;

public sealed partial class NoticeOverlay
{
    const int Order = 900;

    Node strip = null!;
    Label stripText = null!;
    Node? notesPanel;

    /// <summary>Whether the line along the upper edge is there.</summary>
    public static bool ShowsStrip => instance.IsAlive() && instance.strip.IsActive;

    public void ShowNotes(string version, string notes)
    {
        notesPanel?.Destroy();
        FirstVisitGuides.ModalOpened();
        notesPanel = new Node("PatchNotes", Node).Stretch();
        notesPanel.Add<Picture>(veil => veil.Color = Color.Black.WithAlpha(0.62f));
        var box = MenuPanel.Box(notesPanel, new(1160, 900));
        MenuPanel.Line(box, "Title", 20, 64, Style.Title, Style.Paper, bold: true).Text = Loc.T("notes.title", version);

        var area = new Node("Scroll", box).Stretch(40, 100, 40, 100);
        area.Add<Picture>(catcher => catcher.Color = Color.Clear);
        area.Add<Clip>();
        var content = new Node("Notes", area) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.TopLeft, Size = new(-24, 0) };
        var text = content.Write(Style.Body, TextAlignment.UpperLeft);
        (text.RichText, text.VerticalOverflow, text.LineSpacing, text.Text) = (false, VerticalOverflow.Overflow, 1.2f, notes);
        content.Add<ContentFit>();
        area.Add<ScrollView>(view => (view.Content, view.Sensitivity) = (content, 30)).VerticalBar = area.AddScrollBar();
        MenuPanel.CloseButton(box, CloseNotes);
    }

    void CloseNotes() => notesPanel?.Destroy();

    void Build()
    {
        Scenes.Keep(Node);
        Node.Add<Canvas>(canvas => (canvas.SortingOrder, canvas.Fit) = (Order, CanvasFit.Whole));
        strip = new Node("Strip", Node).Place(Anchor.Top, new(0, -4), new(1240, 40));
        strip.Surface(Style.Panel, corner: 3, shadow: false);
        new Node("GoldRim", strip).Stretch().Add<Picture>(rim => (rim.Sprite, rim.Type, rim.Color) = (SoftShape.Frame(3, 1.5f), PictureType.Sliced, Style.Gold.WithAlpha(0.55f)));
        stripText = new Node("Text", strip).Stretch(24, 0, 60).Write(Style.Body, color: Style.Warn).Fit(13);
        stripText.RichText = false;
        var close = new Node("Dismiss", strip).Place(Anchor.Right, new(-6, 0), new(32, 32)).AddButton(out var cross, 18);
        (cross.Text, close.Click) = ("×", Dismiss);
        // Only its button takes clicks; what lies below the line can be reached.
        foreach (var drawable in strip.GetAllInChildren<Drawable>())
            if (drawable.Node != close.Node) drawable.PointerTarget = false;
        AddUpdateButton();
    }
}
