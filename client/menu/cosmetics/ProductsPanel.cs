using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>Tells in which products a card comes, and leads to their pages.</summary>
public sealed class ProductsPanel : Component
{
    const int Order = 860;

    static ProductsPanel? instance;

    Node grid = null!;
    Label title = null!;
    Label hint = null!;

    public static void Open(CardDefinition? card)
    {
        if (card is null) return;
        if (!instance.IsAlive())
        {
            instance = new Node(nameof(ProductsPanel)).Add<ProductsPanel>();
            instance.Build();
        }
        instance.Show(card);
    }

    public void Close() => Node.Active = false;

    void Build()
    {
        var box = MenuPanel.Box(MenuPanel.Layer(Node, Order, Close), new(1200, 760));
        title = MenuPanel.Line(box, "Title", 18, 46, 30, DeckGold, bold: true);
        hint = MenuPanel.Line(box, "Hint", 66, 30, 19, Style.Muted);
        grid = new Node("Grid", box).Place(Anchor.Top, new(0, -108), new(1140, 560));
        grid.Add<GridLayout>(layout => (layout.CellSize, layout.Spacing, layout.Alignment) = (new(260, 270), new(16, 16), Anchor.Top));
        MenuPanel.CloseButton(box, Close);
    }

    static Color DeckGold => Decks.DeckShelfView.Gold;

    void Show(CardDefinition card)
    {
        Node.Active = true;
        var products = ProductCatalog.For(card.CardNumber);
        (title.Text, title.Font) = (Loc.T("products.title", CardText.Name(card)), Loc.CurrentFont());
        (hint.Text, hint.Font) = (Loc.T(products.Count > 0 ? "products.hint" : "products.none"), Loc.CurrentFont());
        grid.DestroyChildren();
        foreach (var product in products) AddTile(product);
    }

    void AddTile(ProductCatalog.Product product)
    {
        var tile = new Node("Product", grid);
        tile.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(Style.Corner), PictureType.Sliced, Style.Raised));
        tile.Add<Button>().Click = () =>
        {
            if (!string.IsNullOrEmpty(product.url)) App.OpenLink(product.url);
        };
        var photo = new Node("Photo", tile) { AnchorMin = new(0, 0.22f), AnchorMax = Anchor.TopRight, OffsetMin = new(8, 0), OffsetMax = new(-8, -8) };
        var art = CardArtLibrary.GetByRelativePath(product.image);
        photo.Add<Picture>(picture => (picture.Sprite, picture.PreserveAspect, picture.PointerTarget, picture.Color) = (art, true, false, art is null ? Style.Night : Color.White));
        var name = new Node("Title", tile) { AnchorMin = Anchor.BottomLeft, AnchorMax = new(1, 0.22f), OffsetMin = new(6, 2), OffsetMax = new(-6, 0) };
        name.Write(17).Fit(11).Text = product.title ?? "";
    }
}
