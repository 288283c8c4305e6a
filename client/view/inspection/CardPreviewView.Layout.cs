using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

public sealed partial class CardPreviewView
{
    const float ArtWidth = 272, ArtHeight = 380, InfoHeight = 520, Gap = 8, Margin = 10, Print = 0.72f;

    /// <summary>Builds the panel at the left edge of the board, above everything that stands there.</summary>
    public static CardPreviewView Create(Node parent)
    {
        var root = new Node("CardPreview", parent).Stretch();
        root.Add<Group>(group => (group.Interactable, group.BlocksPointer) = (false, false));

        var panel = new Node("Panel", root).Place(Anchor.TopLeft, new(Margin, -Margin), new(ArtWidth, ArtHeight));
        panel.Add<KeepClear>();
        var name = new Node("Name", panel).Stretch();
        name.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(11), PictureType.Sliced, Style.Panel));
        var nameText = name.Write(Style.Title, bold: true).Fit(Style.Small);
        var art = new Node("Art", panel).Stretch().Add<Picture>(picture => picture.PreserveAspect = true);

        var info = new Node("Info", root).Place(Anchor.TopLeft, new(Margin, -Margin - ArtHeight - Gap), new(ArtWidth, InfoHeight));
        // Lies behind the card as well: the game log would show between the two.
        info.SetAsFirstChild();
        new Node("Behind", info).Stretch(-Gap / 2, -Gap / 2, -Gap / 2, -2 * Gap).Add<Picture>(picture => (picture.Color, picture.PointerTarget) = (Style.Panel with { A = 1 }, false));
        info.Surface(Style.Panel with { A = 1 }).Add<KeepClear>();
        // Printed small, as on a card: a line holds more words.
        var page = new Node("Page", info).Place(Anchor.TopLeft, default, new Vector2(ArtWidth, InfoHeight) / Print);
        page.Scale = new(Print);
        var infoText = new Node("Text", page).Stretch(12, TextBottom, 12, 14).Write(Style.Body, TextAlignment.UpperLeft);
        var row = new Node("Attached", page) { AnchorMin = Vector2.Zero, AnchorMax = Anchor.BottomRight, Pivot = Anchor.Bottom, Position = new(0, 9), Size = new(-24, AttachedH) };
        row.Add<RowLayout>(layout => layout.Spacing = AttachedGap);

        return root.Add<CardPreviewView>(view =>
        {
            (view.Panel, view.Art, view.NameText) = (panel, art, nameText);
            (view.InfoPanel, view.InfoText, view.AttachedRow) = (info, infoText, row);
        });
    }

    /// <summary>An overlay's cards reach below the preview: it shows them from the other side.</summary>
    void KeepOffPointer() => Side(Pointer.Position.X < App.Screen.Size.X / 2 ? Anchor.TopRight : Anchor.TopLeft);

    void Side(Vector2 corner)
    {
        foreach (var part in new[] { Panel, InfoPanel })
        {
            (part.AnchorMin, part.AnchorMax, part.Pivot) = (corner, corner, corner);
            part.Position = part.Position with { X = corner == Anchor.TopLeft ? Margin : -Margin };
        }
    }
}
