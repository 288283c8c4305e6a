/*
 * Builds the whole node tree of a card and hands its parts to a new CardView, which later fills,
 * shows and moves them. Create stacks the layers from back to front inside Body, then hangs the
 * damage markers and the count badge on the card node itself. Nothing here knows a card's data:
 * texts are empty, cells lie on top of each other and optional parts are off until CardView binds
 * something.
 */
using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Builds the node of a card, ready to be bound. Everything in it grows with the card.</summary>
public static class CardTemplate
{
    /// <summary>
    /// Room for five groups of attached cards. CardView keeps one cell for supports when there are
    /// some, which leaves four for cheer colours.
    /// </summary>
    const int CheerCells = 5;

    /// <summary>
    /// A starting size; CardView fits Body to the node's real size whenever that changes.
    /// </summary>
    static readonly Vector2 Standing = new(100, 140);
    static readonly Color Night = new(0.035f, 0.05f, 0.1f, 0.94f);
    static readonly Color Paper = new(0.97f, 0.96f, 0.93f);

    public static CardView Create(Node? parent, string name = "Card")
    {
        var card = new Node(name, parent) { Size = Standing };
        var body = new Node("Body", card) { Size = Standing };
        // The order of creation is the order of the layers: light at the back, then the name
        // plate, which the art covers, then the back, the ring and the tray.
        var glow = Around(body, "Glow", new(CardLight.Aura));
        var nameText = Name(body);
        var art = Face(body, "Art");
        var back = Face(body, "Back");
        var highlight = Around(body, "Highlight", CardLight.Ring);
        highlight.Color = new(0.38f, 0.82f, 1);
        var (row, health, swatches, counts) = Tray(body);
        // Outside Body, so that CardView can turn the layer against the card's rotation and Body's
        // scale does not shrink it. Without a size of its own, the layer is a single point from
        // which marker offsets are measured.
        var markers = new Node("Markers", card) { Size = default };
        var (badge, count) = Badge(card);
        // These parts depend on what is bound, so a fresh card shows none of them until CardView
        // switches them on.
        foreach (var hidden in new[] { glow.Node, back.Node, highlight.Node, row, badge }) hidden.Active = false;
        return card.Add<CardView>(view =>
        {
            (view.Body, view.Art, view.Back, view.NameText) = (body, art, back, nameText);
            (view.Glow, view.Highlight, view.MarkerLayer) = (glow, highlight, markers);
            (view.CheerRow, view.HealthText, view.CheerSwatches, view.CheerCounts) = (row, health, swatches, counts);
            (view.CountBadge, view.CountText) = (badge, count);
        });
    }

    /// <summary>
    /// The Picture starts disabled, so a face that has no image yet draws nothing over the name
    /// plate.
    /// </summary>
    static Picture Face(Node card, string name) =>
        new Node(name, card).Stretch().Add<Picture>(picture => (picture.PreserveAspect, picture.Enabled) = (true, false));

    /// <summary>A prepared light whose card-shaped middle lies exactly on the card.</summary>
    static Picture Around(Node card, string name, Sprite light)
    {
        // The light's reach as a share of each side, since anchors are fractions of the parent. A
        // reach of a tenth of the width gives anchors from -0.1 to 1.1, a light 1.2 times as wide
        // as the card at any size.
        var reach = new Vector2(CardLight.Reach / CardGeometry3D.Width, CardLight.Reach / CardGeometry3D.Height);
        var node = new Node(name, card) { AnchorMin = -reach, AnchorMax = Vector2.One + reach, Size = default };
        return node.Add<Picture>(picture => (picture.Sprite, picture.PointerTarget) = (light, false));
    }

    /// <summary>A blank card with its name, until the picture is there.</summary>
    static Label Name(Node card)
    {
        var node = new Node("Name", card).Stretch();
        node.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(5), PictureType.Sliced, new(0.16f, 0.19f, 0.3f)));
        return node.Add<Label>(label =>
        {
            (label.BestFit, label.MinSize, label.MaxSize) = (true, 9, 22);
            (label.Alignment, label.Bold, label.Color, label.PointerTarget) = (TextAlignment.MiddleCenter, true, Paper, false);
        });
    }

    /// <summary>A dark tray with the HP left, and a sign for each colour with its number beside it.</summary>
    static (Node Row, Label Health, Picture[] Swatches, Label[] Counts) Tray(Node body)
    {
        const float Height = CheerTray.Height, Orb = Height - 8;
        // The width is provisional: CardView.ShowHealth sets it from the HP text and the number of
        // visible cells. The health label likewise starts with no width.
        var row = new Node("Cheers", body) { Size = new(Height) };
        Pill(row, Height / 2, Night.WithAlpha(1), Style.Gold.WithAlpha(0.7f));
        var health = new Node("Health", row).Place(Anchor.Left, new(CheerTray.Ends, 0), new(0, Height)).Add<Label>(label =>
        {
            // Its room is measured at this size, also where a phone enlarges other texts.
            (label.FontSize, label.BestFit, label.MinSize, label.MaxSize) = (28, true, 12, 28);
            (label.Alignment, label.Bold, label.Color, label.PointerTarget) = (TextAlignment.MiddleLeft, true, Color.White, false);
        });
        // Both arrays share one index per cell, and CardView.ShowCell relies on that. It also
        // switches a cell on or off through the orb's parent, so the orb has to stay a direct
        // child of the cell.
        var swatches = new Picture[CheerCells];
        var counts = new Label[CheerCells];
        for (var i = 0; i < CheerCells; i++)
        {
            // All cells start at the same place; ShowHealth spreads out those that are active.
            var cell = new Node("Cheer", row).Place(Anchor.Left, default, new(CheerTray.Cell, Height));
            // Token is the sprite CardView remembers before it first overwrites a cell, and shows
            // again for attached supports.
            swatches[i] = new Node("Orb", cell).Place(Anchor.Left, default, new(Orb)).Add<Picture>(picture =>
                (picture.Sprite, picture.PreserveAspect, picture.PointerTarget) = (Token, true, false));
            // The number gets what the orb leaves of the cell's width.
            counts[i] = new Node("Count", cell).Stretch(left: Orb).Add<Label>(label =>
            {
                (label.BestFit, label.MinSize, label.MaxSize) = (true, 12, 26);
                (label.Alignment, label.Bold, label.Color, label.PointerTarget) = (TextAlignment.MiddleCenter, true, Color.White, false);
            });
        }
        return (row, health, swatches, counts);
    }

    /// <summary>
    /// Call it before adding other children, so that the rim lies beneath them. Both pictures are
    /// sliced, which keeps the corners round when the tray is widened.
    /// </summary>
    static void Pill(Node node, float corner, Color ground, Color rim)
    {
        node.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color, picture.PointerTarget) = (SoftShape.Rectangle(corner), PictureType.Sliced, ground, false));
        new Node("Rim", node).Stretch().Add<Picture>(picture =>
            (picture.Sprite, picture.Type, picture.Color, picture.PointerTarget) = (SoftShape.Frame(corner, 1.5f), PictureType.Sliced, rim, false));
    }

    static (Node Badge, Label Count) Badge(Node card)
    {
        // Fixed to the card's centre and outside Body, so it can be kept upright and is not scaled
        // with a resting card.
        var badge = new Node("Count", card) { AnchorMin = new(0.5f, 0.5f), AnchorMax = new(0.5f, 0.5f), Size = new(48, 32) };
        Pill(badge, 15, Night, Paper.WithAlpha(0.5f));
        var count = new Node("Number", badge).Stretch().Add<Label>(label =>
            (label.FontSize, label.Alignment, label.Bold, label.Color, label.PointerTarget) = (22, TextAlignment.MiddleCenter, true, Paper, false));
        return (badge, count);
    }

    /// <summary>A disc with a small card on it: for attached cards that are no cheers.</summary>
    static Sprite Token { get; } = new(Texture.Paint(96, 96, canvas =>
    {
        // The dark disc of radius 45 under the white one of 40 leaves a rim 5 wide, and 3 clear
        // pixels remain to the canvas edge for smoothing.
        using var paint = new SkiaSharp.SKPaint { IsAntialias = true, Color = new(60, 62, 74) };
        canvas.DrawCircle(48, 48, 45, paint);
        paint.Color = SkiaSharp.SKColors.White;
        canvas.DrawCircle(48, 48, 40, paint);
        paint.Color = new(70, 72, 84);
        canvas.DrawRoundRect(33, 26, 30, 43, 5, 5, paint);
    }, "attached card"));
}
