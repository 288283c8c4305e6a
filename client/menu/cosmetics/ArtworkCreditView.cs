using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>Names who drew a picture, with a button for each place where the artist can be found.</summary>
public sealed class ArtworkCreditView : Component
{
    const float Height = 64;
    const string WebsiteName = "Artist_Website";

    Label artist = null!;
    Label pending = null!;
    Node icons = null!;
    ScrollView scroll = null!;
    ArtworkCredits.Credit? credit;

    public static ArtworkCreditView Create(Node parent, Vector2 anchor, Vector2 position, float width)
    {
        var node = new Node("ArtworkCredit", parent) { AnchorMin = anchor, AnchorMax = anchor, Position = position, Size = new(width, Height) };
        var view = new ArtworkCreditView();
        view.Build(node);
        node.Add(view);
        view.Show(null);
        return view;
    }

    public void Show(ArtworkCredits.Credit? shown)
    {
        credit = shown;
        icons.DestroyChildren();
        foreach (var link in credit?.Links ?? []) AddIcon(link);
        pending.Node.Active = credit is not { Links.Count: > 0 };
        scroll.HorizontalPosition = 0;
        RefreshLanguage();
    }

    protected override void OnEnabled()
    {
        Loc.Changed += RefreshLanguage;
        RefreshLanguage();
    }

    protected override void OnDisabled() => Loc.Changed -= RefreshLanguage;

    void Build(Node node)
    {
        artist = AddLabel("Artist", node, Anchor.BottomLeft, new(0.57f, 1));
        artist.Alignment = TextAlignment.MiddleLeft;
        var networks = new Node("ArtistNetworks", node) { AnchorMin = new(0.6f, 0), AnchorMax = Anchor.TopRight, OffsetMin = default, OffsetMax = default };
        networks.Add<Picture>(catcher => catcher.Color = Color.Clear);
        networks.Add<Clip>();
        icons = new Node("Icons", networks) { AnchorMin = Anchor.BottomLeft, AnchorMax = Anchor.TopLeft, Pivot = Anchor.Left, Size = default };
        icons.Add<RowLayout>(row => (row.Spacing, row.Alignment, row.ControlWidth, row.ControlHeight) = (8, Anchor.Left, true, true));
        icons.Add<ContentFit>(fit => (fit.Width, fit.Height) = (true, false));
        scroll = networks.Add<ScrollView>(view => (view.Content, view.Horizontal, view.Vertical) = (icons, true, false));
        pending = AddLabel("Pending", networks, Anchor.BottomLeft, Anchor.TopRight);
    }

    void AddIcon(ArtworkCredits.SocialLink link)
    {
        var button = new Node("Artist_" + link.Kind, icons);
        button.Add<LayoutElement>(element => (element.PreferredWidth, element.PreferredHeight) = (Height, Height));
        button.Add<Picture>(catcher => catcher.Color = Color.Clear);
        button.Add<Button>(click => (click.ShowsState, click.Click) = (false, () => App.OpenLink(link.Url)));
        if (ArtistNetworkIcon.LogoPath(link.Kind) is null)
            Between("Globe", button, new(0.21f, 0.32f), new(0.79f, 0.9f)).Add<WebsiteGlobeGraphic>(globe => globe.PointerTarget = false);
        else Between("Symbol", button, new(0.12f, 0.32f), new(0.88f, 0.9f)).Add<ArtistNetworkIcon>().Bind(link.Kind);
        var name = Between("NetworkName", button, default, new(1, 0.31f)).Write(13).Fit(10);
        name.Text = link.Kind == ArtworkCredits.Network.Portfolio ? "Xfolio" : $"{link.Kind}";
    }

    void RefreshLanguage()
    {
        if (!artist.IsAlive() || !pending.IsAlive()) return;
        artist.Text = string.IsNullOrEmpty(credit?.Name) ? Loc.T("artwork.artist_unknown") : Loc.T("artwork.artist", credit.Name);
        pending.Text = Loc.T("artwork.link_pending");
        foreach (var icon in icons.Children)
            if (icon.Name == WebsiteName && icon.Child("NetworkName")?.Get<Label>() is { } caption) caption.Text = Loc.T("artwork.website");
        foreach (var label in Node.GetAllInChildren<Label>(includeInactive: true)) label.Font = Loc.CurrentFont();
    }

    static Label AddLabel(string name, Node parent, Vector2 min, Vector2 max)
    {
        var node = Between(name, parent, min, max);
        (node.OffsetMin, node.OffsetMax) = (new(8, 0), new(-8, 0));
        var label = node.Write(20).Fit(14);
        label.RichText = false;
        return label;
    }

    static Node Between(string name, Node parent, Vector2 min, Vector2 max) =>
        new(name, parent) { AnchorMin = min, AnchorMax = max, OffsetMin = default, OffsetMax = default };
}
