/*
 * Carries out what the player does to the working deck: choosing the oshi, adding and removing
 * cards, and changing printings. An action changes the deck or a side's Selected first and then
 * refreshes that side, which redraws detail, counts and, for the main side, thumbs and verdict
 * from the new state. Without a working deck the editing methods return at once.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network.Setup;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Decks;

// What the player does to the deck.
public sealed partial class DeckBuilderFlow
{
    public void Select(Side side, string? number)
    {
        side.Selected = number;
        Refresh(side);
        Tell(side == Oshi ? "inspect_oshi" : "inspect_card");
    }

    public void ChooseOshi(string? number)
    {
        if (working is null || string.IsNullOrEmpty(number)) return;
        working.OshiCardNumber = Oshi.Selected = number;
        RefreshOshi();
        Tell("choose_oshi");
    }

    public void ClearOshi()
    {
        if (working is null) return;
        // Oshi.Selected stays, so the detail still shows the card, now with 0 copies and nothing
        // to remove.
        working.OshiCardNumber = null;
        RefreshOshi();
    }

    /// <summary>Adds a copy to the deck where it belongs, as far as the rules allow.</summary>
    public void AddCard(string? number)
    {
        if (working is null || CardCatalog.ByNumber(number) is not { } card) return;
        // Selected before the limits are checked, so that a refused card is still the one shown in
        // the detail.
        Main.Selected = number;
        if (card.CardType == CardType.OshiVeskamem) return;
        if (Refusal(working, card) is { } reason) Notice(reason);
        else
        {
            (card.CardType == CardType.Cheer ? working.CheerCards : working.Cards).Add(number!);
            Tell("add_card");
        }
        RefreshMain();
    }

    public void RemoveCard(string? number)
    {
        if (working is null || string.IsNullOrEmpty(number)) return;
        Main.Selected = number;
        // Takes out one copy. The cheer cards are searched only when the main cards don't have the
        // number, and nothing is told when neither does.
        if (working.Cards.Remove(number) || working.CheerCards.Remove(number)) Tell("remove_card");
        RefreshMain();
    }

    /// <summary>Shows the selected card in its next printing, or the one before.</summary>
    public void StepArt(Side side, int step)
    {
        if (working is null || side.Selected is null) return;
        var variants = CardCatalog.VariantsOf(side.Selected).ToList();
        if (variants.Count < 2) return;
        var now = Math.Max(0, variants.FindIndex(variant => variant.Id == working.ArtOf(side.Selected)?.Id));
        // Adding the count keeps the remainder from going negative. With three printings, a step
        // of -1 from the first gives (0 - 1 + 3) % 3 = 2, the last; a step of 1 from there gives 6
        // % 3 = 0.
        working.SetArt(side.Selected, variants[(now + step + variants.Count) % variants.Count]);
        Thumbs?.ForgetArt();
        side.Grid?.RefreshArt();
        Refresh(side);
    }

    /// <summary>
    /// Null means the card may be added. Cheer cards are held only to the size of their deck. For
    /// the others a full deck is reported before the copy limit, and that limit counts only where
    /// CopyLimitApplies says so.
    /// </summary>
    static string? Refusal(SavedDeck deck, CardDefinition card) =>
        card.CardType == CardType.Cheer
            ? deck.CheerCards.Count >= SavedDeck.CheerDeckSize ? Loc.T("builder.cheer_full", SavedDeck.CheerDeckSize) : null
            : deck.Cards.Count >= SavedDeck.MainDeckSize ? Loc.T("builder.deck_full", SavedDeck.MainDeckSize)
            : deck.CopiesOf(card.CardNumber) >= DeckValidation.MaxCopiesPerCardNumber && DeckValidation.CopyLimitApplies(card)
                ? Loc.T("builder.max_copies", DeckValidation.MaxCopiesPerCardNumber, CardText.Name(card))
                : null;

    void Refresh(Side side)
    {
        if (side == Oshi) RefreshOshi();
        else RefreshMain();
    }

    void RefreshOshi()
    {
        var chosen = working?.ArtOf(working.OshiCardNumber);
        CardArtBinding.WithFoil(OshiBig, chosen, thumbnail: false, priority: 3);
        if (OshiEmpty is not null) OshiEmpty.Active = chosen is null;
        var shown = Shown(Oshi);
        // The selected card need not be the deck's oshi; only when it is does the detail show one
        // copy and allow clearing.
        var isDeckOshi = shown is not null && shown.CardNumber == working?.OshiCardNumber;
        Oshi.Detail?.Show(shown, isDeckOshi ? 1 : 0, Loc.T("builder.choose_oshi"), Loc.T("builder.clear_oshi"), canRemove: isDeckOshi);
        Oshi.Grid?.RefreshCounts();
    }

    void RefreshMain()
    {
        Thumbs?.Show(working, Main.Selected);
        var shown = Shown(Main);
        // Shown gives null when there is no working deck, so working is set wherever a card is
        // there to count.
        var copies = shown is null ? 0 : shown.CardType == CardType.Cheer ? working!.CheerCopiesOf(shown.CardNumber) : working!.CopiesOf(shown.CardNumber);
        Main.Detail?.Show(shown, copies, "+1", "-1", canRemove: copies > 0);
        Main.Grid?.RefreshCounts();
        if (Verdict is null || working is null) return;
        var problem = working.PlayProblem();
        (Verdict.Text, Verdict.Font) = (problem ?? Loc.T("builder.playable"), Loc.CurrentFont());
        Verdict.Color = problem is null ? Style.Good : Style.Warn;
    }

    /// <summary>
    /// Goes through the deck's ArtOf, so the detail shows the printing chosen with StepArt.
    /// </summary>
    CardDefinition? Shown(Side side) => side.Selected is null ? null : working?.ArtOf(side.Selected);

    /// <summary>What lies on the back of a card of this deck.</summary>
    string PreviewSleeve(CardDefinition? card) => Sleeves.ForZone(working?.Sleeve, working?.CheerSleeve, card?.CardType == CardType.Cheer);
}
