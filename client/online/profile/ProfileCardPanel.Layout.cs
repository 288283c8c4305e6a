using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Online;

public sealed partial class ProfileCardPanel
{
    internal const int Order = 870;
    const float NarrowBelow = 1050;
    const float Margin = 48;

    static readonly Color Gold = new(0.96f, 0.84f, 0.5f);
    static readonly Color Ice = new(0.7f, 0.83f, 1);

    Node safe = null!;
    Node box = null!;
    Node boxHost = null!;
    Node statsArea = null!;
    Node featuredViewport = null!;
    Node featuredRow = null!;
    ScrollView statsScroll = null!;
    ScrollView featuredScroll = null!;
    ProfileBoxView profileBox = null!;
    Label title = null!;
    Label tagText = null!;
    Label statsText = null!;
    Label featuredTitle = null!;
    Label countdown = null!;
    Node closeButton = null!;
    (Vector2 Screen, Rect SafeArea) layoutFor;

    void Build()
    {
        Scenes.Keep(Node);
        Node.Add<Canvas>(canvas => canvas.SortingOrder = Order);
        var veil = new Node("Veil", Node).Stretch();
        veil.Add<Picture>(picture => picture.Color = Color.Black.WithAlpha(0.6f));
        veil.Add<Button>(button => (button.ShowsState, button.Click) = (false, Close));
        safe = new Node("SafeArea", Node).Stretch();
        box = new Node("Card", safe);
        box.Surface(Style.Panel.WithAlpha(1), corner: 24).Add<KeepClear>();

        title = Text("Title", 30, Gold);
        title.Bold = true;
        tagText = Text("PublicTag", 21, Ice);
        boxHost = new("Box", box);
        profileBox = ProfileBoxView.Build(boxHost, Anchor.TopLeft, default, 1);
        (profileBox.Button.Interactable, profileBox.Button.ShowsState) = (false, false);
        BuildStats();
        featuredTitle = Text("FeaturedTitle", Style.Lead, Gold);
        BuildFeatured();
        countdown = Text("Countdown", 22, Ice);
        closeButton = new("Button", box);
        closeButton.AddButton("common.close", Close, 22);
        ApplyLayout();
    }

    Label Text(string name, float size, Color color)
    {
        var label = new Node(name, box).Write(size, color: color).Fit(14);
        label.RichText = false;
        return label;
    }

    void BuildStats()
    {
        statsArea = new("StatsArea", box);
        statsArea.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(Style.Corner), PictureType.Sliced, Style.Raised.WithAlpha(0.55f)));
        var viewport = new Node("Viewport", statsArea).Stretch(16, 12, 16, 12);
        viewport.Add<Clip>();
        var text = new Node("Stats", viewport) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top, Size = default };
        statsText = text.Write(22, TextAlignment.UpperLeft);
        (statsText.RichText, statsText.VerticalOverflow, statsText.LineSpacing) = (false, VerticalOverflow.Overflow, 1.2f);
        text.Add<ContentFit>();
        statsScroll = statsArea.Add<ScrollView>(view => (view.Content, view.Viewport, view.Sensitivity) = (text, viewport, 30));
    }

    void BuildFeatured()
    {
        featuredViewport = new("FeaturedViewport", box);
        featuredViewport.Add<Picture>(catcher => catcher.Color = Color.Clear);
        featuredViewport.Add<Clip>();
        featuredRow = new("Featured", featuredViewport) { AnchorMin = Anchor.BottomLeft, AnchorMax = Anchor.TopLeft, Pivot = Anchor.Left, Size = default };
        featuredRow.Add<RowLayout>(row => (row.Spacing, row.Alignment) = (24, Anchor.Top));
        featuredRow.Add<ContentFit>(fit => (fit.Width, fit.Height) = (true, false));
        featuredScroll = featuredViewport.Add<ScrollView>(view => (view.Content, view.Horizontal, view.Vertical) = (featuredRow, true, false));
    }

    void AddDeck(SavedDeck deck, string code)
    {
        var tile = new Node("Deck", featuredRow) { Size = new(300, 320) };
        tile.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(Style.Corner), PictureType.Sliced, Style.Raised.WithAlpha(0.7f)));
        var art = new Node("Oshi", tile) { AnchorMin = new(0, 0.4f), AnchorMax = Anchor.TopRight, OffsetMin = new(6, 0), OffsetMax = new(-6, -6) }
            .Add<Picture>(picture => (picture.PreserveAspect, picture.PointerTarget, picture.Enabled) = (true, false, false));
        CardArtBinding.WithFoil(art, deck.ArtOf(deck.OshiCardNumber), thumbnail: true, priority: 1);
        var name = new Node("Name", tile) { AnchorMin = new(0, 0.22f), AnchorMax = new(1, 0.4f), OffsetMin = new(8, 0), OffsetMax = new(-8, 0) }.Write(17).Fit(10);
        (name.RichText, name.Text) = (false, deck.Name ?? "");
        var copy = new Node("Button", tile) { AnchorMin = new(0.08f, 0.035f), AnchorMax = new(0.92f, 0.21f), Size = default }.AddButton(out var caption, 18);
        Write(caption, Loc.T("pcard.copy_code"));
        copy.Click = () =>
        {
            WebBrowserBridge.Copy(code);
            Write(caption, Loc.T("pcard.copied"));
        };
    }

    /// <summary>Fits the card into what no notch covers; where that is narrow, everything stands in one column.</summary>
    void ApplyLayout()
    {
        layoutFor = (App.Screen.Size, App.Screen.SafeArea);
        var (screen, free) = layoutFor;
        if (screen.X <= 0 || screen.Y <= 0) return;
        (safe.AnchorMin, safe.AnchorMax, safe.OffsetMin, safe.OffsetMax) = (free.Min / screen, free.Max / screen, default, default);
        var narrow = safe.Width < NarrowBelow;
        var size = narrow ? new Vector2(760, 1120) : new(1420, 860);
        var scale = Math.Clamp(MathF.Min((safe.Width - Margin) / size.X, (safe.Height - Margin) / size.Y), 0.01f, 1);
        (box.Size, box.Scale) = (size, new(scale, scale, 1));

        var line = size.X - 72;
        title.Node.Place(Anchor.Top, new(0, -20), new(line, 48));
        boxHost.Place(Anchor.TopLeft, new(narrow ? 100 : 36, -80), new(ProfileBoxView.Width, ProfileBoxView.Height));
        tagText.Node.Place(Anchor.Top, new(narrow ? 0 : -394, -294), new(560, 32));
        if (narrow)
        {
            statsArea.Place(Anchor.TopLeft, new(30, -336), new(700, 190));
            featuredTitle.Node.Place(Anchor.Top, new(0, -548), new(line, 36));
            featuredViewport.Place(Anchor.TopLeft, new(30, -596), new(700, 398));
        }
        else
        {
            statsArea.Place(Anchor.TopLeft, new(640, -80), new(744, 240));
            featuredTitle.Node.Place(Anchor.Top, new(0, -350), new(line, 36));
            featuredViewport.Place(Anchor.TopLeft, new(36, -394), new(1348, 330));
        }
        countdown.Node.Place(Anchor.Bottom, new(0, 94), new(line, 28));
        closeButton.Place(Anchor.Bottom, new(0, 22), new(240, 56));
    }
}
