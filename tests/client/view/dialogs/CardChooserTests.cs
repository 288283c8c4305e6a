/*
 * Puts one question at a time to a CardChooserView and answers it as a player would, by pointer.
 * Each test starts the question with table.Run, steps App so that its cards and buttons can be
 * found, clicks through Input, steps again and reads the result from the chooser's own properties.
 * xUnit builds a new instance for each case, so marks and answers do not carry over.
 */
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.View;

/// <summary>The dialog as the player uses it: by clicks on its cards and buttons.</summary>
public sealed class CardChooserTests
{
    readonly PanelTable table = new();
    readonly CardChooserView chooser;

    public CardChooserTests() => chooser = CardChooserView.Create(table.Layer);

    string Caption => chooser.ConfirmLabel!.Text;

    IReadOnlyList<CardView> Shown => table.Layer.GetAllInChildren<CardView>();

    [Fact]
    public void Ten_cards_lie_in_two_rows_and_none_need_be_chosen()
    {
        table.Run(chooser.ChooseMany(PanelTable.Cards(10), null, 0, 2, null, "¿?", reveal: false));
        App.Step();
        // Nine cards 170 apart and centred on 0 would begin at -680; the tenth, alone in its row,
        // would then sit at 0, here 252 lower.
        Assert.Equal(new(-680, -68), Shown[0].Node.Position);
        Assert.Equal(new(0, -320), Shown[9].Node.Position);
        Assert.Equal(Loc.T("chooser.skip"), Caption);

        Input.Click(chooser.ConfirmButton!.Node);
        App.Step();
        Assert.False(chooser.CardsOpen);
        Assert.Empty(chooser.PickedMany);
    }

    [Theory]
    [InlineData(1, 420)]
    [InlineData(5, 1340)]
    [InlineData(40, 1340)]
    public void The_ground_holds_its_cards_and_leaves_log_and_clock_free(int cards, float widest)
    {
        table.Run(chooser.Choose(PanelTable.Cards(cards), null, "¿?"));
        App.Step();
        var ground = table.Layer.Find("Ground")!.ScreenRect();
        Assert.InRange(ground.Width, 1, widest);
        // The first nine are enough: a list of 40 is longer than the ground and has to be
        // scrolled.
        Assert.All(Shown.Take(9), card => Assert.True(ground.Contains(card.Node.ScreenRect().Min) && ground.Contains(card.Node.ScreenRect().Max)));
    }

    [Fact]
    public void The_wheel_moves_a_long_list_also_over_its_cards()
    {
        table.Run(chooser.ChooseMany(PanelTable.Cards(40), null, 0, 1, null, "¿?", reveal: false));
        App.Step();
        // The pointer rests on the fifth card, so the wheel must reach the list through it. A
        // position between 0.1 and 0.9 then shows that the list moved without running to an end.
        Input.Move(Shown[4].Node.ToScreenPoint(Shown[4].Node.Rect.Center));
        Input.Scroll(new(0, -4));
        App.Step();
        Assert.InRange(table.Layer.Find("ChoiceScroll")!.Get<ScrollView>()!.VerticalPosition, 0.1f, 0.9f);
    }

    [Fact]
    public void Marked_cards_come_back_in_the_order_of_the_clicks()
    {
        var cards = PanelTable.Cards(3);
        table.Run(chooser.ChooseMany(cards, null, 2, 2, null, "¿?", reveal: false));
        App.Step();
        Assert.False(chooser.ConfirmButton!.Interactable);
        // Two marks are the maximum, so the last click is ignored: the marks go from 2 to 2, 0 and
        // stay there.
        foreach (var i in new[] { 2, 0, 1 }) Click(i);
        Assert.Equal(Loc.T("chooser.confirm", 2, 2), Caption);
        Input.Click(chooser.ConfirmButton.Node);
        App.Step();
        Assert.Equal([cards[2], cards[0]], chooser.PickedMany);
    }

    [Fact]
    public void Where_only_one_may_be_marked_the_mark_moves()
    {
        var cards = PanelTable.Cards(2);
        table.Run(chooser.ChooseMany(cards, null, 1, 1, null, "¿?", reveal: true));
        App.Step();
        Click(0);
        // With a maximum of 1 a second click replaces the mark instead of being ignored.
        // PickedMany holds it even before the button is pressed.
        Click(1);
        Assert.Equal([cards[1]], chooser.PickedMany);
        Assert.Equal(Loc.T("chooser.reveal", 1, 1), Caption);
    }

    [Fact]
    public void Cards_that_no_longer_fit_the_selection_cannot_be_clicked()
    {
        var cards = PanelTable.Cards(3);
        chooser.Configure(new() { ValidatePartialSelection = true }, null, null, null);
        // Once card 0 is marked, card 1 would complete the refused pair, so its click does
        // nothing, while 0 with 2 passes. ValidatePartialSelection lets the test judge unfinished
        // selections too.
        table.Run(chooser.ChooseMany(cards, null, 1, 2, set => !(set.Contains(cards[0]) && set.Contains(cards[1])), "¿?", reveal: false));
        App.Step();
        Click(0);
        Click(1);
        Click(2);
        Assert.Equal([cards[0], cards[2]], chooser.PickedMany);
    }

    [Fact]
    public void A_test_that_fails_refuses_the_selection()
    {
        // The minimum is 0, so the count alone would allow one card; the exception is caught,
        // logged and taken as a refusal.
        table.Run(chooser.ChooseMany(PanelTable.Cards(2), null, 0, 2, _ => throw new InvalidOperationException("broken"), "¿?", reveal: false));
        App.Step();
        Click(0);
        Assert.False(chooser.ConfirmButton!.Interactable);
        Assert.Contains(Log.Lines, line => line.Text.Contains("[Choice] Validation failed: broken"));
    }

    [Theory]
    [InlineData("Yes", true)]
    [InlineData("No", false)]
    public void Yes_and_no_answer_a_question(string button, bool answer)
    {
        table.Run(chooser.Ask(PanelTable.Card(), "¿?"));
        App.Step();
        Input.Click(table.Layer.Find(button)!);
        App.Step();
        Assert.Equal(answer, chooser.Answer);
        Assert.Empty(Shown);
    }

    [Theory]
    [InlineData(0, 2, 1)]
    [InlineData(1, 6, 5)]
    public void A_number_is_picked_from_buttons(int min, int max, int pick)
    {
        table.Run(chooser.AskNumber(PanelTable.Card(), min, max, "¿?"));
        App.Step();
        Assert.Null(table.Layer.Find($"Chooser_Number{max + 1}"));
        Input.Click(table.Layer.Find($"Chooser_Number{pick}")!);
        App.Step();
        Assert.Equal(pick, chooser.Number);
    }

    [Fact]
    public void An_expired_question_closes_without_an_answer()
    {
        var over = false;
        // The delegate is asked again while the question is open, so changing the local variable
        // closes it at the next step.
        chooser.Configure(null, () => over, null, null);
        table.Run(chooser.Choose(PanelTable.Cards(2), null, "¿?"));
        App.Step();
        Assert.True(chooser.CardsOpen);
        over = true;
        App.Step();
        Assert.Equal((false, (CardInstance?)null), (chooser.CardsOpen, chooser.Picked));
    }

    [Fact]
    public void A_question_that_is_cut_short_leaves_the_next_one_open()
    {
        var first = table.Run(chooser.Ask(null, "¿Una?"));
        chooser.Dismiss();
        table.Run(chooser.Choose(PanelTable.Cards(2), null, "¿Otra?"));
        // Stopped only after the second question has started, so that cleaning up after the first
        // would be caught closing the second.
        first.Stop();
        App.Step();
        Assert.True(chooser.CardsOpen);
    }

    [Fact]
    public void Looked_at_cards_can_be_seen_only_while_the_question_is_open()
    {
        var player = new Player { Name = "Ana" };
        var state = new GameState { Player1 = player, Player2 = new() { Name = "Rival" } };
        var card = new CardInstance { Definition = PanelTable.Card().Definition, Owner = player };
        player.Deck.PlaceOnTop(card);
        var view = new InformationView(state, ViewPerspective.Seat0);
        // Through this view the chooser lends sight of a card in the deck while the question is
        // open; Dismiss takes it back at once, without a step.
        chooser.Configure(new ChoiceMetadata(), null, view, player);
        table.Run(chooser.Choose([card], null, "¿?"));
        App.Step();
        Assert.True(Shown[0].IsFaceUp);
        chooser.Dismiss();
        Assert.False(view.CanSee(card));
    }

    void Click(int card)
    {
        Input.Click(Shown[card].Node);
        App.Step();
    }
}
