using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Settings;

namespace VeskaTCG.Online;

// Choosing the oshi, the avatar, the frame, the menus' background and the favorite card.
public sealed partial class ProfilePanel
{
    const int CardsOnPage = 60;

    readonly Dictionary<Tab, PickerState> pickerStates = [];
    Tab tab;
    int pickerPage;
    int pickerAccountId = -1;

    /// <summary>What can be chosen.</summary>
    public enum Tab
    {
        Oshi = 0,
        Avatar = 1,
        Frame = 2,
        Background = 3,
        Favorite = 4,
    }

    /// <summary>Where the player has left a choice.</summary>
    public sealed record PickerState(string Search = "", int Page = 0, float Position = 1);

    void OpenPicker(Tab which, bool resetPosition)
    {
        if (busy) return;
        Show(saveStatus, "");
        RememberPicker();
        var known = pickerStates.GetValueOrDefault(which);
        if (which != tab || !picker.Active)
        {
            pickerPage = known?.Page ?? 0;
            searchField.SetQuietly(known?.Search);
        }
        tab = which;
        picker.Active = true;
        picker.SetAsLastChild();
        Show(pickerTitle, Loc.T(which switch
        {
            Tab.Oshi => "profile.ui.pick_oshi",
            Tab.Avatar => "profile.tab_avatar",
            Tab.Frame => "profile.tab_frame",
            Tab.Background => "profile.tab_background",
            _ => "profile.ui.pick_card",
        }));
        if (which == Tab.Oshi) FirstVisitGuides.Notify("profile_picker");
        grid.DestroyChildren();
        Show(pageLabel, "");
        previousPage.Node.Active = nextPage.Node.Active = which is Tab.Avatar or Tab.Favorite;
        switch (which)
        {
            case Tab.Oshi: FillOshi(); break;
            case Tab.Frame: FillFrame(); break;
            case Tab.Background: FillBackground(); break;
            default: FillCatalog(favorite: which == Tab.Favorite); break;
        }
        LoadTilePictures();
        grid.RebuildLayout();
        ApplyTalentTheme();
        pickerScroll.VerticalPosition = resetPosition ? 1 : known?.Position ?? 1;
        RememberPicker();
    }

    void RememberPicker()
    {
        if (picker.IsAlive() && picker.Active) pickerStates[tab] = new(searchField.Text, pickerPage, pickerScroll.VerticalPosition);
    }

    void ClosePicker()
    {
        RememberPicker();
        picker.Active = false;
        Repaint();
        RefreshShowcaseAndHistory();
    }

    void TurnPage(int by)
    {
        pickerPage = Math.Max(0, pickerPage + by);
        OpenPicker(tab, resetPosition: true);
    }

    void SearchAgain()
    {
        pickerPage = 0;
        OpenPicker(tab, resetPosition: true);
    }

    void FillOshi()
    {
        SetCells(140, 220);
        foreach (var card in DistinctOshis().Where(MatchesSearch))
        {
            var name = CardNames.Clean(card.Name);
            AddTile(CardText.Name(card), name == oshi, card, () =>
            {
                oshi = name;
                SelectedTalentTheme.Set(oshi);
                Repaint();
                OpenPicker(Tab.Oshi, resetPosition: false);
                OfferTheme(name);
            });
        }
    }

    /// <summary>One card for each oshi, by name.</summary>
    static IEnumerable<CardDefinition> DistinctOshis() => CardCatalog.OfType(CardType.OshiVeskamem)
        .DistinctBy(static card => CardNames.Clean(card.Name), StringComparer.OrdinalIgnoreCase)
        .OrderBy(static card => CardNames.Clean(card.Name), StringComparer.OrdinalIgnoreCase);

    void FillCatalog(bool favorite)
    {
        SetCells(140, 220);
        var cards = CardCatalog.All.Where(MatchesSearch).DistinctBy(ProfileLook.AvatarId).ToList();
        var pages = (cards.Count + CardsOnPage - 1) / CardsOnPage;
        pickerPage = Math.Clamp(pickerPage, 0, Math.Max(pages - 1, 0));
        (previousPage.Interactable, nextPage.Interactable) = (pickerPage > 0, pickerPage < pages - 1);
        Show(pageLabel, Loc.T("profile.ui.page_cards", pickerPage + 1, Math.Max(pages, 1), cards.Count));
        foreach (var card in cards.Skip(pickerPage * CardsOnPage).Take(CardsOnPage))
        {
            var id = ProfileLook.AvatarId(card)!;
            AddTile($"{CardText.Name(card)}\n{card.CardNumber}", id == (favorite ? favoriteCard : avatar), card, () =>
            {
                if (favorite) favoriteCard = id;
                else avatar = id;
                Repaint();
                OpenPicker(tab, resetPosition: false);
            });
        }
    }

    void FillFrame()
    {
        SetCells(300, 150);
        Add(Loc.T("profile.auto_frame"), null, ProfileLook.FrameFor(DraftLook().Oshi)?.Path);
        Add(Loc.T("profile.no_frame"), ProfileLook.NoFrame, null);
        foreach (var choice in ProfileLook.Frames)
            if (Finds(CardText.Title(choice.Oshi)) || Finds(choice.Oshi) || Finds(choice.Id)) Add(CardText.Title(choice.Oshi), choice.Id, choice.Path);

        void Add(string label, string? value, string? picture) => AddWideTile(label, frame == value, picture, () =>
        {
            frame = value;
            OpenPicker(Tab.Frame, resetPosition: false);
        });
    }

    void FillBackground()
    {
        SetCells(300, 200);
        var choices = Playmats.All.Select(static mat => (mat.Title, mat.Name, Picture: mat.Thumb)).Prepend((Loc.T("options.bg_original"), "", GameOptions.Themeable[0])).ToList();
        for (var i = 0; i < choices.Count; i++)
        {
            var index = i;
            var (title, name, picture) = choices[i];
            if (Finds(title) || Finds(name)) AddWideTile(title, background == i, picture, () =>
            {
                GameOptions.Background = background = index;
                OpenPicker(Tab.Background, resetPosition: false);
            });
        }
    }

    bool MatchesSearch(CardDefinition card) => Finds(CardText.Name(card)) || Finds(card.Name) || Finds(CardNames.Clean(card.Name)) || Finds(card.CardNumber);

    bool Finds(string? text) => text?.Contains(searchField.Text.Trim(), StringComparison.OrdinalIgnoreCase) == true;
}
