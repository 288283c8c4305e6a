/*
 * Builds the guide's node tree and arranges the panel for each step. Build must run before Show,
 * HidePanel or OnLateUpdate, because they use the fields it fills. It makes the dimming veil, the
 * frames layer, the panel and the zoom in that order, and leaves the texts empty for Show to set
 * in the current language. Show then calls LayOut, which sizes the panel and divides it between
 * picture and text.
 */
using VeskaTcg.Platform;
using VeskaTCG.View;

namespace VeskaTCG.Tutorial;

// How the guide is built. It lies over the board and over the screen before it.
public sealed partial class TutorialDirector
{
    const int Order = 900;
    const float Margin = 16;
    /// <summary>
    /// Kept free under the text: the finale row is 54 high and stands Margin (16) above the edge,
    /// which makes exactly 70.
    /// </summary>
    const float ButtonsHeight = 70;
    const float PictureCorner = 10;

    static readonly Color Gold = new(0.96f, 0.84f, 0.5f);
    static readonly Color PanelColor = new(0.05f, 0.07f, 0.18f, 0.97f);
    static readonly Color Next = new(0.2f, 0.52f, 0.3f);
    static readonly Color Exit = new(0.3f, 0.16f, 0.22f);
    static readonly Color Ending = new(0.2f, 0.3f, 0.6f);

    /// <summary>
    /// Pairs each finale label with its text key, so that Show can translate it anew for each step.
    /// </summary>
    readonly Dictionary<Label, string> finaleLabels = [];

    /// <summary>Keeps the player from the board while there is something to read.</summary>
    Node dim = null!;
    /// <summary>
    /// Also the space that TryLocalRect measures in, so the frames must stay its direct children.
    /// </summary>
    Node framesLayer = null!;
    Node panel = null!;
    Node pictureBox = null!;
    Node textArea = null!;
    Node finaleRow = null!;
    Node zoom = null!;
    Label title = null!;
    Label body = null!;
    Label counter = null!;
    Label nextLabel = null!;
    Label exitLabel = null!;
    Picture picture = null!;
    Picture zoomImage = null!;
    Button nextButton = null!;
    Button exitButton = null!;

    void Build()
    {
        Node.Add<Canvas>(canvas => (canvas.SortingOrder, canvas.Fit) = (Order, CanvasFit.Whole));
        dim = new Node("Dim", Node).Stretch();
        dim.Add<Picture>(veil => veil.Color = Color.Black.WithAlpha(0.45f));
        framesLayer = new Node("Auras", Node).Stretch();
        panel = new Node("Guide", Node).Surface(PanelColor, corner: 18);
        panel.Add<KeepClear>();
        new Node("GoldRim", panel).Stretch().Add<Picture>(rim =>
            (rim.Sprite, rim.Type, rim.Color, rim.PointerTarget) = (SoftShape.Frame(18, 2), PictureType.Sliced, Gold.WithAlpha(0.55f), false));
        BuildPicture();
        BuildText();

        // Offsets run from the panel's right edge. Next covers 150 to 370 and Exit starts at 386,
        // a gap of 16; the counter ends at 144, just short of Next.
        nextButton = AddButton("Next", -150, 220, Next, PressNext, out nextLabel);
        exitButton = AddButton("Exit", -386, 200, Exit, PressExit, out exitLabel);
        // Three buttons of 280 with centres 300 apart leave gaps of 20 and span 880 of the 900.
        finaleRow = new Node("Finale", panel).Place(Anchor.Bottom, new(0, Margin), new(900, 54));
        AddFinale("tutorial.repeat", TutorialRun.Ending.Repeat, -300);
        AddFinale("tutorial.vs_ai", TutorialRun.Ending.VsAi, 0);
        AddFinale("tutorial.menu", TutorialRun.Ending.Menu, 300);
        BuildZoom();
    }

    /// <summary>
    /// The button sits on the box, and the image inside takes no pointer, so a press on the picture
    /// opens the zoom.
    /// </summary>
    void BuildPicture()
    {
        pictureBox = new("Picture", panel);
        pictureBox.Add<Clip>(clip => clip.Corner = PictureCorner);
        pictureBox.Add<Picture>().ShowSliced(SoftShape.Rectangle(PictureCorner), 1, Color.White.WithAlpha(0.06f));
        pictureBox.Add<Button>(button => button.Click = OpenZoom);
        picture = new Node("Image", pictureBox).Stretch().Add<Picture>(image => (image.PreserveAspect, image.PointerTarget) = (true, false));
    }

    void BuildText()
    {
        textArea = new("Text", panel);
        title = new Node("Title", textArea) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top, Size = new(0, 40) }
            .Write(28, TextAlignment.UpperLeft, Gold, bold: true);
        // Starts 46 down, which leaves 6 below the title's 40.
        body = new Node("Body", textArea).Stretch(top: 46).Write(28, TextAlignment.UpperLeft, Color.White).Fit(14);
        counter = new Node("Counter", panel).Place(Anchor.BottomRight, new(-24, 20), new(120, 24)).Write(Style.Small, TextAlignment.LowerRight, Color.White.WithAlpha(0.55f));
    }

    /// <summary>
    /// Starts hidden. The button covers the whole layer and the image takes no pointer, so a press
    /// anywhere closes it.
    /// </summary>
    void BuildZoom()
    {
        zoom = new Node("Zoom", Node) { Active = false }.Stretch();
        zoom.Add<Picture>(veil => veil.Color = Color.Black.WithAlpha(0.88f));
        zoom.Add<Button>(button => button.Click = () => zoom.Active = false);
        zoomImage = new Node("Image", zoom).Stretch(40, 40, 40, 40).Add<Picture>(image => (image.PreserveAspect, image.PointerTarget) = (true, false));
    }

    Button AddButton(string name, float x, float width, Color color, Action click, out Label label)
    {
        var button = new Node(name, panel).Place(Anchor.BottomRight, new(x, Margin), new(width, 50)).AddButton(out label, 21, color);
        button.Click = click;
        return button;
    }

    /// <summary>
    /// Each call captures its own ending, so the three buttons share this code and still report
    /// different choices.
    /// </summary>
    void AddFinale(string key, TutorialRun.Ending ending, float x)
    {
        var button = new Node($"Finale_{ending}", finaleRow).Place(Anchor.Center, new(x, 0), new(280, 54)).AddButton(out var label, 21, Ending);
        button.Click = () => Finish(ending);
        finaleLabels.Add(label, key);
    }

    void LayOut(TutorialStep step, bool withPicture)
    {
        var centered = step.Anchor == TutorialAnchor.Center;
        var (anchor, y) = step.Anchor switch
        {
            TutorialAnchor.Top => (Anchor.Top, -14),
            TutorialAnchor.Bottom => (Anchor.Bottom, 14),
            _ => (Anchor.Center, 0),
        };
        // The offset moves the panel inward by 14: down from the top edge, up from the bottom one.
        // Off centre, only an action step without a picture gets the low panel of 200; reading
        // steps and pictures need 330.
        panel.Place(anchor, new(0, y), centered ? new(1100, 520) : new(1000, withPicture || !step.IsAction ? 330 : 200));

        // Without centring the picture box runs from 16 to 316 and the text starts at 334, 18
        // further on. Centred, the box ends at 446 and the text starts at 464.
        var width = !withPicture ? 0 : centered ? 430 : 300;
        pictureBox.Active = withPicture;
        (pictureBox.AnchorMin, pictureBox.AnchorMax, pictureBox.Pivot) = (Anchor.BottomLeft, Anchor.TopLeft, Anchor.Left);
        (pictureBox.OffsetMin, pictureBox.OffsetMax) = (new(Margin, Margin), new(width + Margin, -Margin));
        textArea.Stretch(left: withPicture ? width + 34 : 24, bottom: ButtonsHeight, right: 24, top: 14);
        body.MaxSize = centered ? 32 : 28;
    }
}
