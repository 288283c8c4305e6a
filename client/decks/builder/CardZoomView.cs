/*
 * Shows one card large, with a flip between its front and a sleeve. Show fills art and text and
 * then opens the group; Hide closes it and clears flip, surface, picture and badges.
 * PreparePresentation builds surface, flip and credits once, either ahead of time or through the
 * first ShowArt.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Menu;
using VeskaTCG.View;

namespace VeskaTCG.Decks;

/// <summary>Shows one card as large as the screen allows, both of its sides and every word on it.</summary>
public sealed class CardZoomView : Component
{
    const float BadgeSize = 36;

    CardSurface25D? surface;
    CardPreviewFlip? flip;
    ArtworkCreditView? credits;
    Action<bool>? faceChanged;

    // What the screen supplies.
    public Group? Group { get; set; }
    public Picture? Art { get; set; }
    public Label? Info { get; set; }

    public bool IsOpen => Group is { Alpha: > 0.5f };

    public void Show(CardDefinition? card, bool showReleaseBadge, string? sleeveId)
    {
        // Without a card the view stays as it is, open or closed.
        if (card is null) return;
        if (Art is not null) ShowArt(Art, card, showReleaseBadge, sleeveId);
        CardInfoGraphicView.Show(Info, card, null, scrollContent: false, expanded: true);
        SetOpen(true);
    }

    public void Hide()
    {
        SetOpen(false);
        flip?.Clear();
        if (surface is not null) surface.Enabled = false;
        CardArtBinding.Clear(Art);
        CardReleaseBadges.Apply(Art?.Node, null, enabled: true, 24);
    }

    /// <summary>Readies the card's body before it is needed.</summary>
    public void PreparePresentation()
    {
        if (Art is null || surface is not null) return;
        surface = Art.Node.GetOrAdd<CardSurface25D>();
        surface.Setup(Art, null);
        surface.SetLarge(true);
        surface.Enabled = false;
        flip = Node.Add<CardPreviewFlip>();
        flip.Setup(surface, Node, new(0.255f, 0.039f));
        // Subscribed once for all cards: the lambda reads the field when the flip turns, so it
        // reaches the handler of the card shown last.
        flip.ReversedChanged += back => faceChanged?.Invoke(back);
        credits = ArtworkCreditView.Create(Node, new(0.63f, 0.06f), default, 600);
    }

    void ShowArt(Picture art, CardDefinition card, bool showReleaseBadge, string? sleeveId)
    {
        PreparePresentation();
        surface!.Enabled = true;
        surface.Bind(card, hidden: false);
        // Set before ShowSleeve, so that a turn reported from there already meets this card's
        // handler. The back shows no release badges and credits the sleeve's picture instead of
        // the card's.
        faceChanged = back =>
        {
            CardReleaseBadges.Apply(art.Node, card, showReleaseBadge && !back, BadgeSize);
            credits?.Show(back ? ArtworkCredits.ForImage(Sleeves.Find(sleeveId)?.ImagePath) : ArtworkCredits.ForCard(card));
        };
        flip!.ShowSleeve(sleeveId, cheerBack: card.CardType == CardType.Cheer);
        CardArtBinding.Bind(art, card, thumbnail: false, priority: 3, sprite =>
        {
            art.Color = sprite is null ? ChoiceLook.NoArt : Color.White;
            surface.Bind(card, hidden: false);
            // The player may have turned the card while the picture was loading, so the side is
            // asked for now.
            faceChanged(!flip.IsFront);
        });
    }

    void SetOpen(bool on)
    {
        if (Group is not null) (Group.Alpha, Group.BlocksPointer, Group.Interactable) = (on ? 1 : 0, on, on);
    }
}
