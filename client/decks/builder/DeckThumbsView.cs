using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Decks;

/// <summary>Every card of a deck side by side, copies together.</summary>
public sealed class DeckThumbsView : Component
{
    public const int Columns = 10;
    public const float ThumbW = 71;
    public const float ThumbH = 99;
    public const float Gap = 6;

    const float BadgeSize = 16;

    readonly List<Thumb> mainThumbs = [];
    readonly List<Thumb> cheerThumbs = [];

    // What the screen supplies.
    public Node? MainArea { get; set; }
    public Node? CheerArea { get; set; }
    public Label? MainLabel { get; set; }
    public Label? CheerLabel { get; set; }

    public Action<string>? Selected { get; set; }
    public Action<string>? RemoveOne { get; set; }

    /// <summary>Shows the deck, with a frame round every copy of the selected card.</summary>
    public void Show(SavedDeck? deck, string? selected)
    {
        Fill(MainArea, mainThumbs, deck?.Cards, deck, selected);
        Fill(CheerArea, cheerThumbs, deck?.CheerCards, deck, selected);
        Write(MainLabel, "builder.main_count", deck?.Cards.Count ?? 0, SavedDeck.MainDeckSize);
        Write(CheerLabel, "builder.cheer_count", deck?.CheerCards.Count ?? 0, SavedDeck.CheerDeckSize);
    }

    /// <summary>Lets the next showing fetch every picture again, after the player has chosen another printing.</summary>
    public void ForgetArt()
    {
        foreach (var thumb in mainThumbs.Concat(cheerThumbs)) thumb.Card = null;
    }

    /// <summary>Makes pictures ahead of time, two in a frame, while the player is still elsewhere.</summary>
    public IEnumerator PreparePool()
    {
        foreach (var (area, pool, wanted) in new[] { (MainArea, mainThumbs, SavedDeck.MainDeckSize), (CheerArea, cheerThumbs, SavedDeck.CheerDeckSize) })
            while (area is not null && pool.Count < wanted && pool.TrueForAll(static thumb => thumb.Card is null))
            {
                for (var i = 0; i < 2 && pool.Count < wanted; i++) pool.Add(AddThumb(area));
                yield return null;
            }
    }

    /// <summary>Draws the cards in from the edges while a downloaded theme has its ornaments there.</summary>
    public void ApplyThemeLayout()
    {
        const float Width = Columns * (ThumbW + Gap) * FreeThemeLayout.DeckScale - Gap, LineHeight = 36;
        FreeThemeLayout.PlaceInDeck(Node, MainArea, FreeThemeLayout.MainDeckPosition, FreeThemeLayout.DeckScale);
        FreeThemeLayout.PlaceInDeck(Node, CheerArea, FreeThemeLayout.CheerDeckPosition, FreeThemeLayout.DeckScale);
        FreeThemeLayout.PlaceInDeck(Node, MainLabel?.Node, FreeThemeLayout.MainDeckTitlePosition);
        FreeThemeLayout.PlaceInDeck(Node, CheerLabel?.Node, FreeThemeLayout.CheerDeckTitlePosition);
        FreeThemeLayout.PlaceInDeck(Node, Node.Child("Hint"), FreeThemeLayout.DeckHintPosition, size: new(Width, LineHeight));
        // It ends the deck's heading.
        FreeThemeLayout.PlaceInDeck(Node, Node.Child("Verdict"), FreeThemeLayout.MainDeckTitlePosition with { X = FreeThemeLayout.MainDeckPosition.X + 0.35f * Width }, size: new(0.65f * Width, LineHeight));
    }

    internal CardDefinition? PrintingAt(int place) => mainThumbs[place].Printing;

    static void Write(Label? label, string key, int count, int of)
    {
        if (label is not null) (label.Text, label.Font) = (Loc.T(key, count, of), Loc.CurrentFont());
    }

    void Fill(Node? area, List<Thumb> pool, List<string>? cards, SavedDeck? deck, string? selected)
    {
        if (area is null) return;
        var ordered = (cards ?? []).OrderBy(GroupOf).ThenBy(static card => card, StringComparer.Ordinal).ToList();
        while (pool.Count < ordered.Count) pool.Add(AddThumb(area));
        for (var k = 0; k < pool.Count; k++)
        {
            var thumb = pool[k];
            thumb.Art.Node.Active = k < ordered.Count;
            if (k >= ordered.Count)
            {
                thumb.Card = null;
                continue;
            }
            var card = ordered[k];
            thumb.Art.Node.Position = new(k % Columns * (ThumbW + Gap), -(k / Columns) * (ThumbH + Gap));
            // Two decks may show the same card in different printings.
            var printing = deck!.ArtOf(card);
            if (thumb.Card != card || thumb.Printing != printing)
                CardArtBinding.WithFoil(thumb.Art, printing, thumbnail: true, priority: 1, art => ChoiceLook.Fill(thumb.Art, art));
            (thumb.Card, thumb.Printing) = (card, printing);
            CardReleaseBadges.Apply(thumb.Art.Node, CardCatalog.ByNumber(card), enabled: true, BadgeSize);
            thumb.Mark.Active = card == selected;
        }
    }

    /// <summary>Members by bloom level, then supports by kind, then the rest.</summary>
    static int GroupOf(string cardNumber) => CardCatalog.ByNumber(cardNumber) switch
    {
        null => 99,
        { CardType: CardType.Support } card => 10 + (int)card.SupportSubtype,
        { CardType: CardType.Veskamem } card => card.BloomLevel switch { BloomLevel.Debut => 0, BloomLevel.First => 1, BloomLevel.Second => 2, _ => 3 },
        _ => 50,
    };

    Thumb AddThumb(Node area)
    {
        var node = new Node("Thumb", area).Place(Anchor.TopLeft, default, new(ThumbW, ThumbH));
        var art = node.Add<Picture>(picture => picture.PreserveAspect = true);
        var mark = new Node("Mark", node).Stretch(-4, -4, -4, -4);
        mark.Add<Picture>(frame => (frame.Sprite, frame.Type, frame.Color, frame.PointerTarget) = (SoftShape.Frame(5, 4), PictureType.Sliced, new(1, 0.85f, 0.35f), false));
        var thumb = new Thumb(art, mark);
        node.Add<Button>(button => (button.Colors, button.Click) = (ChoiceLook.OnPictures, () => Report(Selected)));
        // The grid has no room for larger ones on a phone, and hidden in the pool they would not notice their neighbours.
        node.Add<MobileUiElement>(known => known.ButtonApplied = true);
        node.Add<FinishOnHover>(shine => shine.Art = art);
        node.Add<RightClickRelay>().Clicked = () => Report(RemoveOne);
        node.Active = false;
        return thumb;

        void Report(Action<string>? listener)
        {
            if (thumb.Card is { } card) listener?.Invoke(card);
        }
    }

    /// <summary>One copy of a card.</summary>
    sealed class Thumb(Picture art, Node mark)
    {
        public Picture Art => art;
        public Node Mark => mark;
        public string? Card { get; set; }
        public CardDefinition? Printing { get; set; }
    }
}
