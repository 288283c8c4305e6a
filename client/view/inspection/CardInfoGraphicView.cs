/*
 * Stands in for a label: Show attaches this view to the label's node, and Take switches the label
 * off, turns the card into a document and marks the view dirty. Drawing waits for OnLateUpdate,
 * which builds the nodes once and lays them out as soon as the node has a usable size. Enabling,
 * resizing and a change of language set the same flag, so several changes within a frame cost one
 * layout. LayOut goes through the rows twice, first to measure and then to draw, and reuses the
 * labels and images of earlier layouts.
 */
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

/// <summary>Lays out everything that a card says, with its signs, in the place of a plain label.</summary>
public sealed partial class CardInfoGraphicView : Component
{
    const float LeastWidth = 20;

    Label? source;
    CardDefinition? definition;
    VeskamemStack? stack;
    CardInfoDocument? document;
    /// <summary>
    /// The plain text last shown. It lets Take notice that the same stack now reads differently,
    /// for instance after damage.
    /// </summary>
    string fingerprint = "";
    Node? header;
    Node? viewport;
    Node? content;
    ScrollView? scroll;
    bool externalScroll;
    bool expanded;
    bool dirty;

    /// <param name="scrollContent">The text lies in somebody else's scroll view and takes its full height.</param>
    /// <param name="expanded">Large print.</param>
    public static void Show(Label? label, CardDefinition? card, VeskamemStack? stack, bool scrollContent, bool expanded)
    {
        if (label is null || card is null) return;
        label.Node.GetOrAdd<CardInfoGraphicView>().Take(label, card, stack, scrollContent, expanded);
    }

    /// <summary>Moves the text by what the wheel has turned.</summary>
    public void Scroll(float delta)
    {
        // Content and viewport exist whenever scroll does, as Build makes them together. The
        // turned distance is divided by the hidden height to get a share of the way: with 280
        // hidden and a sensitivity of 28, a delta of 1 moves the position by 0.1.
        if (scroll is not { Enabled: true } || content!.Height - viewport!.Height is not (> 0 and var hidden)) return;
        scroll.VerticalPosition = Math.Clamp(scroll.VerticalPosition + scroll.Sensitivity * delta / hidden, 0, 1);
    }

    protected override void OnEnabled()
    {
        Loc.Changed += Translate;
        dirty = true;
    }

    protected override void OnDisabled() => Loc.Changed -= Translate;

    protected override void OnResized() => dirty = true;

    protected override void OnLateUpdate()
    {
        if (!dirty || document is null || source is null) return;
        var room = Node.Rect.Size;
        // Too little room leaves the view dirty, so the next late update tries again. Height
        // doesn't matter in somebody else's scroll view, because there LayOut sets the height
        // itself.
        if (room.X < LeastWidth || !externalScroll && room.Y < 1) return;
        // Cleared before the layout, so that a resize raised during it can ask for another pass.
        dirty = false;
        Build();
        LayOut(room);
    }

    void Take(Label label, CardDefinition card, VeskamemStack? live, bool scrollContent, bool large)
    {
        // Must be worked out before the next line overwrites the old mode.
        var sameMode = source is not null && externalScroll == scrollContent && expanded == large;
        (source, externalScroll, expanded) = (label, scrollContent, large);
        var text = CardPreviewView.BuildInfo(card, live);
        (label.Text, label.Enabled) = (text, false);
        if (sameMode && definition == card && stack == live && fingerprint == text) return;
        // Another card starts at the top; the same card with new values keeps its scroll position.
        if (definition != card && scroll is not null) content!.Position = Vector2.Zero;
        (definition, stack, fingerprint) = (card, live, text);
        document = CardInfoDocument.Build(card, live);
        dirty = true;
    }

    void Translate()
    {
        if (definition is null || source is null) return;
        source.Font = Loc.CurrentFont();
        // The fingerprint follows the new language, or the next Take would rebuild an unchanged
        // card.
        source.Text = fingerprint = CardPreviewView.BuildInfo(definition, stack);
        document = CardInfoDocument.Build(definition, stack);
        dirty = true;
    }

    void Build()
    {
        if (header is not null) return;
        header = Child("PrintedHeader", Node);
        header.Add<Clip>();
        viewport = Child("PrintedBodyViewport", Node);
        // Can't be seen, but LayOut makes it a pointer target while the text scrolls.
        viewport.Add<Picture>(picture => picture.Color = Color.Clear);
        viewport.Add<Clip>();
        content = Child("PrintedBody", viewport);
        scroll = viewport.Add<ScrollView>(view => (view.Content, view.Viewport, view.Sensitivity) = (content, viewport, 28));
    }

    void LayOut(Vector2 room)
    {
        var size = FontSize(room);
        var headerHeight = HeaderHeight(size, room.X);
        var rowsHeight = Rows(size, room.X, draw: false);
        var bodyHeight = externalScroll ? rowsHeight : Math.Max(1, room.Y - headerHeight);
        Put(header!, 0, 0, room.X, headerHeight);
        Put(viewport!, 0, headerHeight, room.X, bodyHeight);
        content!.Size = new(room.X, rowsHeight);

        // One unit of tolerance keeps a rounding difference from turning scrolling on.
        var scrolls = !externalScroll && rowsHeight > bodyHeight + 1;
        scroll!.Enabled = viewport!.Get<Picture>()!.PointerTarget = scrolls;
        if (!scrolls) content.Position = Vector2.Zero;

        // Drawing hands out pooled labels and images from the start again; those beyond the final
        // indices are left over from a longer text and get hidden.
        labelIndex = imageIndex = 0;
        DrawHeader(size, room.X, headerHeight);
        Rows(size, room.X, draw: true);
        foreach (var label in labels.Skip(labelIndex)) label.Node.Active = false;
        foreach (var image in images.Skip(imageIndex)) image.Node.Active = false;

        if (!externalScroll) return;
        var preferred = Node.GetOrAdd<LayoutElement>();
        // Written only on a real change, so that a settled height doesn't set off layout after
        // layout.
        if (Math.Abs(preferred.PreferredHeight - headerHeight - rowsHeight) > 0.01f) preferred.PreferredHeight = headerHeight + rowsHeight;
    }

    /// <summary>Small print shrinks step by step until everything fits; then the text scrolls.</summary>
    float FontSize(Vector2 room)
    {
        const float Smallest = 14;
        if (expanded) return 32;
        if (MobileUi.On) return 22;
        // Starts at the label's own size, held between 16 and 20: a label of 24 starts at 20, then
        // 19 and 18 are tried, with header and rows measured anew each time.
        var size = Math.Clamp(source!.FontSize, 16, 20);
        if (externalScroll) return size;
        while (size >= Smallest && HeaderHeight(size, room.X) + Rows(size, room.X, draw: false) > room.Y) size--;
        return size;
    }

    static Node Child(string name, Node parent) =>
        new(name, parent) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopLeft, Pivot = Anchor.TopLeft };

    /// <summary>
    /// Callers count y downwards from the top, nodes count it upwards: a body under a header of 40
    /// lies at -40.
    /// </summary>
    static void Put(Node node, float x, float y, float width, float height) =>
        (node.Position, node.Size) = (new(x, -y), new(width, height));
}
