using System.Globalization;
using System.Numerics;
using SkiaSharp;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Localization;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

public sealed partial class CardChooserView
{
    const float NumberButtonWidth = 150;
    const float NumberStep = 166;
    const int FewNumbers = 6;
    const float BetweenLogAndClock = 1336;
    const float TitleHeight = 958;

    static readonly Color Backdrop = new(0.02f, 0.03f, 0.07f, 0.6f);
    static readonly Color Field = new(0.025f, 0.035f, 0.07f, 0.78f);

    /// <summary>Thickest behind the question, and thin over the log and the clock.</summary>
    static readonly Sprite Veil = new(Texture.Paint(128, 2, canvas =>
    {
        var thin = SKColors.White.WithAlpha(90);
        using var shade = SKShader.CreateLinearGradient(default, new(128, 0), [thin, SKColors.White.WithAlpha(215), thin], [0.33f, 0.5f, 0.67f], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shade };
        canvas.DrawPaint(paint);
    }, "veil"));

    ScrollView? scroll;
    Node? content;
    Label? contextText;
    Label? statusText;
    Label? questionText;
    Node? numericGrid;
    Node? ground;
    Node? heading;
    Node? footer;

    // What the scene supplies; built here unless it does.
    public Group? DialogGroup { get; set; }
    public Picture? Dimmer { get; set; }
    public Node? Layer { get; set; }
    public Func<Node, CardView>? CardPrefab { get; set; } = BoardCard.Create;
    public Label? TitleText { get; set; }
    public Button? ConfirmButton { get; set; }
    public Label? ConfirmLabel { get; set; }
    public Button? YesButton { get; set; }
    public Button? NoButton { get; set; }

    /// <summary>Builds the dialog over a board layer of 1920 by 1080.</summary>
    public static CardChooserView Create(Node layer) => new Node("CardChooser", layer).Stretch().Add<CardChooserView>();

    protected override void OnCreated()
    {
        if (Layer is null) Build();
        SetVisible(false);
        HideButtons();
    }

    /// <summary>While the reminder says the question in its place, the larger letters would show at both its ends.</summary>
    protected override void OnLateUpdate()
    {
        if (questionText.IsAlive()) questionText.Enabled = questionText.Text != PendingActionView.Shown;
    }

    protected override void OnDestroyed() => EndReveal();

    void Build()
    {
        DialogGroup = Node.GetOrAdd<Group>();
        Dimmer = new Node("Backdrop", Node).StretchBeyond().Add<Picture>(picture => picture.Sprite = Veil);
        Layer = new Node("Layer", Node).Stretch();
        TitleText = new Node("Title", Layer).Write(Style.Title, bold: true).Fit(20);
        ConfirmButton = At("Confirm", 960, 98, 420, 76).AddButton(out var confirm, 26);
        ConfirmLabel = confirm;
        ConfirmButton.Click = Confirm;
        // Their places count from their left edges.
        YesButton = At("Yes", 630, 195, 300, 76, Anchor.Left).AddButton(out var yes, 26, Style.Act);
        NoButton = At("No", 990, 195, 300, 76, Anchor.Left).AddButton(out var no, 26);
        yes.Node.Add<LocText>().SetKey("chooser.yes");
        no.Node.Add<LocText>().SetKey("chooser.no");
        (YesButton.Click, NoButton.Click) = (AnswerYes, AnswerNo);
    }

    Node At(string name, float x, float y, float width, float height, Vector2? pivot = null) => new(name, Layer)
    {
        AnchorMin = Vector2.Zero,
        AnchorMax = Vector2.Zero,
        Pivot = pivot ?? Anchor.Center,
        Position = new(x, y),
        Size = new(width, height),
    };

    void BuildDetails()
    {
        if (scroll is not null || Layer is null) return;
        var area = At("ChoiceScroll", 960, 540, MobileUi.On ? 1600 : BetweenLogAndClock, 570);
        area.SetAsFirstChild();
        ground = new Node("Ground", area).Surface(Field, corner: 20);
        ground.Add<KeepClear>();
        heading = At("Heading", 960, TitleHeight, 0, 0).AddRibbon();
        footer = At("Footer", 960, 0, 0, 0, Anchor.Bottom).AddRibbon();
        foreach (var behind in new[] { heading, footer }) behind.SetAsFirstChild();
        scroll = area.Add<ScrollView>(view => view.Sensitivity = 55);
        var viewport = new Node("ChoiceViewport", area).Stretch(left: 26, right: 26);
        viewport.Add<Clip>();
        content = new Node("ChoiceContent", viewport) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top, Size = new(0, 570) };
        scroll.Content = content;
        scroll.VerticalBar = area.AddScrollBar(8);
        contextText = At("ChoiceContext", 960, 870, 1600, 90).Write(22, color: Style.Muted).Fit(16);
        statusText = At("ChoiceStatus", 960, 175, 1600, 60).Write(22).Fit(16);
        if (TitleText?.Node is { } title)
        {
            (title.AnchorMin, title.AnchorMax, title.Pivot) = (Vector2.Zero, Vector2.Zero, Anchor.Center);
            (title.Position, title.Size) = (new(960, TitleHeight), new(1600, 65));
        }
    }

    /// <summary>Opens the dialog for a question, and returns the question's number.</summary>
    /// <param name="guided">The tutorial's guide stands where the heading is.</param>
    int Open(string reason, float height = TitleHeight, bool guided = false)
    {
        reason = ChoiceText.Show(reason);
        // The cards stay free: the reminder lights up where the question stands.
        PendingActionView.Show(this, reason, HintPriority, guided ? 0 : height - BoardLayout.CanvasH / 2);
        // Whoever clicks where nothing can be chosen is reminded of the question.
        Dimmer?.Node.GetOrAdd<PendingActionReminder>();
        Layer?.GetOrAdd<PendingActionReminder>();
        if (ConfirmButton is not null) ConfirmButton.Node.GetOrAdd<PendingActionReminder>().BlockedButton = ConfirmButton;
        BattleCardInspector.CloseCurrent();
        CardMenuView.Current?.Close();
        dismissed = false;
        HideButtons();
        BuildDetails();
        if (scroll is not null)
        {
            scroll.Node.Active = true;
            scroll.VerticalPosition = 1;
        }
        ground?.Active = false;
        footer?.Active = false;
        WriteHeading(reason, Context());
        ShowHeading(true);
        if (Dimmer is not null) Dimmer.Color = Backdrop;
        SetVisible(true);
        return ++questions;
    }

    /// <summary>The question and where it comes from, on a ribbon as long as their words.</summary>
    void WriteHeading(string question, string context)
    {
        const float Above = 42, BelowContext = 112, Ends = 1.5f;

        questionText = TitleText;
        Write(TitleText, question);
        Write(contextText, context);
        if (heading is null) return;
        heading.Active = question != "";
        var words = Math.Min(1600, Math.Max(TitleText?.PreferredWidth ?? 0, contextText?.PreferredWidth ?? 0));
        var below = context == "" ? Above : BelowContext;
        (heading.Position, heading.Size) = (new(960, TitleHeight + (Above - below) / 2), new(Math.Max(900, Ends * words + 160), Above + below));
    }

    /// <summary>Leaves the heading out where somebody else says the question in its place.</summary>
    public void ShowHeading(bool on)
    {
        foreach (var part in new[] { TitleText?.Node, contextText?.Node }) part?.Active = on;
        heading?.Active = on && AskedFor != "";
    }

    /// <summary>A ribbon under the answers, which would be lost among the cards of the hand.</summary>
    void ShowFooter(float width, float bottom, float top)
    {
        if (footer is not null) (footer.Active, footer.Position, footer.Size) = (true, new(960, bottom), new(width, top - bottom));
    }

    void Close()
    {
        PendingActionView.Hide(this);
        BattleCardInspector.CloseCurrent();
        EndReveal();
        HideButtons();
        numericGrid?.Destroy();
        numericGrid = null;
        foreach (var piece in spawned) piece.Destroy();
        spawned.Clear();
        cardViews.Clear();
        restPositions.Clear();
        orderLabels.Clear();
        currentCandidates = [];
        cardsNode = null;
        SetVisible(false);
    }

    void SetVisible(bool on)
    {
        CardPreviewView.RaiseOverlays(on);
        if (DialogGroup is not null) (DialogGroup.Alpha, DialogGroup.BlocksPointer, DialogGroup.Interactable) = (on ? 1 : 0, on, on);
    }

    void HideButtons()
    {
        Show(ConfirmButton, false);
        ShowYesNo(false);
    }

    void ShowYesNo(bool on)
    {
        if (on) ShowFooter(1100, 139, 251);
        foreach (var button in new[] { YesButton, NoButton })
        {
            Show(button, on);
            if (on && button is not null) ButtonSelectionFeedback.SetAvailable(button, true);
        }
    }

    /// <summary>Offers one button for each value: a row in place of yes and no, or a list that scrolls.</summary>
    void OfferNumbers(int min, int max)
    {
        var count = max - min + 1;
        var few = count < FewNumbers;
        var yes = YesButton!.Node;
        var middle = (yes.Position + (NoButton?.Node ?? yes).Position) / 2;
        var list = few ? Layer! : BuildNumberList(count);
        for (var i = 0; i < count; i++)
        {
            var value = min + i;
            var node = new Node($"Chooser_Number{value}", list);
            if (few)
            {
                (node.AnchorMin, node.AnchorMax, node.Pivot, node.Size) = (yes.AnchorMin, yes.AnchorMax, yes.Pivot, yes.Size);
                node.Position = middle + new Vector2((yes.Width + 16) * (i - (max - min) / 2f), 0);
            }
            else
            {
                (node.AnchorMin, node.AnchorMax, node.Pivot, node.Size) = (Anchor.Top, Anchor.Top, Anchor.Top, new(NumberButtonWidth, 68));
                node.Position = new(i % 3 * NumberStep - NumberStep, -12 - 86 * (i / 3));
            }
            var button = node.AddButton(out var label, 28);
            label.Text = value.ToString(CultureInfo.InvariantCulture);
            button.Click = () => Number ??= IsOver ? null : value;
            ButtonSelectionFeedback.SetAvailable(button, true);
            spawned.Add(node);
        }
        if (few)
        {
            ShowFooter(Math.Max(1100, 400 * count), 139, 251);
            return;
        }
        foreach (var view in cardViews.Values) view.Node.Position -= new Vector2(350 / cardsNode!.Scale.X, 0);
        ground!.Position -= new Vector2(350, 0);
    }

    Node BuildNumberList(int count)
    {
        numericGrid = At("ChoiceNumbers", 1320, 530, 520, 470);
        numericGrid.Surface(Field.WithAlpha(0.96f));
        var view = numericGrid.Add<ScrollView>(view => view.Sensitivity = 55);
        var viewport = new Node("NumberViewport", numericGrid).Stretch(right: count > 15 ? 26 : 0);
        viewport.Add<Clip>();
        var list = new Node("NumberContent", viewport)
        {
            AnchorMin = Anchor.TopLeft,
            AnchorMax = Anchor.TopRight,
            Pivot = Anchor.Top,
            Size = new(0, Math.Max(470, (count + 2) / 3 * 86 + 24)),
        };
        view.Content = list;
        view.VerticalBar = numericGrid.AddScrollBar(8);
        return list;
    }

    static void Show(Button? button, bool on)
    {
        if (button is not null) button.Node.Active = on;
    }

    static void Write(Label? label, string text)
    {
        if (label is not null) (label.Text, label.Font) = (text, Loc.CurrentFont());
    }
}
