/*
 * Fills the deck builder's detail panel for one printing. Show is the way in: it stores the
 * printing in Shown, switches between Content and Empty, then writes the texts, the art and the
 * state of the buttons. The art arrives through a callback, so surface and badges are painted once
 * at the call and again when it answers. Adding, removing, stepping the art and marking a
 * favourite are only passed on as callbacks, so the panel shows their effect when its owner calls
 * Show or PaintFavorite again.
 */
using System.Text;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.View;

namespace VeskaTCG.Decks;

/// <summary>Shows one card of the deck builder from near, with what can be done with it.</summary>
public sealed class CardDetailView : Component
{
    const float BadgeSize = 32;

    CardSurface25D? surface;

    // What the screen supplies.
    public Label? Title { get; set; }
    public Picture? Art { get; set; }
    public Label? Figures { get; set; }
    public Label? Body { get; set; }
    public Node? BodyContent { get; set; }
    public Node? Empty { get; set; }
    public Node? Content { get; set; }
    public Button? Plus { get; set; }
    public Button? Minus { get; set; }
    public Button? ArtPrev { get; set; }
    public Button? ArtNext { get; set; }
    public Label? PlusLabel { get; set; }
    public Label? MinusLabel { get; set; }
    public Label? ArtLabel { get; set; }
    public Label? FavoriteLabel { get; set; }

    public Action? Added { get; set; }
    public Action? Removed { get; set; }
    public Action<int>? ArtStepped { get; set; }
    public Action? FavoriteToggled { get; set; }
    public Action<CardDefinition>? ZoomRequested { get; set; }

    public bool ShowReleaseBadges { get; set; }
    public CardDefinition? Shown { get; private set; }

    /// <summary>The card's figures, a line each, and how many the deck has.</summary>
    public static string Stats(CardDefinition card, int copies)
    {
        // Each part ends its own line, so the extra line break at the end leaves an empty line
        // before the copies. A card without colour, bloom level, HP or life that isn't limited
        // gives number, rarity, kind, the empty line and the copies.
        var text = new StringBuilder();
        void Line(string line) => text.Append(line).Append('\n');
        Line(card.CardNumber ?? "");
        Line(Loc.T("builder.rarity", Rarity(card)));
        Line(KindNames.Of(card));
        if (card.Color is { } color) Line(ColorNames.Of(color));
        // The Buzz prefix hangs on the bloom level: a card with BloomLevel.None gets no line here,
        // whatever IsBuzz says.
        if (card.BloomLevel != BloomLevel.None) Line((card.IsBuzz ? "Buzz " : "") + KindNames.Of(card.BloomLevel));
        if (card.Hp is { } health) Line($"HP {health}");
        if (card.Life is { } life) Line($"{Loc.T("card.life")} {life}");
        if (card.IsLimited) Line("LIMITED");
        return text.Append('\n').Append(Loc.T("builder.copies_in_deck", copies)).ToString();
    }

    /// <summary>Shows a printing, or that no card is selected.</summary>
    public void Show(CardDefinition? variant, int copies, string plusText, string minusText, bool canRemove)
    {
        // Set before the early return, so that PaintFavorite and PressZoom find null and do
        // nothing while no card is selected.
        Shown = variant;
        if (Content is not null) Content.Active = variant is not null;
        if (Empty is not null) Empty.Active = variant is null;
        if (variant is null)
        {
            CardReleaseBadges.Apply(Art?.Node, null, enabled: true, 24);
            return;
        }
        Write(Title, CardText.Name(variant));
        ShowArt(variant);
        Write(Figures, Stats(variant, copies));
        CardInfoGraphicView.Show(Body, variant, null, scrollContent: true, expanded: false);
        // Puts the body back to its start; otherwise the next card would open as far down as the
        // last one was scrolled.
        if (BodyContent is not null) BodyContent.Position = default;
        Write(PlusLabel, plusText);
        Write(MinusLabel, minusText);
        if (Minus is not null) Minus.Interactable = canRemove;
        ShowVariants(variant);
        PaintFavorite();
    }

    /// <summary>Readies the card's body before it is needed.</summary>
    public void PreparePresentation()
    {
        // The surface field doubles as the mark that this is done, so an early call and the one
        // from ShowArt set it up only once.
        if (Art is null || surface is not null) return;
        surface = Art.Node.GetOrAdd<CardSurface25D>();
        surface.Setup(Art, null);
    }

    public void PaintFavorite()
    {
        // Reads the mark afresh from CardFavorites, so it can be called alone after a toggle,
        // without a whole Show.
        if (Shown is null || FavoriteLabel is null) return;
        var marked = CardFavorites.Contains(Shown.CardNumber);
        Write(FavoriteLabel, Loc.T(marked ? "builder.favorite_off" : "builder.favorite_on"));
        FavoriteLabel.Color = marked ? new(1, 0.85f, 0.35f) : ChoiceLook.OffText;
    }

    public void PressAdd() => Added?.Invoke();

    public void PressRemove() => Removed?.Invoke();

    public void PressPrevArt() => ArtStepped?.Invoke(-1);

    public void PressNextArt() => ArtStepped?.Invoke(1);

    public void PressFavorite() => FavoriteToggled?.Invoke();

    public void PressProducts() => ProductsPanel.Open(Shown);

    public void PressZoom()
    {
        if (Shown is not null) ZoomRequested?.Invoke(Shown);
    }

    static string Rarity(CardDefinition card) => string.IsNullOrEmpty(card.Rarity) ? "-" : card.Rarity;

    static void Write(Label? label, string? text)
    {
        // The font goes with the text at each write, so a label follows a change of
        // Loc.CurrentFont the next time it is filled.
        if (label is not null) (label.Text, label.Font) = (text ?? "", Loc.CurrentFont());
    }

    void ShowArt(CardDefinition card)
    {
        if (Art is null) return;
        PreparePresentation();
        // Binds the card before its picture is there; the callback below binds it again once the
        // sprite, or null for none, has come.
        surface?.Bind(card, hidden: false);
        CardArtBinding.Bind(Art, card, thumbnail: false, priority: 3, sprite =>
        {
            Art.Color = sprite is null ? ChoiceLook.NoArt : Color.White;
            surface?.Bind(card, hidden: false);
            CardReleaseBadges.Apply(Art.Node, card, ShowReleaseBadges, BadgeSize);
        });
        CardReleaseBadges.Apply(Art.Node, card, ShowReleaseBadges, BadgeSize);
    }

    void ShowVariants(CardDefinition card)
    {
        var variants = CardCatalog.VariantsOf(card.CardNumber);
        // FindIndex gives -1 for a printing that isn't in the list, and Max turns that into the
        // first place. The third of four printings has place 2 and is written as 3 of 4; an empty
        // list is written as 1 of 1.
        var place = Math.Max(0, variants.ToList().FindIndex(variant => variant.Id == card.Id));
        foreach (var step in new[] { ArtPrev, ArtNext })
            if (step is not null) step.Interactable = variants.Count > 1;
        Write(ArtLabel, Loc.T("builder.art", place + 1, Math.Max(variants.Count, 1), Rarity(card)));
    }
}
