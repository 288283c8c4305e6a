using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>Tells in which products a card comes, and leads to the pages of those that have one.</summary>
public sealed class ProductsPanel : Component
{
    const int Order = 860;

    static ProductsPanel? instance;

    Node grid = null!;
    ScrollView scroll = null!;
    Label title = null!;
    Label hint = null!;

    public static void Open(CardDefinition? card)
    {
        if (card is not null) Instance.Show(Loc.T("products.title", CardText.Name(card)), "products.hint", ProductCatalog.For(card.CardNumber));
    }

    public static void OpenAll() => Instance.Show(Loc.T("menu.products"), "products.all", ProductCatalog.All);

    public void Close() => Node.Active = false;

    static ProductsPanel Instance => instance.IsAlive() ? instance : instance = new Node(nameof(ProductsPanel)).Add<ProductsPanel>().Build();

    ProductsPanel Build()
    {
        var box = MenuPanel.Box(MenuPanel.Layer(Node, Order, Close), new(1200, 760));
        title = MenuPanel.Line(box, "Title", 18, 46, 30, Style.Gold, bold: true);
        hint = MenuPanel.Line(box, "Hint", 66, 30, 19, Style.Muted);
        var window = new Node("Viewport", box).Place(Anchor.Top, new(0, -108), new(1140, 560));
        window.Add<Picture>(catcher => catcher.Color = Color.Clear);
        window.Add<Clip>();
        grid = new Node("Grid", window).Place(Anchor.Top, default, window.Size);
        grid.Add<GridLayout>(layout => (layout.CellSize, layout.Spacing, layout.Alignment) = (new(260, 270), new(16, 16), Anchor.Top));
        grid.Add<ContentFit>();
        scroll = window.Add<ScrollView>(view => (view.Content, view.Horizontal, view.Sensitivity, view.VerticalBar) = (grid, false, 80, window.AddScrollBar()));
        MenuPanel.CloseButton(box, Close);
        return this;
    }

    void Show(string heading, string hintKey, IReadOnlyCollection<ProductCatalog.Product> products)
    {
        Node.Active = true;
        (title.Text, title.Font) = (heading, Loc.CurrentFont());
        (hint.Text, hint.Font) = (Loc.T(products.Count > 0 ? hintKey : "products.none"), Loc.CurrentFont());
        grid.DestroyChildren();
        foreach (var product in products) AddTile(product);
        scroll.VerticalPosition = 1;
    }

    void AddTile(ProductCatalog.Product product)
    {
        var tile = new Node("Product", grid);
        tile.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(Style.Corner), PictureType.Sliced, Style.Raised));
        if (product.url is { Length: > 0 } page) tile.Add<Button>().Click = () => App.OpenLink(page);
        var photo = new Node("Photo", tile) { AnchorMin = new(0, 0.22f), AnchorMax = Anchor.TopRight, OffsetMin = new(8, 0), OffsetMax = new(-8, -8) };
        var art = CardArtLibrary.GetWithCards(product.image);
        photo.Add<Picture>(picture => (picture.Sprite, picture.PreserveAspect, picture.PointerTarget, picture.Color) = (art, true, false, art is null ? Style.Night : Color.White));
        var name = new Node("Title", tile) { AnchorMin = Anchor.BottomLeft, AnchorMax = new(1, 0.22f), OffsetMin = new(6, 2), OffsetMax = new(-6, 0) };
        name.Write(17).Fit(11).Text = product.title ?? "";
    }
}
