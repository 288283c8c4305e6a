using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTCG.Decks;

/// <summary>Shows the deck that the player has chosen to play with, and remembers it.</summary>
public sealed class DeckBoxView : Component
{
    const string LargeBox = "Btn_HubDeck";
    const float PreviewScale = 1.3f;
    const float CardAspect = 63 / 88f;
    const float Margin = 32;
    const float Reserved = 112;

    bool hasOshi;
    Picture? showcaseFrame;

    // What the screen supplies.
    public Picture? Art { get; set; }
    public Label? Label { get; set; }
    public Node? EmptyMark { get; set; }

    /// <summary>The box shows the card large, as a body that moves.</summary>
    public bool FullArt { get; set; }

    /// <summary>The deck remembered under a key. None when it was deleted since.</summary>
    public static SavedDeck? Load(string key) => App.Preferences.GetText(key) is { Length: > 0 } id ? DeckStorage.ById(id) : null;

    public static void Remember(string key, SavedDeck? deck)
    {
        App.Preferences.Set(key, deck?.Id ?? "");
        App.Preferences.Save();
    }

    /// <summary>Makes a node stand for the deck that is still to be chosen: a card's back, with a plus on it.</summary>
    public static void DrawEmptyMark(Node mark)
    {
        var back = new Node("Back", mark).Stretch();
        back.Add<Clip>(clip => clip.Corner = 0.05f * mark.Width);
        var picture = new Node("Picture", back).Stretch().Add<Picture>(picture => (picture.Tint, picture.PointerTarget) = (new(0.62f, 0.62f, 0.72f), false));
        CardArtBinding.Path(picture, CardArtLibrary.CardBackFile, thumbnail: false, priority: 1);
        var disc = new Node("Plus", mark) { Size = new(0.36f * mark.Width) };
        Paint(disc, disc.Width / 2, Style.Act);
        foreach (var bar in new Vector2[] { new(0.46f, 0.08f), new(0.08f, 0.46f) }) Paint(new("Bar", disc) { Size = bar * disc.Width }, 4, Style.Paper);

        static void Paint(Node node, float corner, Color color) =>
            node.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color, picture.PointerTarget) = (SoftShape.Rectangle(corner), PictureType.Sliced, color, false));
    }

    public void Show(SavedDeck? deck)
    {
        var oshi = deck?.ArtOf(deck.OshiCardNumber);
        hasOshi = oshi is not null;
        CardArtBinding.WithFoil(Art, oshi, thumbnail: !FullArt, priority: 1);
        if (Label is not null) (Label.Text, Label.Font) = (deck is null ? Loc.T("mp.pick_deck") : DeckBuilderFlow.ShelfName(deck), Loc.CurrentFont());
        if (EmptyMark is not null) EmptyMark.Active = deck is null;
        LayoutMultiplayerPreview();
    }

    /// <summary>Places the large card and its name in the box of the multiplayer hub.</summary>
    public void LayoutMultiplayerPreview()
    {
        if (!FullArt || Art is null || Node.Name != LargeBox || Node.Width <= 0 || Node.Height <= 0) return;
        var height = MathF.Min(MathF.Min((Node.Height - Reserved) * PreviewScale, Node.Height), (Node.Width - Margin) / CardAspect);
        Art.Node.Place(Anchor.Top, Vector2.Zero, new(height * CardAspect, height));
        Art.Node.Scale = Vector3.One;
        Art.PreserveAspect = true;
        FrameCard(Art.Node);
        if (Label is null) return;
        (Label.Node.AnchorMin, Label.Node.AnchorMax, Label.Node.Pivot) = (Anchor.Bottom, Anchor.Bottom, Anchor.Top);
        (Label.Node.Position, Label.Node.Size) = (new(0, -8), new(Node.Width - Margin, 56));
        (Label.Alignment, Label.BestFit, Label.MinSize) = (TextAlignment.MiddleCenter, true, 12);
    }

    protected override void OnCreated()
    {
        if (FullArt && Art is not null)
        {
            var surface = Art.Node.GetOrAdd<CardSurface25D>();
            surface.Setup(Art, null);
            surface.SetLarge(true);
            surface.SetAmbientMotion(true);
        }
        LayoutMultiplayerPreview();
    }

    protected override void OnResized() => LayoutMultiplayerPreview();

    /// <summary>A chosen deck's oshi stands in the theme's frame.</summary>
    void FrameCard(Node card)
    {
        var framed = hasOshi && !string.IsNullOrWhiteSpace(SelectedTalentTheme.Current) && TalentThemeAssets.Available;
        if (framed)
        {
            showcaseFrame ??= SelectedTalentTheme.ChildImage(card, SelectedTalentTheme.CardFrame);
            SelectedTalentTheme.ShowFrame(showcaseFrame, card.Size);
            showcaseFrame.Node.SetAsLastChild();
        }
        else showcaseFrame?.Sprite = null;
        showcaseFrame?.Node.Active = framed;
    }
}
