/*
 * Builds the inspector's nodes: a dim backdrop, and over it a window with the title, the card on
 * the left, scrolling text on the right and a strip of attached cards under the text. Build runs
 * once, from OnCreated, and fills the fields that the rest of the class uses without null checks.
 * Panels are placed by shares of their parent through Part, with separate shares for phones.
 * AddAttached is called later, for each card of the strip when that is rebuilt.
 */
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

public sealed partial class BattleCardInspector
{
    /// <summary>
    /// Width over height, about 0.716.
    /// </summary>
    const float CardProportions = 63f / 88;

    Group group = null!;
    Node window = null!;
    Node attachments = null!;
    Node attachedContent = null!;
    Picture art = null!;
    Label title = null!;
    Label info = null!;
    Label closeLabel = null!;
    ScrollView textScroll = null!;
    CardSurface25D surface = null!;
    CardPreviewFlip flip = null!;

    void Build()
    {
        // Read once; the panels keep the shares chosen here for as long as the inspector lives.
        var phone = MobileUi.On;
        group = Node.Add<Group>();
        var dim = Part("InspectorDim", Node, 0, 0, 1, 1);
        dim.Add<Picture>(picture => picture.Color = new(0.015f, 0.018f, 0.035f, 0.88f));
        // The backdrop is itself a button, so a click beside the window closes the inspector.
        dim.Add<Button>(button => (button.Click, button.ShowsState) = (Hide, false));

        window = Part("InspectorSurface", Node, 0.09f, 0.07f, 0.91f, 0.93f);
        window.Surface(new(0.035f, 0.045f, 0.075f, 0.98f), corner: 24).Add<KeepClear>();
        title = Part("InspectorTitle", window, 0.035f, 0.91f, 0.81f, 0.985f).Write(28, TextAlignment.MiddleLeft, Color.White, bold: true).Fit(18);
        var close = Part("InspectorClose", window, 0.83f, 0.92f, 0.97f, 0.975f);
        close.AddButton(out closeLabel, 20, new(0.14f, 0.16f, 0.24f)).Click = Hide;
        closeLabel.Node.Name = "InspectorCloseText";

        BuildCard(phone);
        BuildText(phone);
        BuildAttachments(phone);
    }

    void BuildCard(bool phone)
    {
        var area = phone ? Part("InspectorCardArea", window, 0.035f, 0.13f, 0.455f, 0.89f) : Part("InspectorCardArea", window, 0.055f, 0.13f, 0.425f, 0.86f);
        var picture = new Node("InspectorArt", area);
        var room = area.Rect.Size;
        // Fits the largest card into the area. In 400 by 500 the height rules and the card is 358
        // wide; in 300 by 500 the width rules and it is 419 high. The area is measured only here.
        picture.Size = room.X / room.Y > CardProportions ? new(room.Y * CardProportions, room.Y) : new(room.X, room.X / CardProportions);
        art = picture.Add<Picture>(picture => picture.PreserveAspect = true);
        surface = picture.Add<CardSurface25D>();
        // There is no back picture; the other side is handled by the flip, which is set up with
        // this surface below.
        surface.Setup(art, null);
        surface.SetLarge(true);
        // Stays off until Open enables it, and Hide turns it off again.
        surface.Enabled = false;
        flip = Node.Add<CardPreviewFlip>();
        flip.Setup(surface, window, new(0.245f, 0.045f));
    }

    void BuildText(bool phone)
    {
        var reading = phone ? Part("InspectorReading", window, 0.48f, 0.2f, 0.965f, 0.9f) : Part("InspectorReading", window, 0.49f, 0.23f, 0.96f, 0.88f);
        reading.Surface(new(0.02f, 0.025f, 0.045f, 0.95f), shadow: false);
        var viewport = Part("InspectorTextViewport", reading, 0, 0, 1, 1).Stretch(24, 16, 24, 16);
        viewport.Add<Clip>();
        // Anchored along the viewport's top edge with no extra size, it is as wide as the
        // viewport; ContentFit gives it the text's height, which grows downwards from the top
        // pivot.
        var content = new Node("InspectorTextContent", viewport) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top, Size = default };
        info = content.Write(24, TextAlignment.UpperLeft, new(0.94f, 0.95f, 0.98f));
        info.VerticalOverflow = VerticalOverflow.Overflow;
        content.Add<ContentFit>();
        textScroll = reading.Add<ScrollView>(view => (view.Content, view.Sensitivity) = (content, 60));
        textScroll.VerticalBar = reading.AddScrollBar(8);
    }

    void BuildAttachments(bool phone)
    {
        attachments = phone ? Part("InspectorAttachments", window, 0.48f, 0.035f, 0.965f, 0.18f) : Part("InspectorAttachments", window, 0.49f, 0.04f, 0.96f, 0.21f);
        attachments.Surface(new(0.025f, 0.03f, 0.05f, 0.8f), shadow: false);
        var viewport = Part("InspectorAttachmentViewport", attachments, 0, 0, 1, 1).Stretch(8, 2, 8, 2);
        viewport.Add<Clip>();
        // The same idea lying on its side: full viewport height, fixed at the left edge, with a
        // width that follows the cards in the row.
        attachedContent = new Node("InspectorAttachmentContent", viewport) { AnchorMin = Vector2.Zero, AnchorMax = Anchor.TopLeft, Pivot = Anchor.Left, Size = default };
        attachedContent.Add<RowLayout>(row =>
            (row.Spacing, row.Padding, row.Alignment, row.ControlWidth, row.ControlHeight) = (10, new(6), Anchor.Left, true, true));
        attachedContent.Add<ContentFit>(fit => (fit.Width, fit.Height) = (true, false));
        attachments.Add<ScrollView>(view => (view.Content, view.Horizontal, view.Vertical) = (attachedContent, true, false));
    }

    /// <summary>
    /// Adds a card to the strip. Its button holds on to this definition, so a click reads the card
    /// that was drawn, whatever the stack has become since.
    /// </summary>
    void AddAttached(CardDefinition card)
    {
        var node = new Node("InspectorAttachment", attachedContent);
        // 76 by 106 is about 0.717, so the card's proportions nearly fill the cell.
        node.Add<LayoutElement>(element => (element.PreferredWidth, element.PreferredHeight) = (76, 106));
        var picture = node.Add<Picture>(picture => picture.PreserveAspect = true);
        CardArtBinding.WithFoil(picture, card, thumbnail: true, priority: 2);
        var button = node.Add<Button>();
        button.Click = () => Read(card);
        ButtonSelectionFeedback.Attach(button);
    }

    /// <summary>
    /// The shares run left, bottom, right, top, counted from the parent's lower left corner. With
    /// no size added the node fills just that part: 0.09 to 0.91 is 82% of the width.
    /// </summary>
    static Node Part(string name, Node parent, float left, float bottom, float right, float top) =>
        new(name, parent) { AnchorMin = new(left, bottom), AnchorMax = new(right, top), Size = default };
}
