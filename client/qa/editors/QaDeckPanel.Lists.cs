/*
 * Fills the list of the deck panel with the rows for its present state. Paint throws the old rows
 * away, lets PaintMode set the controls and then lists either the catalogue page by page or the
 * cards of the hand, the deck or the opening-hand pool. A click on a row leads to Pick or
 * AddCatalogCard, which change the match and paint again, so rows are not updated in place.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Qa;

public sealed partial class QaDeckPanel
{
    const float MarkSize = 22;

    protected override void Paint()
    {
        ClearList();
        PaintMode();
        // No player is listed without a match. The list is then fitted to zero rows, and the
        // counter says so.
        if (Listed is not { } player)
        {
            counter.Text = Loc.T("tester.no_match");
            QaUi.Fit(List, 0, RowHeight, ListHeight);
        }
        else if (catalogMode) ListCatalog(player);
        else ListCards(player);
    }

    void ListCards(Player player)
    {
        // The top of the deck comes first.
        List<CardInstance> cards = handOwner is not null ? QaOpeningHand.Pool(player) : handToDeckMode ? [.. player.Hand.Cards] : [.. player.Deck.Cards.AsEnumerable().Reverse()];
        // The filter is offered the definitions of the whole list, before filtering, so its
        // choices don't shrink with its own result.
        filters.Offer(cards.Select(static card => card.Definition));
        // Counts the rows shown, apart from the index i. If the second of three cards is filtered
        // out, Row0 and Row2 stand in places 0 and 1 without a gap.
        var shown = 0;
        for (var i = 0; i < cards.Count; i++)
        {
            var card = cards[i];
            if (!filters.Filter.Matches(card.Definition)) continue;
            // Marks cards already in the hand, and just while an opening hand is dealt.
            var chosen = handOwner is not null && QaOpeningHand.InHand(player, card);
            Add($"Row{i}", card.Definition, shown, chosen ? QaUi.Chosen : Stripe(shown), chosen, () => Pick(player, card));
            shown++;
        }
        QaUi.Fit(List, shown, RowHeight, ListHeight);
        Count(player, shown);
    }

    void ListCatalog(Player player)
    {
        filters.Offer(CardCatalog.All);
        var found = filters.Filter.Apply(CardCatalog.All);
        // Rounds up: 49 cards give (49 + 23) / 24 = 3 pages and 48 give 2. Finding nothing still
        // counts as one page, which keeps the clamp below valid.
        var pages = Math.Max(1, (found.Count + CatalogPageSize - 1) / CatalogPageSize);
        // The upper end is enforced here because TurnPage doesn't know how many pages there are.
        catalogPage = Math.Clamp(catalogPage, 0, pages - 1);
        var first = catalogPage * CatalogPageSize;
        var page = found.Skip(first).Take(CatalogPageSize).ToList();
        for (var i = 0; i < page.Count; i++)
        {
            var card = page[i];
            // The name carries the index in the whole result, while the place in the list starts
            // at 0 on each page.
            Add($"Catalog{first + i}", card, i, Stripe(i), chosen: false, () => AddCatalogCard(player, card));
        }
        QaUi.Fit(List, page.Count, RowHeight, ListHeight);
        counter.Text = Loc.T("tester.catalog_count", found.Count, catalogPage + 1, pages);
        counter.Color = Color.White.WithAlpha(0.6f);
        (previous.Interactable, next.Interactable) = (catalogPage > 0, catalogPage + 1 < pages);
        // An earlier opening hand may have left this button switched off.
        QaUi.Enable(close, true, QaUi.Neutral);
    }

    void Add(string name, CardDefinition card, int row, Color fill, bool chosen, Action click)
    {
        // Rows go downwards, so the third one, row 2, stands at -192.
        var button = AddRow(name, card, Describe(card, chosen), -RowHeight * row, RowSize, fill, ThumbSize, click);
        CardStatusMarks.Apply(button.Node.Child("Thumb"), card, MarkSize);
    }

    void Count(Player player, int shown)
    {
        var full = player.Hand.Count == QaOpeningHand.HandSize;
        counter.Text = handOwner is not null ? Loc.T("tester.hand_count", player.Hand.Count, QaOpeningHand.HandSize)
            : handToDeckMode ? $"{Loc.T("tester.hand_cards", player.Hand.Count)}  •  {Loc.T("tester.hand_to_deck_tip")}"
            : Loc.T("tester.deck_count", shown, player.Deck.Count, player.Hand.Count);
        counter.Color = handOwner is null ? Color.White.WithAlpha(0.6f) : full ? QaUi.Gold : QaUi.Notice;
        // Closing is offered under the same condition that Hide checks: no opening hand, or
        // exactly the full number of cards.
        QaUi.Enable(close, handOwner is null || full, handOwner is null ? QaUi.Neutral : QaUi.Good);
    }
}
