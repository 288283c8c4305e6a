using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.Decks;

// The lists of cards to choose from.
public sealed partial class DeckBuilderFlow
{
    List<CardDefinition>? oshiPool;
    List<CardDefinition>? mainPool;
    List<CardDefinition>? cheerPool;

    public List<CardDefinition> Oshis() => oshiPool ??= CardPools.Distinct(CardCatalog.OfType(CardType.OshiVeskamem));

    public List<CardDefinition> Mains() => mainPool ??= CardPools.Distinct([.. CardCatalog.OfType(CardType.Veskamem), .. CardCatalog.OfType(CardType.Support)]);

    public List<CardDefinition> Cheers() => cheerPool ??= CardPools.Distinct(CardCatalog.OfType(CardType.Cheer));

    /// <summary>The cards that the player has asked to see, in their order.</summary>
    public List<CardDefinition> ListFor(Side side)
    {
        var pool = side == Oshi ? Oshis() : side.CheersOnly ? Cheers() : Mains();
        side.Filters?.Offer(pool);
        var list = pool.FindAll(card => (!side.FavoritesOnly || CardFavorites.Contains(card.CardNumber)) && side.Filters?.Filter.Matches(card) != false);
        if (side.Sort is { } sort) CardSort.Apply(list, sort.Key, sort.Descending);
        return list;
    }

    public void RepaintList(Side side, bool resetScroll)
    {
        side.Grid?.SetItems(ListFor(side), resetScroll);
        ChoiceLook.Paint(side.ListTab, !side.FavoritesOnly && !side.CheersOnly);
        ChoiceLook.Paint(side.FavoritesTab, side.FavoritesOnly);
        // A list that is not whole, or not in its usual order, says so.
        ChoiceLook.Paint(side.FilterButton, side.Filters?.Filter.IsEmpty == false);
        ChoiceLook.Paint(side.SortButton, side.Sort is { Key: not CardSortKey.Default });
        if (side == Main) ChoiceLook.Paint(CheersToggle, side.CheersOnly);
    }

    public void OshiListTab() => SetFavorites(Oshi, false);

    public void OshiFavoritesTab() => SetFavorites(Oshi, true);

    /// <summary>Back to all the deck's cards, from the favorites or from the cheers.</summary>
    public void MainListTab()
    {
        if (Main.CheersOnly) ToggleCheers();
        SetFavorites(Main, false);
    }

    public void MainFavoritesTab() => SetFavorites(Main, true);

    public void SetFavorites(Side side, bool on)
    {
        side.FavoritesOnly = on;
        RepaintList(side, resetScroll: true);
    }

    /// <summary>Switches the main list between the deck's cards and the cheers.</summary>
    public void ToggleCheers()
    {
        Main.CheersOnly = !Main.CheersOnly;
        // No cheer is a member or a support, and the other way round: what asks for one would leave the list empty.
        if (Main.Filters is { Filter: var filter } && (filter.Types.Count + filter.Levels.Count + filter.Subtypes.Count > 0 || filter.LimitedOnly || filter.BuzzOnly))
            Main.Filters.ResetFilter();
        RepaintList(Main, resetScroll: true);
        if (Main.CheersOnly) Tell("show_cheers");
    }

    public void OpenOshiFilters() => Open(Oshi.FilterModal);

    public void OpenMainFilters() => Open(Main.FilterModal);

    public void OpenOshiSort() => Open(Oshi.SortModal);

    public void OpenMainSort() => Open(Main.SortModal);

    public void CloseModals()
    {
        foreach (var modal in Modals) SetModal(modal, false);
    }

    public void ResetOshiFilters() => ResetFilters(Oshi);

    public void ResetMainFilters() => ResetFilters(Main);

    public void ResetFilters(Side side)
    {
        side.Sort?.ResetSort();
        if (side.Filters is not null) side.Filters.ResetFilter();
        else RepaintList(side, resetScroll: false);
    }

    IEnumerable<Group?> Modals => [Oshi.FilterModal, Oshi.SortModal, Main.FilterModal, Main.SortModal];

    void Open(Group? modal)
    {
        CloseModals();
        SetModal(modal, true);
    }

    static void SetModal(Group? modal, bool on)
    {
        if (modal is not null) (modal.Alpha, modal.BlocksPointer, modal.Interactable) = (on ? 1 : 0, on, on);
    }

    void Wire(Side side, bool isOshi)
    {
        if (side.Grid is { } grid)
        {
            grid.ShowReleaseBadges = true;
            grid.CardClicked = card => Select(side, card.CardNumber);
            grid.CardRightClicked = card => Take(card.CardNumber);
            grid.CountOf = card => working is null ? 0
                : isOshi ? working.OshiCardNumber == card.CardNumber ? 1 : 0
                : working.CopiesOf(card.CardNumber) + working.CheerCopiesOf(card.CardNumber);
            grid.DisplayOf = card => working is null ? card : working.ArtOf(card.CardNumber);
        }
        if (side.Detail is { } detail)
        {
            detail.ShowReleaseBadges = true;
            detail.Added = () => Take(side.Selected);
            detail.Removed = () =>
            {
                if (side.Selected is null) return;
                if (isOshi) ClearOshi();
                else RemoveCard(side.Selected);
            };
            detail.ArtStepped = step => StepArt(side, step);
            detail.FavoriteToggled = () =>
            {
                if (side.Selected is null) return;
                CardFavorites.Toggle(side.Selected);
                detail.PaintFavorite();
                if (side.FavoritesOnly) RepaintList(side, resetScroll: false);
            };
            detail.ZoomRequested = card => Zoom?.Show(card, showReleaseBadge: true, PreviewSleeve(card));
        }
        if (side.Filters is { } filters)
        {
            filters.EnableReleaseFilters();
            filters.Changed += () => RepaintList(side, resetScroll: false);
        }
        if (side.Sort is { } sort)
            sort.Chosen = (_, _) =>
            {
                RepaintList(side, resetScroll: false);
                SetModal(side.SortModal, false);
            };

        void Take(string? number)
        {
            if (isOshi) ChooseOshi(number);
            else AddCard(number);
        }
    }
}
