using System.Collections;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Decks;

/// <summary>Leads the player through building a deck: from the shelf to the oshi, to the other cards, and back.</summary>
public sealed partial class DeckBuilderFlow : Component, IPlace
{
    /// <summary>What is being built; the stored deck stays as it is until the player saves.</summary>
    SavedDeck? working;

    /// <summary>The same deck as it was when the player came to it.</summary>
    SavedDeck? before;

    /// <summary>Leads back to the menu that has asked for a deck to be edited.</summary>
    Action? returnFromExternalEdit;

    /// <summary>The deck that the shelf turns to when it is next filled, so that the player finds it there.</summary>
    string? justStored;

    // What the scene supplies.
    public ScreenStack Stack { get; set; } = null!;
    public MainMenuController? Menu { get; set; }
    public DeckShelfView? DeckShelf { get; set; }
    public TextField? CodeField { get; set; }
    public Picture? OshiBig { get; set; }
    public Node? OshiEmpty { get; set; }
    public DeckThumbsView? Thumbs { get; set; }
    public TextField? NameField { get; set; }
    public Button? CheersToggle { get; set; }
    public CardZoomView? Zoom { get; set; }

    /// <summary>Says whether the deck can be played as it is.</summary>
    public Label? Verdict { get; set; }

    public Side Oshi { get; } = new();
    public Side Main { get; } = new();

    /// <summary>The player is at a deck, and leaving now would lose something.</summary>
    public bool HasUnsavedEdits => working is not null && Stack.Requested is MenuScreenId.OshiPick or MenuScreenId.MainDeck && !working.IsLike(before!);

    /// <summary>From the other cards, the way back leads to the oshi of the same deck.</summary>
    bool BackLeavesDeck => returnFromExternalEdit is not null || Stack.Requested == MenuScreenId.OshiPick;

    internal SavedDeck? Working => working;

    /// <summary>What a deck is called in every list; one that can't be played says so.</summary>
    public static string ShelfName(SavedDeck deck)
    {
        var name = string.IsNullOrEmpty(deck.Name) ? "(sin nombre)" : ForeignText.Plain(deck.Name);
        return deck.PlayProblem() is null ? name : $"{name}  {Loc.T("deck.incomplete_tag")}";
    }

    public void NewDeck()
    {
        (working, before) = (SavedDeck.NewEmpty(), SavedDeck.NewEmpty());
        (Oshi.Selected, Main.Selected, Main.CheersOnly) = (null, null, false);
        Tell("new_deck");
        Stack.Push(MenuScreenId.OshiPick);
    }

    public void EditDeck(SavedDeck deck)
    {
        (working, before) = (deck.Clone(), deck.Clone());
        (Oshi.Selected, Main.Selected, Main.CheersOnly) = (deck.OshiCardNumber, null, false);
        Stack.Push(MenuScreenId.OshiPick);
    }

    /// <summary>Edits a deck for another menu, and comes back to it afterwards.</summary>
    public void OpenForEdit(SavedDeck? deck)
    {
        if (deck is null) return;
        returnFromExternalEdit = Stack.CaptureReturn();
        EditDeck(deck);
    }

    public void ContinueFromOshi()
    {
        if (string.IsNullOrEmpty(working?.OshiCardNumber))
        {
            Notice(Loc.T("builder.pick_oshi_first"));
            return;
        }
        Tell("continue_deck");
        Stack.Push(MenuScreenId.MainDeck);
    }

    public void Back() => Leaving.Ask(WayOut.Back, () =>
    {
        if (returnFromExternalEdit is not null && Stack.Current is MenuScreenId.OshiPick or MenuScreenId.MainDeck) Leave();
        else Stack.Back();
    });

    public Hold? HoldFor(WayOut way) => !HasUnsavedEdits ? null : way switch
    {
        WayOut.Back => BackLeavesDeck ? new("leave.deck", "leave.deck_go") : null,
        WayOut.Invitation => new("inbox.unsaved", "inbox.join"),
        WayOut.Match => Hold.Closed,
        _ => new("leave.deck", "leave.deck_go"),
    };

    public void SaveDeck()
    {
        if (working is null) return;
        var name = (NameField is null ? working.Name : NameField.Text)?.Trim();
        if (string.IsNullOrEmpty(name)) Notice(Loc.T("builder.name_required"));
        else if (string.IsNullOrEmpty(working.OshiCardNumber)) Notice(Loc.T("builder.pick_oshi_first"));
        else
        {
            working.Name = name;
            if (!Store(working.Clone(), "builder.saved")) return;
            Tell("save_deck");
            Leave();
        }
    }

    /// <summary>Lets the player choose the deck's playmat and sleeves. They belong to what is being built, and are saved with it.</summary>
    public void OpenCosmetics()
    {
        CosmeticsPanel.Open(working);
        FirstVisitGuides.ModalOpened();
    }

    public void ShowDeckList(bool keepPage)
    {
        if (DeckShelf is null) return;
        DeckStorage.SeedRecipes();
        DeckShelf.Show(DeckStorage.All.Select(deck => new DeckShelfView.Entry
        {
            Name = ShelfName(deck),
            Oshi = deck.ArtOf(deck.OshiCardNumber),
            Deck = deck,
            Chosen = () => EditDeck(deck),
            Deleted = () => Delete(deck),
            Actions = [(Loc.T("common.edit"), () => EditDeck(deck)), (Loc.T("builder.copy_code"), () => CopyCode(deck))],
        }), NewDeck, keepPage);
        DeckShelf.TurnTo(justStored);
        justStored = null;
    }

    internal void Delete(SavedDeck deck)
    {
        if (!DeckStorage.Delete(deck.Id)) Notice(Loc.T("builder.not_deleted", deck.Name));
        ShowDeckList(keepPage: true);
    }

    /// <summary>Fills the shelf while the scene is still being prepared.</summary>
    public void PrepareShelf() => ShowDeckList(keepPage: true);

    /// <summary>Readies the two editing screens ahead of time, one in a frame.</summary>
    public IEnumerator PrepareFilters()
    {
        Oshi.Filters?.Offer(Oshis());
        if (Oshis().FirstOrDefault() is { } first) CardPreviewView.BuildInfo(first, null);
        Oshi.Detail?.PreparePresentation();
        yield return null;
        Main.Filters?.Offer(Mains());
        Main.Detail?.PreparePresentation();
        Zoom?.PreparePresentation();
    }

    public void Notice(string message)
    {
        if (Menu is not null) Menu.Notice(message);
        else Log.Info($"[DeckBuilder] {message}");
    }

    protected override void OnCreated()
    {
        Leaving.Add(this);
        Stack.Entered += OnScreenEntered;
        CardFilter.ShownText = CardText.AllShown;
        // However many builders there have been, one handler is enough.
        Loc.Changed -= CardFilter.ForgetSearchText;
        Loc.Changed += CardFilter.ForgetSearchText;
        Wire(Oshi, isOshi: true);
        Wire(Main, isOshi: false);
        if (NameField is not null)
        {
            NameField.Changed += Rename;
            NameField.Changed += NameTyped;
            NameField.Ended += NameEntered;
        }
        if (Thumbs is null) return;
        Thumbs.Selected = number => Select(Main, number);
        Thumbs.RemoveOne = RemoveCard;
    }

    protected override void OnDestroyed()
    {
        Leaving.Remove(this);
        Stack.Entered -= OnScreenEntered;
        if (NameField is null) return;
        NameField.Changed -= Rename;
        NameField.Changed -= NameTyped;
        NameField.Ended -= NameEntered;
    }

    void OnScreenEntered(MenuScreenId id)
    {
        CloseModals();
        switch (id)
        {
            case MenuScreenId.MainDeck:
                NameField?.SetQuietly(working?.Name);
                RepaintList(Main, resetScroll: false);
                RefreshMain();
                break;
            case MenuScreenId.OshiPick:
                Oshi.Selected ??= working?.OshiCardNumber;
                RepaintList(Oshi, resetScroll: false);
                RefreshOshi();
                break;
            case MenuScreenId.DeckList:
                returnFromExternalEdit = null;
                ShowDeckList(keepPage: true);
                // Guides explain the codes themselves.
                if (!FirstVisitGuides.Available) DeckCodesTip.ShowOnce();
                break;
        }
    }

    void Rename(string name) => working?.Name = name.Trim();

    /// <summary>The deck is done with: back to the menu that asked for it, or to the shelf.</summary>
    void Leave()
    {
        var back = returnFromExternalEdit;
        (working, returnFromExternalEdit) = (null, null);
        if (back is not null) back();
        else Stack.Root(MenuScreenId.DeckList);
    }

    /// <summary>Puts a deck among the player's own and says so. It need not be complete. False when there is no room for it.</summary>
    bool Store(SavedDeck deck, string done)
    {
        if (!DeckStorage.CanAdd(deck))
        {
            Notice(Loc.T("web.deck_limit", WebDemo.MaxSavedDecks));
            return false;
        }
        if (!DeckStorage.Save(deck)) Notice(DeckStorage.Refusal(deck.Name));
        else Notice(deck.PlayProblem() is { } problem ? Loc.T("builder.saved_incomplete", deck.Name, problem) : Loc.T(done, deck.Name));
        justStored = deck.Id;
        return true;
    }

    /// <summary>One of the two editing screens: its list of cards, and the card looked at.</summary>
    public sealed class Side
    {
        // What the scene supplies.
        public CardDetailView? Detail { get; set; }
        public CardGridView? Grid { get; set; }
        public FilterBarView? Filters { get; set; }
        public SortMenuView? Sort { get; set; }
        public Group? FilterModal { get; set; }
        public Group? SortModal { get; set; }
        public Button? ListTab { get; set; }
        public Button? FavoritesTab { get; set; }
        public Button? FilterButton { get; set; }
        public Button? SortButton { get; set; }

        public bool FavoritesOnly { get; set; }

        /// <summary>Only the list of the main deck has cheers.</summary>
        public bool CheersOnly { get; set; }

        /// <summary>The number of the card looked at.</summary>
        public string? Selected { get; set; }
    }
}
