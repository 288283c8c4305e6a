/*
 * Lays out the deck panel and its filter window, and adapts the controls to what the panel is
 * doing. Build makes the box, the list and the buttons and ends with BuildFilters; the buttons
 * call methods that change the panel's state and paint again. PaintMode then reads that state and
 * decides on titles, colours and which buttons can be seen. An opening hand takes precedence over
 * the catalogue, and the catalogue over the choice between deck and hand.
 */
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Qa;

public sealed partial class QaDeckPanel
{
    const FilterBarView.Groups Choices =
        FilterBarView.Groups.Types | FilterBarView.Groups.Levels | FilterBarView.Groups.Colors | FilterBarView.Groups.Subtypes
        | FilterBarView.Groups.Limited | FilterBarView.Groups.Sets | FilterBarView.Groups.Format;

    Label title = null!;
    Label counter = null!;
    TextField search = null!;
    /// <summary>
    /// Begin resets this filter before it opens the panel, so Build must have run by then.
    /// </summary>
    FilterBarView filters = null!;
    /// <summary>
    /// A child of the layer and not of the panel's box. It is shown and hidden by its own Active
    /// flag, which Hide also clears.
    /// </summary>
    Node filterWindow = null!;
    Button mine = null!;
    Button theirs = null!;
    Button deckMode = null!;
    Button handMode = null!;
    Button previous = null!;
    Button next = null!;
    Button back = null!;
    Button close = null!;

    protected override void Build()
    {
        var box = AddBox(Origin, new(760, 960), veil: 0.8f);
        title = QaUi.Label(box, "Title", "", 28, new(28, -18), new(700, 38), QaUi.Gold, bold: true).Fit(16);
        search = QaUi.InputBox(box, "", new(28, -64), new(530, 44));
        Track((Label)search.Placeholder!, "tester.search_hint");
        // The window doesn't exist yet at this point. The lambda reads the field when clicked,
        // after BuildFilters has set it.
        Push(box, "Filters", "tester.filters", new(568, -64), new(160, 44), QaUi.Neutral, () => filterWindow.Active = true, 20);
        mine = Push(box, "Btn_Mine", "tester.side_mine", new(28, -118), new(160, 38), QaUi.Chosen, () => SetSide(false), 19);
        theirs = Push(box, "Btn_Theirs", "tester.side_theirs", new(198, -118), new(160, 38), QaUi.Neutral, () => SetSide(true), 19);
        deckMode = Push(box, "Btn_ModeDeck", "tester.deck_tab_deck", new(378, -118), new(165, 38), QaUi.Chosen, () => SetMode(false), 17);
        handMode = Push(box, "Btn_ModeHand", "tester.deck_tab_hand", new(553, -118), new(165, 38), QaUi.Neutral, () => SetMode(true), 17);
        AddList(box, Origin, new(28, -166), new(700, ListHeight));
        counter = QaUi.Label(box, "Counter", "", 17, new(28, -796), new(700, 30), Color.White.WithAlpha(0.6f));
        back = Push(box, "Btn_Back", "tester.back", new(28, -884), new(240, 52), QaUi.Neutral, BackToTools, 21);
        previous = QaUi.Push(box, "Previous", "◀", new(285, -884), new(70, 52), QaUi.Neutral, () => TurnPage(-1), 22);
        next = QaUi.Push(box, "Next", "▶", new(365, -884), new(70, 52), QaUi.Neutral, () => TurnPage(1), 22);
        // Made without a text key because PaintMode writes the caption at each paint: done for an
        // opening hand, close otherwise.
        close = QaUi.Push(box, "Btn_Close", "", new(532, -884), new(200, 52), QaUi.Neutral, Hide, 21);
        // Comes after the search box, which the filter bar is given in Configure.
        BuildFilters();
    }

    void BuildFilters()
    {
        filterWindow = QaUi.Box(Layer, "FilterDialog", default, QaUi.Screen, Color.Black.WithAlpha(0.9f));
        // Starts hidden, as the button for the filters is what brings it up.
        filterWindow.Active = false;
        var window = QaUi.Box(filterWindow, "Window", new(380, -90), new(1160, 900), new(0.025f, 0.035f, 0.07f), outlined: true);
        var content = QaUi.Scroll(window, "FilterScroll", new(30, -80), new(1100, 720));
        Push(window, "Reset", "tester.filters_reset", new(30, -820), new(260, 52), QaUi.Neutral, () => filters.ResetFilter(), 22);
        Push(window, "Done", "tester.close", new(870, -820), new(260, 52), QaUi.Chosen, () => filterWindow.Active = false, 22);
        filters = window.Add<FilterBarView>();
        filters.Configure(content, search, Choices, CardCatalog.All);
        // Subscribed after Configure, so nothing raised during the setup reaches OnFilter.
        filters.Changed += OnFilter;
    }

    void PaintMode()
    {
        // Handing out an opening hand is recognised by its owner alone; no separate flag has to be
        // kept in step.
        var picking = handOwner is not null;
        // Follows the order of precedence: opening hand with the player's name, catalogue, hand to
        // deck, and the deck search as what remains.
        title.Text = picking ? $"{Loc.T("tester.opening_hand")} — {handOwner!.Name}"
            : Loc.T(catalogMode ? "tester.catalog_title" : handToDeckMode ? "tester.hand_to_deck_title" : "tester.deck_search");
        // During an opening hand the tester can't change sides or go back to the tools, so the
        // list stays with that player until the hand is complete.
        mine.Node.Active = theirs.Node.Active = back.Node.Active = !picking;
        // The catalogue adds new cards to the hand, so the direction between deck and hand has no
        // meaning there.
        deckMode.Node.Active = handMode.Node.Active = !picking && !catalogMode;
        // Paging belongs to the catalogue; the other lists show their matches in one scroll.
        previous.Node.Active = next.Node.Active = catalogMode;
        // The four fills are set again at every paint, so the highlight follows the flags and not
        // the last click.
        QaUi.Fill(mine, theirSide ? QaUi.Neutral : QaUi.Chosen);
        QaUi.Fill(theirs, theirSide ? QaUi.Chosen : QaUi.Neutral);
        QaUi.Fill(deckMode, handToDeckMode ? QaUi.Neutral : QaUi.Chosen);
        QaUi.Fill(handMode, handToDeckMode ? QaUi.Chosen : QaUi.Neutral);
        QaUi.LabelOf(close).Text = Loc.T(picking ? "tester.done" : "tester.close");
    }
}
