/*
 * Builds the preview as a tree of nodes, with the card's picture above and its text below, and at
 * the end hands the parts to a CardPreviewView on the root.
 */
using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

public sealed partial class CardPreviewView
{
    const float ArtWidth = 272, ArtHeight = 380, InfoHeight = 520, Gap = 8;

    /// <summary>Builds the panel at the left edge of the board, above everything that stands there.</summary>
    public static CardPreviewView Create(Node parent)
    {
        // The height is 380 + 8 + 520 = 908; with one part held at the top and the other at the
        // bottom, the gap of 8 is left between them.
        var root = new Node("CardPreview", parent).Place(Anchor.TopLeft, new(10, -10), new(ArtWidth, ArtHeight + Gap + InfoHeight));
        root.Add<Group>(group => (group.Interactable, group.BlocksPointer) = (false, false));

        var panel = new Node("Panel", root).Place(Anchor.Top, default, new(ArtWidth, ArtHeight));
        var name = new Node("Name", panel).Stretch();
        name.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(11), PictureType.Sliced, Style.Panel));
        var nameText = name.Write(Style.Title, bold: true).Fit(Style.Small);
        var art = new Node("Art", panel).Stretch().Add<Picture>(picture => picture.PreserveAspect = true);

        var info = new Node("Info", root).Place(Anchor.Bottom, default, new(ArtWidth, InfoHeight));
        info.Surface(Style.Panel with { A = 0.97f });
        var infoText = new Node("Text", info).Stretch(14, TextBottom, 14, 12).Write(18, TextAlignment.UpperLeft);
        // The anchors span the lower edge, so the width is a difference to the parent's: 272 - 24
        // = 248, which leaves 12 free on either side.
        var row = new Node("Attached", info) { AnchorMin = Vector2.Zero, AnchorMax = Anchor.BottomRight, Pivot = Anchor.Bottom, Position = new(0, 9), Size = new(-24, AttachedH) };
        row.Add<RowLayout>(layout => layout.Spacing = 5);

        return root.Add<CardPreviewView>(view =>
        {
            (view.Panel, view.Art, view.NameText) = (panel, art, nameText);
            (view.InfoPanel, view.InfoText, view.AttachedRow) = (info, infoText, row);
        });
    }
}
