/*
 * Builds a card's tree of nodes and hands its parts to a CardView, which fills them when a card is
 * bound. The lights, faces, name and cheer row are anchored as fractions of the card and so follow
 * its size; the count badge sits in the middle with a size of its own. What a blank card must not
 * show starts switched off.
 */
using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Builds the node of a card, ready to be bound. Everything in it grows with the card.</summary>
public static class CardTemplate
{
    /// <summary>
    /// Sets the length of both arrays and the number of cells. A sixth would begin at 5 * 0.192 /
    /// 0.96 = 1, just where the row ends.
    /// </summary>
    const int CheerCells = 5;

    static readonly Vector2 Standing = new(100, 140);
    static readonly Color Night = new(0.035f, 0.05f, 0.1f, 0.94f);
    static readonly Color Paper = new(0.97f, 0.96f, 0.93f);

    public static CardView Create(Node? parent, string name = "Card")
    {
        var card = new Node(name, parent) { Size = Standing };
        var glow = Around(card, "Glow", new(CardLight.Aura));
        var name_ = Name(card);
        var art = Face(card, "Art");
        var back = Face(card, "Back");
        var highlight = Around(card, "Highlight", CardLight.Ring);
        highlight.Color = new(0.38f, 0.82f, 1);
        var markers = new Node("Markers", card).Stretch();
        var (row, swatches, counts) = Cheers(card);
        var (badge, count) = Badge(card);
        // Art is not in this list because its node stays active while Face leaves its picture
        // disabled. Back is off in both ways, so showing it takes both the node and the picture.
        foreach (var hidden in new[] { glow.Node, back.Node, highlight.Node, row, badge }) hidden.Active = false;
        return card.Add<CardView>(view =>
        {
            (view.Art, view.Back, view.NameText) = (art, back, name_);
            (view.Glow, view.Highlight, view.MarkerLayer) = (glow, highlight, markers);
            (view.CheerRow, view.CheerSwatches, view.CheerCounts) = (row, swatches, counts);
            (view.CountBadge, view.CountText) = (badge, count);
        });
    }

    /// <summary>
    /// The picture starts disabled, so that an empty one does not hide the name plate that fills
    /// the same space.
    /// </summary>
    static Picture Face(Node card, string name) =>
        new Node(name, card).Stretch().Add<Picture>(picture => (picture.PreserveAspect, picture.Enabled) = (true, false));

    /// <summary>A prepared light whose card-shaped middle lies exactly on the card.</summary>
    static Picture Around(Node card, string name, Sprite light)
    {
        // Turns the reach into fractions of the card's two sides. Were it a tenth of the width,
        // the light would run from -0.1 to 1.1 across; with a Size of zero the anchors alone
        // decide, and the light scales with the card.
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

    static (Node Row, Picture[] Swatches, Label[] Counts) Cheers(Node card)
    {
        // Both are fractions of the card's width, but the cells are anchored in a row that spans
        // 0.98 - 0.02 = 0.96 of it, hence the division below. The first orb runs from 0 to 0.177
        // of the row, the fifth from 0.8 to 0.977. Whoever changes the row's anchors must change
        // the 0.96 too.
        const float Cell = 0.192f, Orb = 0.17f;
        var row = new Node("Cheers", card) { AnchorMin = new(0.02f, 0.015f), AnchorMax = new(0.98f, 0.145f), Size = default };
        var swatches = new Picture[CheerCells];
        var counts = new Label[CheerCells];
        for (var i = 0; i < CheerCells; i++)
        {
            var cell = new Node("Cheer", row) { AnchorMin = new(i * Cell / 0.96f, 0), AnchorMax = new((i * Cell + Orb) / 0.96f, 1), Size = default };
            swatches[i] = new Node("Orb", cell).Stretch().Add<Picture>(picture =>
                (picture.Sprite, picture.PreserveAspect, picture.PointerTarget) = (Dot, true, false));
            // The number hangs over the orb's lower right corner. On a card 100 wide the orb takes
            // 17 units and the label ends at 21.25, about 2 units inside the next cell, which
            // starts at 19.2.
            var number = new Node("Count", cell) { AnchorMin = new(0.3f, -0.18f), AnchorMax = new(1.25f, 0.72f), Size = default };
            counts[i] = number.Add<Label>(label =>
            {
                (label.BestFit, label.MinSize, label.MaxSize) = (true, 8, 40);
                (label.Alignment, label.Bold, label.Color, label.PointerTarget) = (TextAlignment.LowerRight, true, Color.White, false);
            });
            number.Add<Outline>(line => (line.Color, line.Offset) = (new(0.02f, 0.03f, 0.08f, 0.95f), new(1.4f, -1.4f)));
        }
        return (row, swatches, counts);
    }

    static (Node Badge, Label Count) Badge(Node card)
    {
        // Both anchors meet in the card's centre, so Size is the true size here and not a
        // difference.
        var badge = new Node("Count", card) { AnchorMin = new(0.5f, 0.5f), AnchorMax = new(0.5f, 0.5f), Size = new(48, 32) };
        badge.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color, picture.PointerTarget) = (SoftShape.Rectangle(15), PictureType.Sliced, Night, false));
        // The frame has the plate's corner radius of 15, so that it follows the edge.
        new Node("Rim", badge).Stretch().Add<Picture>(picture =>
            (picture.Sprite, picture.Type, picture.Color, picture.PointerTarget) = (SoftShape.Frame(15, 1.5f), PictureType.Sliced, Paper.WithAlpha(0.5f), false));
        var count = new Node("Number", badge).Stretch().Add<Label>(label =>
            (label.FontSize, label.Alignment, label.Bold, label.Color, label.PointerTarget) = (22, TextAlignment.MiddleCenter, true, Paper, false));
        return (badge, count);
    }

    /// <summary>
    /// Painted once and shared by the cheer cells of all cards. A radius of 30 in a 64 pixel square
    /// leaves 2 pixels around the circle for its smoothed edge.
    /// </summary>
    static Sprite Dot { get; } = new(Texture.Paint(64, 64, canvas =>
    {
        using var paint = new SkiaSharp.SKPaint { IsAntialias = true, Color = SkiaSharp.SKColors.White };
        canvas.DrawCircle(32, 32, 30, paint);
    }, "cheer"));
}
