/*
 * Works the deck builder as a player would, on real screens in a menu scene without a whole main
 * menu. The constructor adds the builder's screens and the menus it returns to, and makes DeckList
 * the root of the screen stack. A test then edits builder.Working, the deck in progress, through
 * clicks or direct calls; the stored deck changes when it is saved. Results are read from Working,
 * DeckStorage, the current screen and the notice in Said.
 */
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Settings;

namespace VeskaTcg.Tests.Client.Decks;

/// <summary>The deck builder on its own screens.</summary>
public sealed class DeckBuilderTests
{
    /// <summary>
    /// One card for each rule: Member stops at four copies, Unlimited does not, Cheer goes into the
    /// cheer deck, and Oshi is refused by AddCard.
    /// </summary>
    const string Member = "qSD01-004", Unlimited = "qSD20-002", Cheer = "qY01-001", Oshi = "qSD01-001";

    readonly DeckBuilderFlow builder;
    readonly MenuScene scene;

    public DeckBuilderTests()
    {
        App.Preferences.Set("veskatcg.builder.codes_tip", 1);
        // Whoever builds here has seen the guides.
        foreach (var guide in FirstVisitGuideCatalog.Guides(false)) App.Preferences.Set($"QRX.Guides.v1.0.{guide}.status", 3);
        scene = MenuScene.Create("Decks");
        builder = DeckBuilderScreens.AddTo(scene);
        scene.AddScreen(MenuScreenId.Home);
        scene.AddScreen(MenuScreenId.PlayerDeck);
        // The messages of the builder end up in this label, from which Said reads the latest.
        scene.Menu.NoticeText = new Node("Notice", scene.Node).Add<Label>();
        builder.Stack.Root(MenuScreenId.DeckList);
        App.Step();
    }

    string Said => scene.Menu.NoticeText!.Text;

    [Fact]
    public void A_deck_is_built_by_clicks_and_kept_though_it_is_not_complete()
    {
        Click("Tile_New");
        Scenes.Find<FirstVisitGuides>()?.Skip();
        Click("Btn_Next");
        // Without an oshi the way on is barred: the message appears and the screen stays.
        Assert.Equal((Loc.T("builder.pick_oshi_first"), MenuScreenId.OshiPick), (Said, builder.Stack.Current));

        Type(builder.Oshi.Filters!.Search!, Oshi);
        Assert.Equal(1, builder.Oshi.Grid!.Count);
        Click("Tile");
        Click("Btn_Plus");
        Click("Btn_Next");
        Type(builder.Main.Filters!.Search!, Member);
        // A secondary click on a tile adds a copy and the plus button adds another. The secondary
        // click on the thumb takes one away, so one copy is left.
        Click("Tile", PointerButton.Secondary);
        Click("Btn_Plus");
        Click("Thumb", PointerButton.Secondary);
        Assert.Equal([Member], builder.Working!.Cards);
        Assert.Equal(Loc.T("builder.main_count", 1, 50), builder.Thumbs!.MainLabel!.Text);

        // A name of blanks counts as no name, and blanks around a real one are cut off before
        // saving.
        Type(builder.NameField!, "  ");
        Click("Btn_Save");
        Assert.Equal(Loc.T("builder.name_required"), Said);
        Type(builder.NameField!, " Cantos ");
        Click("Btn_Save");
        var saved = DeckStorage.All[^1];
        Assert.Equal(("Cantos", Oshi, MenuScreenId.DeckList), (saved.Name, saved.OshiCardNumber, builder.Stack.Current));
        // One card of fifty does not make a playable deck, yet it is saved, and the message gives
        // the reason it cannot be played.
        Assert.Equal(Loc.T("builder.saved_incomplete", "Cantos", saved.PlayProblem()), Said);
        Assert.Equal($"Cantos  {Loc.T("deck.incomplete_tag")}", DeckBuilderFlow.ShelfName(saved));
        // It is the last one, and the shelf has turned to it.
        Assert.True(builder.DeckShelf!.PageCount > 1);
        Assert.Equal(builder.DeckShelf.PageCount - 1, builder.DeckShelf.Page);
    }

    [Fact]
    public void The_rules_of_a_deck_hold_while_it_is_built()
    {
        builder.EditDeck(new() { Id = "1" });
        // The rows build on each other in one deck. Four copies of Member are in when Unlimited
        // comes, so 46 of its 60 fit into the 50. Cheers are counted apart, up to 20. A null
        // message means that the notice is not checked.
        foreach (var (card, times, fit, message) in new[]
        {
            (Member, 5, 4, Loc.T("builder.max_copies", 4, CardCatalog.ByNumber(Member)!.Name)),
            (Oshi, 1, 0, null),
            ("nowhere", 1, 0, null),
            (Unlimited, 60, 46, Loc.T("builder.deck_full", 50)),
            (Cheer, 21, 20, Loc.T("builder.cheer_full", 20)),
        })
        {
            for (var i = 0; i < times; i++) builder.AddCard(card);
            // A card lies in one of the two lists, so the sum is its count wherever it went.
            Assert.Equal(fit, builder.Working!.CopiesOf(card) + builder.Working.CheerCopiesOf(card));
            if (message is not null) Assert.Equal(message, Said);
        }
        builder.RemoveCard(Cheer);
        // Removing a card that the deck does not hold changes nothing.
        builder.RemoveCard("nowhere");
        Assert.Equal((50, 19), (builder.Working!.Cards.Count, builder.Working.CheerCards.Count));
    }

    [Fact]
    public void A_deck_that_does_not_get_onto_the_disk_is_not_called_saved()
    {
        // The directory in the file's place makes the import fail at the last step, when the deck
        // is written.
        File.Delete(DeckStorage.Path);
        Directory.CreateDirectory(DeckStorage.Path);
        builder.ImportText(DeckCode.Encode(new() { Name = "Cantos", OshiCardNumber = Oshi, Cards = [Member] }));
        Assert.Equal(Loc.T("builder.not_written", "Cantos"), Said);
    }

    [Fact]
    public void What_is_not_saved_leaves_the_stored_deck_alone()
    {
        var stored = DeckStorage.All[0];
        var cards = stored.Cards.ToList();
        // The builder is opened from PlayerDeck here, so that leaving has somewhere other than the
        // root to return to.
        builder.Stack.Push(MenuScreenId.PlayerDeck);
        builder.OpenForEdit(stored);
        builder.RemoveCard(cards[0]);
        builder.AddCard(cards[0]);
        // A card taken out and put back is no edit: what counts is what the deck holds, not
        // whether it was touched.
        Assert.False(builder.HasUnsavedEdits);
        builder.RemoveCard(cards[0]);
        builder.ContinueFromOshi();
        // Back does not leave while there are edits. It asks first, and the screen changes after
        // the click on Leave.
        builder.Back();
        Assert.Equal(MenuScreenId.MainDeck, builder.Stack.Current);
        Input.Click(Scenes.Find("Leave")!);
        App.Step();
        Assert.Equal(MenuScreenId.PlayerDeck, builder.Stack.Current);
        // Leaving threw the removal away. The builder had worked on a copy, so the stored list
        // still has its cards.
        Assert.Equal(cards, DeckStorage.All[0].Cards);

        // Saved, it leads back to the same menu, with the same way behind it.
        builder.OpenForEdit(stored);
        builder.RemoveCard(cards[0]);
        builder.ContinueFromOshi();
        builder.SaveDeck();
        Assert.Equal((MenuScreenId.PlayerDeck, cards.Count - 1), (builder.Stack.Current, DeckStorage.All[0].Cards.Count));
        // One step back from PlayerDeck reaches DeckList, so saving has left no builder screen on
        // the stack.
        builder.Stack.Back();
        Assert.Equal(MenuScreenId.DeckList, builder.Stack.Current);
    }

    [Theory]
    [InlineData("", false)]
    [InlineData("Cantos", true)]
    public void A_name_that_was_typed_stays_on_the_way_to_the_oshi_and_back_and_counts_as_an_edit(string name, bool edited)
    {
        // A deck of somebody else's, which is only looked at.
        builder.OpenForEdit(new() { Id = "theirs", Name = "Theirs", OshiCardNumber = Oshi });
        builder.ContinueFromOshi();
        // In the first case nothing is typed and its empty name goes unused: the field keeps
        // "Theirs" and there is no edit.
        if (edited) Type(builder.NameField!, name);
        builder.Stack.Back();
        builder.ContinueFromOshi();
        Assert.Equal((edited ? name : "Theirs", edited), (builder.NameField!.Text, builder.HasUnsavedEdits));
    }

    [Fact]
    public void Typing_is_enough_to_name_a_deck_and_the_guide_goes_on_when_the_typing_pauses()
    {
        builder.EditDeck(new() { Id = "1", OshiCardNumber = Oshi });
        builder.ContinueFromOshi();
        for (var i = 0; i < 10; i++) App.Step();
        var told = new List<string>();
        DeckBuilderFlow.Done += told.Add;
        builder.NameField!.Focus();
        // Each change starts the wait again. Three pauses of 0.7 seconds announce nothing, but a
        // second one after "Can" makes 1.4 and tells of the name once.
        foreach (var name in new[] { "C", "Ca", "Can" })
        {
            Type(builder.NameField, name);
            App.Step(0.7);
        }
        Assert.Empty(told);
        App.Step(0.7);
        Assert.Equal(["name_deck"], told);
        // Done is static and would go on calling this list in later tests. Both uses of told.Add
        // make equal delegates, so this removes the one added above.
        DeckBuilderFlow.Done -= told.Add;
    }

    [Fact]
    public void A_new_card_can_stay_enlarged_until_the_scene_ends()
    {
        // Picks a card that does not count as old, so that there is a release badge to show with
        // it.
        var card = CardCatalog.All.First(static card => CardProductReleases.StatusOf(card) != CardReleaseStatus.Old);
        builder.NewDeck();
        builder.Select(builder.Oshi, card.CardNumber);
        builder.Zoom!.Show(card, showReleaseBadge: true, null);
        App.Step();
        // The zoom is still open when its scene goes. The step after it gives anything left
        // running the chance to log an error.
        scene.Node.Destroy();
        App.Step();
        Assert.DoesNotContain(Log.Lines, static line => line.Level == LogLevel.Error);
    }

    [Fact]
    public void Other_printings_go_round_and_show_on_every_copy()
    {
        // Stepping through printings needs a card with more than one, so the first such card is
        // looked up.
        var card = CardCatalog.OfType(Engine.Core.CardType.Veskamem).Select(card => card.CardNumber!).First(number => CardCatalog.VariantsOf(number).Count > 1);
        var variants = CardCatalog.VariantsOf(card);
        builder.EditDeck(new() { Id = "1", Cards = [card] });
        builder.Select(builder.Main, card);
        // One step back from the first printing goes round to the last. The deck and the detail
        // panel must agree on it.
        builder.StepArt(builder.Main, -1);
        Assert.Equal((variants[^1].Id, variants[^1].Id), (builder.Working!.ArtOf(card)!.Id, builder.Main.Detail!.Shown!.Id));
        // The copy is taken while the last printing is chosen, and the next step must not reach
        // it.
        var other = builder.Working.Clone();
        builder.StepArt(builder.Main, 1);
        // Back at the first printing, the choice is removed from Arts instead of being stored.
        Assert.Empty(builder.Working.Arts!);

        // Another deck with the same card has its own choice.
        builder.ContinueFromOshi();
        builder.Thumbs!.Show(builder.Working, null);
        Assert.Equal(variants[0].Id, builder.Thumbs.PrintingAt(0)!.Id);
        builder.Thumbs.Show(other, null);
        Assert.Equal(variants[^1].Id, builder.Thumbs.PrintingAt(0)!.Id);
    }

    [Fact]
    public void On_a_phone_the_cards_of_the_deck_keep_their_size()
    {
        MobileUi.Force = true;
        // The pool is built bit by bit by an iterator. Scanning between its steps lets the phone
        // layout meet thumbs that are only just made, which must not be resized.
        for (var pool = builder.Thumbs!.PreparePool(); pool.MoveNext();) MobileUi.Scan();
        Assert.All(builder.Thumbs.MainArea!.Children, thumb => Assert.Equal(DeckThumbsView.ThumbW, thumb.Width));
    }

    [Fact]
    public void The_list_follows_favourites_and_filters_and_cheers_drop_what_none_of_them_is()
    {
        builder.EditDeck(new() { Id = "1", OshiCardNumber = Oshi });
        builder.ContinueFromOshi();
        builder.Select(builder.Main, Member);
        builder.Main.Detail!.PressFavorite();
        builder.MainFavoritesTab();
        Assert.Equal(1, builder.Main.Grid!.Count);
        builder.Main.Detail.PressFavorite();
        // The favourites tab is open, so taking the mark away empties the list at once.
        Assert.Equal(0, builder.Main.Grid.Count);
        builder.MainListTab();

        Click("Chip_Debut");
        Assert.All(builder.ListFor(builder.Main), card => Assert.Equal(Engine.Core.BloomLevel.Debut, card.BloomLevel));
        builder.ToggleCheers();
        // A bloom level means nothing for cheers, so the filter is dropped on the way there. A
        // colour fits both kinds and survives the way back.
        Assert.True(builder.Main.Filters!.Filter.IsEmpty);
        Click("Chip_" + ColorNames.Of(Engine.Core.CardColor.Red));
        builder.ToggleCheers();
        Assert.Single(builder.Main.Filters.Filter.Colors);

        var cards = builder.ListFor(builder.Main);
        builder.ToggleCheers();
        // Choosing the list tab while cheers are shown leads back to the main cards, with the same
        // filter as before.
        builder.MainListTab();
        Assert.Equal(cards, builder.ListFor(builder.Main));
    }

    [Fact]
    public void Decks_come_and_go_as_text()
    {
        var deck = DeckStorage.All[0];
        builder.CopyCode(deck);
        var count = DeckStorage.All.Count;
        // The code is pasted with a line break and blanks around it, which the import has to
        // ignore.
        builder.CodeField!.SetQuietly($"\n {App.Clipboard.Text} ");
        Click("Btn_Import");
        Assert.Equal((Loc.T("builder.code_imported", deck.Name), "", count + 1), (Said, builder.CodeField.Text, DeckStorage.All.Count));

        // When a text is refused, it stays in the field so that the player can correct it. Of the
        // two unknown cards in the fourth text, the message names the one from the main deck.
        foreach (var (text, answer) in new[]
        {
            (" ", Loc.T("builder.code_empty")),
            ("QRX1-????", Loc.T("builder.code_bad")),
            ("\uFEFF{\"oshi\":[]}", Loc.T("builder.ostrana_bad")),
            (DeckCode.Encode(new() { OshiCardNumber = Oshi, Cards = ["x-1"], CheerCards = ["x-2"] }), Loc.T("builder.code_illegal", "x-1")),
            ("AB12", Loc.T("builder.decksite_need_account")),
        })
        {
            builder.CodeField.SetQuietly(text);
            builder.ImportCode();
            Assert.Equal((answer, text), (Said, builder.CodeField.Text));
        }

        WebDemo.Force = true;
        builder.ImportText(DeckCode.Encode(deck));
        builder.ImportText(DeckCode.Encode(deck));
        Assert.Equal(Loc.T("web.deck_limit", 2), Said);
    }

    [Fact]
    public void The_deck_site_is_asked_once_at_a_time_and_its_answer_is_told()
    {
        var asked = 0;
        var reply = new DeckSiteImport.Reply { ok = true, deck = new() { oshi = [new() { number = Oshi, count = 1 }] } };
        // Ask is static, so the real service is kept and put back in finally, even when a check
        // fails.
        var service = DeckSiteImport.Ask;
        DeckSiteImport.Ask = (code, done) => Answer(done);
        try
        {
            builder.ImportText("/view/ab12");
            // The first request is still waiting, so this one is not sent, and asked stays at 1.
            builder.ImportText("/view/ab12");
            // Two seconds outlast the one-second wait of the answer. The code is taken from the
            // end of the path in capitals, and it names a deck that came without a name.
            App.Step(2);
            App.Step();
            Assert.Equal((1, "DeckSite AB12"), (asked, DeckStorage.All[^1].Name));

            reply = new() { reason = "not_found" };
            builder.ImportText("AB12");
            App.Step(2);
            App.Step();
            Assert.Equal(Loc.T("builder.decksite_not_found", "AB12"), Said);
        }
        finally
        {
            DeckSiteImport.Ask = service;
        }

        System.Collections.IEnumerator Answer(Action<DeckSiteImport.Reply> done)
        {
            asked++;
            yield return Wait.Seconds(1);
            // The reply is read after the wait, from the shared variable, so a test can change it
            // between requests.
            done(reply);
        }
    }

    void Click(string name, PointerButton button = PointerButton.Primary)
    {
        var screen = scene.Stack.ScreenRect(scene.Stack.Current)!;
        // Looks on the current screen alone. Chips have their action called directly, while other
        // nodes get a real pointer click, which is what lets the secondary button be tested.
        if (name.StartsWith("Chip_", StringComparison.Ordinal)) screen.Find(name)!.Get<Button>()!.Click!();
        else Input.Click(screen.Find(name)!, button);
        // Long enough for the pictures that are missing here to be given up.
        for (var i = 0; i < 10; i++) App.Step();
    }

    /// <summary>
    /// Sets the whole text at once. The search filters and the name check react to this assignment,
    /// with no keys pressed.
    /// </summary>
    static void Type(TextField field, string text) => field.Text = text;
}
