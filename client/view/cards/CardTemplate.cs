using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Builds the node of a card, ready to be bound. Everything in it grows with the card.</summary>
public static class CardTemplate
{
    const int CheerCells = 5;

    static readonly Vector2 Standing = new(100, 140);
    static readonly Color Night = new(0.035f, 0.05f, 0.1f, 0.94f);
    static readonly Color Paper = new(0.97f, 0.96f, 0.93f);

    public static CardView Create(Node? parent, string name = "Card")
    {
        var card = new Node(name, parent) { Size = Standing };
        var body = new Node("Body", card) { Size = Standing };
        var glow = Around(body, "Glow", new(CardLight.Aura));
        var nameText = Name(body);
        var art = Face(body, "Art");
        var back = Face(body, "Back");
        var highlight = Around(body, "Highlight", CardLight.Ring);
        highlight.Color = new(0.38f, 0.82f, 1);
        var (row, swatches, counts) = Cheers(body);
        var markers = new Node("Markers", card) { Size = default };
        var (badge, count) = Badge(card);
        foreach (var hidden in new[] { glow.Node, back.Node, highlight.Node, row, badge }) hidden.Active = false;
        return card.Add<CardView>(view =>
        {
            (view.Body, view.Art, view.Back, view.NameText) = (body, art, back, nameText);
            (view.Glow, view.Highlight, view.MarkerLayer) = (glow, highlight, markers);
            (view.CheerRow, view.CheerSwatches, view.CheerCounts) = (row, swatches, counts);
            (view.CountBadge, view.CountText) = (badge, count);
        });
    }

    static Picture Face(Node card, string name) =>
        new Node(name, card).Stretch().Add<Picture>(picture => (picture.PreserveAspect, picture.Enabled) = (true, false));

    /// <summary>A prepared light whose card-shaped middle lies exactly on the card.</summary>
    static Picture Around(Node card, string name, Sprite light)
    {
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

    /// <summary>Along the lower edge: a sign for each colour, and its number beside it.</summary>
    static (Node Row, Picture[] Swatches, Label[] Counts) Cheers(Node body)
    {
        const float Step = 1f / CheerCells;
        var row = new Node("Cheers", body) { AnchorMin = new(0.03f, 0.012f), AnchorMax = new(0.97f, 0.142f), Size = default };
        var swatches = new Picture[CheerCells];
        var counts = new Label[CheerCells];
        for (var i = 0; i < CheerCells; i++)
        {
            var cell = new Node("Cheer", row) { AnchorMin = new(i * Step, 0), AnchorMax = new((i + 1) * Step, 1), Size = default };
            swatches[i] = new Node("Orb", cell) { AnchorMin = new(0, 0.1f), AnchorMax = new(0.84f, 1), Size = default }.Add<Picture>(picture =>
                (picture.Sprite, picture.PreserveAspect, picture.PointerTarget) = (Token, true, false));
            var number = new Node("Count", cell) { AnchorMin = new(0.3f, -0.12f), AnchorMax = new(1.02f, 0.6f), Size = default };
            counts[i] = number.Add<Label>(label =>
            {
                (label.BestFit, label.MinSize, label.MaxSize) = (true, 8, 40);
                (label.Alignment, label.Bold, label.Color, label.PointerTarget) = (TextAlignment.MiddleRight, true, Color.White, false);
            });
            number.Add<Outline>(line => (line.Color, line.Offset) = (new(0.02f, 0.03f, 0.08f, 0.95f), new(1.2f, -1.2f)));
        }
        return (row, swatches, counts);
    }

    static (Node Badge, Label Count) Badge(Node card)
    {
        var badge = new Node("Count", card) { AnchorMin = new(0.5f, 0.5f), AnchorMax = new(0.5f, 0.5f), Size = new(48, 32) };
        badge.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color, picture.PointerTarget) = (SoftShape.Rectangle(15), PictureType.Sliced, Night, false));
        new Node("Rim", badge).Stretch().Add<Picture>(picture =>
            (picture.Sprite, picture.Type, picture.Color, picture.PointerTarget) = (SoftShape.Frame(15, 1.5f), PictureType.Sliced, Paper.WithAlpha(0.5f), false));
        var count = new Node("Number", badge).Stretch().Add<Label>(label =>
            (label.FontSize, label.Alignment, label.Bold, label.Color, label.PointerTarget) = (22, TextAlignment.MiddleCenter, true, Paper, false));
        return (badge, count);
    }

    /// <summary>A disc with a small card on it: for attached cards that are no cheers.</summary>
    static Sprite Token { get; } = new(Texture.Paint(96, 96, canvas =>
    {
        using var paint = new SkiaSharp.SKPaint { IsAntialias = true, Color = new(60, 62, 74) };
        canvas.DrawCircle(48, 48, 45, paint);
        paint.Color = SkiaSharp.SKColors.White;
        canvas.DrawCircle(48, 48, 40, paint);
        paint.Color = new(70, 72, 84);
        canvas.DrawRoundRect(33, 26, 30, 43, 5, 5, paint);
    }, "attached card"));
}
