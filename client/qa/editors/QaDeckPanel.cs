/*
 * Runs the tester's deck panel: it keeps what is listed and for whom, and carries out the clicks.
 * The ways to show it set the owner and the flags together and go through Begin, which resets page
 * and filter before opening. Pick and AddCatalogCard change the hand or deck, then refresh the
 * match and paint the list again. While handOwner is set, it overrides the chosen side, and Hide
 * refuses until the hand is full.
 */
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Qa;

/// <summary>Moves cards between deck and hand, brings in others from the catalogue, and deals opening hands.</summary>
public sealed partial class QaDeckPanel : QaCardListPanel
{
    const int CatalogPageSize = 24;
    /// <summary>
    /// Two more than the height in RowSize, which leaves a narrow gap between rows.
    /// </summary>
    const float RowHeight = 96;
    const float ListHeight = 620;

    static readonly Vector2 Origin = new(580, -60);
    static readonly Vector2 RowSize = new(680, 94);
    static readonly Vector2 ThumbSize = new(64, 90);

    static QaDeckPanel? instance;

    bool theirSide;
    bool handToDeckMode;
    bool catalogMode;
    /// <summary>
    /// Counted from 0; the counter adds 1. It may lie past the end until ListCatalog clamps it.
    /// </summary>
    int catalogPage;

    /// <summary>Who is getting an opening hand, while that is so.</summary>
    Player? handOwner;

    /// <summary>
    /// Null when there is neither an opening hand nor a player on the chosen side, which Paint
    /// shows as no match.
    /// </summary>
    Player? Listed => handOwner ?? (theirSide ? QaMatch.Theirs : QaMatch.Mine);
    static bool MayChange => QaMatch.Active;

    public static QaDeckPanel Create() => Single(ref instance, 5100);

    public void Show() => Show(catalog: false);

    public void ShowCatalog() => Show(catalog: true);

    public void ShowForOpeningHand(Player player)
    {
        (handOwner, catalogMode, theirSide, handToDeckMode) = (player, false, false, false);
        Begin();
    }

    /// <summary>
    /// The page goes back to the start because the list now belongs to the other player.
    /// </summary>
    public void SetSide(bool theirs)
    {
        (theirSide, catalogPage) = (theirs, 0);
        Paint();
    }

    public void SetMode(bool handToDeck)
    {
        handToDeckMode = handToDeck;
        Paint();
    }

    /// <summary>An opening hand has seven cards: before that nobody leaves.</summary>
    public override void Hide()
    {
        // The number has to be exact, so six cards and eight both keep the panel open.
        if (handOwner is not null && handOwner.Hand.Count != QaOpeningHand.HandSize) return;
        handOwner = null;
        // The filter window hangs on the layer beside the box, so it is closed on its own and
        // isn't there at the next opening.
        filterWindow.Active = false;
        base.Hide();
    }

    public void BackToTools()
    {
        // Without this, Hide could refuse and the tools would open on top of an unfinished hand.
        if (handOwner is not null) return;
        Hide();
        QaToolsPanel.Create().Show();
    }

    /// <summary>Moves a card out of the list.</summary>
    public void Pick(Player player, CardInstance card)
    {
        if (!TesterAccess.Granted) return;
        if (handOwner is not null)
        {
            // A refused toggle has changed nothing, so there is nothing to refresh.
            if (!QaOpeningHand.Toggle(player, card)) return;
        }
        else if (!QaMatch.Active) return;
        else if (handToDeckMode)
        {
            // Removing comes first and decides. If the card has left the hand since the list was
            // painted, it isn't put into the deck a second time.
            if (!player.Hand.Remove(card)) return;
            QaFieldEdit.ReturnToDeck(player, card);
        }
        else
        {
            if (!player.Deck.Remove(card)) return;
            // Turned up before it enters the hand; the way back through ReturnToDeck turns it
            // down.
            card.FaceUp = true;
            player.Hand.PlaceOnTop(card);
        }
        QaMatch.Refresh();
        Paint();
    }

    /// <summary>Gives the player a new copy of any card.</summary>
    public void AddCatalogCard(Player? player, CardDefinition? definition)
    {
        if (!MayChange || definition is null || player is null) return;
        // Makes a new instance at each call, so the same card can be added repeatedly and no deck
        // gets smaller.
        player.Hand.PlaceOnTop(new() { Definition = definition, Owner = player, FaceUp = true });
        GameLogView.Log(Loc.T("tester.catalog_added", player.Name, GameLogView.CardName(definition)));
        QaMatch.Refresh();
        Paint();
    }

    void Show(bool catalog)
    {
        if (!MayChange) return;
        (handOwner, catalogMode, theirSide, handToDeckMode) = (null, catalog, false, false);
        Begin();
    }

    void Begin()
    {
        // The search finds what can be read on the cards in the player's language.
        CardFilter.ShownText = CardText.AllShown;
        CardFilter.ForgetSearchText();
        catalogPage = 0;
        filters.ResetFilter();
        Open();
    }

    void TurnPage(int step)
    {
        // Guards the lower end; ListCatalog clamps the upper one while painting.
        catalogPage = Math.Max(0, catalogPage + step);
        Paint();
    }

    void OnFilter()
    {
        catalogPage = 0;
        // Begin resets the filter before the panel is open, and a change at that moment must not
        // paint.
        if (IsShowing) Paint();
    }
}
