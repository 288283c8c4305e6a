/*
 * Builds the grid's tiles and lays cards on them. AddTile makes the nodes and wires the clicks
 * once; Bind then runs whenever the grid gives a tile its card, since tiles are used again while
 * scrolling. Tile.Bound ties it together: clicks report it, late pictures are checked against it,
 * and setting it to null makes the next Bind fetch the picture again. ApplyCount also runs without
 * Bind when only the numbers have changed.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.View;

namespace VeskaTCG.Decks;

public sealed partial class CardGridView
{
    const float MarkSize = 24;

    Tile AddTile()
    {
        var node = new Node("Tile", Content).Place(Anchor.TopLeft, default, new(TileW, TileH));
        var plate = node.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(Style.SmallCorner), PictureType.Sliced, Color.Clear));
        var art = new Node("Art", node).Stretch(4, 4, 4, 4).Add<Picture>(picture => (picture.PreserveAspect, picture.PointerTarget) = (true, false));
        var name = new Node("Name", node).Stretch(6, 6, 6, 6).Add<Label>(label =>
            (label.FontSize, label.Alignment, label.Color, label.PointerTarget) = (14, TextAlignment.MiddleCenter, new(1, 1, 1, 0.8f), false));
        var badge = new Node("Count", node).Place(Anchor.TopRight, new(-4, -4), new(38, 30));
        badge.Add<Picture>(picture =>
        {
            MenuSkin.Frame(picture, 30);
            (picture.Color, picture.PointerTarget) = (new(0.1f, 0.06f, 0.2f, 0.92f), false);
        });
        var count = new Node("Text", badge).Stretch().Add<Label>(label =>
        {
            (label.FontSize, label.Bold, label.Alignment) = (20, true, TextAlignment.MiddleCenter);
            (label.Color, label.PointerTarget) = (DeckShelfView.Gold, false);
        });
        badge.Active = false;

        var tile = new Tile(node, plate, art, name, badge, count);
        node.Add<Button>(button =>
        {
            (button.Target, button.Colors) = (art, ChoiceLook.OnPictures);
            // Both the listener and the tile's card are read at the press, not when the tile is
            // made, because the tile will carry many cards in turn.
            button.Click = () => Report(CardClicked);
        });
        node.Add<FinishOnHover>(shine => shine.Art = art);
        node.Add<RightClickRelay>().Clicked = () => Report(CardRightClicked);
        tiles.Add(tile);
        return tile;

        void Report(Action<CardDefinition>? listener)
        {
            if (tile.Bound is { } card) listener?.Invoke(card);
        }
    }

    void Bind(Tile tile, CardDefinition card)
    {
        var printing = Displayed(card);
        // A forced refresh binds tiles that already have their card; those skip the fetch. The
        // printing is compared too, as the same card may now be shown with another picture.
        if (tile.Bound != card || tile.Printing != printing)
        {
            (tile.Bound, tile.Printing) = (card, printing);
            // Comes before the request, so that a picture delivered at once isn't covered by the
            // name again.
            ShowName(true);
            CardArtBinding.WithFoil(tile.Art, printing, thumbnail: true, priority: 1, art =>
            {
                // By the time the picture comes, the tile may have scrolled on to another card;
                // the answer for the old one must not touch the new one's name.
                if (tile.Bound == card) ShowName(art is null);
            });
        }
        // Stands outside the check above, because the count can change while card and printing
        // stay the same.
        ApplyCount(tile);

        // It stands in for the picture until that comes, and for good where there is none.
        void ShowName(bool on) => (tile.Name.Text, tile.Plate.Color) = (on ? CardText.Name(card) : "", on ? ChoiceLook.NoArt.WithAlpha(0.5f) : Color.Clear);
    }

    void ApplyCount(Tile tile)
    {
        CardStatusMarks.Apply(tile.Node, tile.Bound, MarkSize, left: true, ShowReleaseBadges);
        // A tile without a card, or a grid without CountOf, counts as 0, which hides the badge.
        var count = tile.Bound is { } card && CountOf is not null ? CountOf(card) : 0;
        tile.Badge.Active = count > 0;
        if (count > 0) tile.BadgeText.Text = $"{count}";
    }

    /// <summary>One place of the grid, and the card that lies there now.</summary>
    sealed class Tile(Node node, Picture plate, Picture art, Label name, Node badge, Label badgeText)
    {
        public Node Node => node;
        public Picture Plate => plate;
        public Picture Art => art;
        public Label Name => name;
        public Node Badge => badge;
        public Label BadgeText => badgeText;
        public CardDefinition? Bound { get; set; }

        /// <summary>The picture that stands for it.</summary>
        public CardDefinition? Printing { get; set; }
    }
}
