/*
 * Gives derived panels a scrolling list of cards and one large preview that its rows share.
 * AddList must run first, since it makes both the list and the preview that the other instance
 * methods use. AddRow fills the list with buttons and ties each to the preview through
 * PreviewOver; ClearList empties it for a new filling.
 */
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.Qa;

/// <summary>A testers' panel with a list of cards. Beside it, the card under the pointer is shown large.</summary>
public abstract class QaCardListPanel : QaPanel
{
    static readonly Vector2 PreviewSize = new(380, 530);

    Picture preview = null!;

    protected Node List { get; private set; } = null!;

    /// <summary>A line about a card, with its number, name and kind.</summary>
    public static string Describe(CardDefinition? card, bool chosen)
    {
        if (card is null) return "?";
        var kind = card.CardType switch
        {
            CardType.Cheer => $"Cheer {card.Color}",
            CardType.Support => card.SupportSubtype + (card.IsLimited ? " LIMITED" : ""),
            CardType.Veskamem => card.BloomLevel + (card.Hp is { } hp ? $" {hp}HP" : ""),
            _ => "Oshi",
        };
        return $"{(chosen ? "✔ " : "")}<color=#8A8A8A>{card.CardNumber}</color>  {card.Name}  <color=#EDC96B>{kind}</color>";
    }

    protected void AddList(Node box, Vector2 boxPosition, Vector2 position, Vector2 size)
    {
        List = QaUi.Scroll(box, "List", position, size);
        // For a box at X 500 the preview's X is 500 - 380 - 24 = 96, which leaves a gap of 24
        // between them. It is no pointer target, so it can't take the hover from a row.
        preview = QaUi.NewRect(Layer, "Preview", new(boxPosition.X - PreviewSize.X - 24, -275), PreviewSize).Add<Picture>(picture => (picture.PreserveAspect, picture.PointerTarget) = (true, false));
        preview.Node.Active = false;
    }

    protected void ClearList()
    {
        // The preview hangs on Layer, not in the list, so clearing the rows alone would leave it
        // on screen.
        preview.Node.Active = false;
        QaUi.Clear(List);
    }

    /// <summary>Adds a row that does something with a card.</summary>
    protected Button AddRow(string name, CardDefinition card, string text, float y, Vector2 size, Color fill, Vector2 thumbSize, Action click)
    {
        var row = QaUi.Push(List, name, text, new(0, y), size, fill, click, 17);
        var thumb = AddThumb(row.Node, card, new(8, -2), thumbSize);
        var label = QaUi.LabelOf(row);
        label.Alignment = TextAlignment.MiddleLeft;
        // The inset clears the thumbnail, with 8 before it and 10 after: a width of 40 gives 58.
        label.Node.Stretch(left: thumb.Node.Width + 18, right: 8);
        PreviewOver(row.Node, card);
        return row;
    }

    protected static Picture AddThumb(Node parent, CardDefinition card, Vector2 position, Vector2 size) =>
        QaUi.NewRect(parent, "Thumb", position, size).Add<Picture>(picture =>
        {
            (picture.Sprite, picture.PreserveAspect, picture.PointerTarget) = (CardThumbnails.Get(card), true, false);
            picture.Enabled = picture.Sprite is not null;
        });

    protected void PreviewOver(Node node, CardDefinition card) => node.Add<QaHover>(hover =>
    {
        hover.Entered = () =>
        {
            preview.Sprite = CardArtLibrary.Get(card);
            // A card without art hides the preview, so the picture of an earlier card isn't shown
            // for it.
            preview.Node.Active = preview.Sprite is not null;
        };
        hover.Exited = () => preview.Node.Active = false;
    });

    protected static Color Stripe(int row) => Color.White.WithAlpha(row % 2 == 0 ? 0.05f : 0.02f);
}
