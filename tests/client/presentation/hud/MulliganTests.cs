using VeskaTcg.Platform;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.View;

public sealed class MulliganTests
{
    readonly PanelTable table = new();
    readonly MulliganView mulligan;
    readonly List<string> clicks = [];

    public MulliganTests()
    {
        mulligan = MulliganView.Create(table.Layer);
        mulligan.KeepClicked += () => clicks.Add("keep");
        mulligan.RedrawClicked += () => clicks.Add("redraw");
    }

    IReadOnlyList<CardView> Cards => table.Layer.GetAllInChildren<CardView>();

    [Fact]
    public void The_hand_is_dealt_into_a_row_and_goes_where_the_player_sends_it()
    {
        var hand = PanelTable.Cards(7);
        table.Run(mulligan.AnimateDraw(hand, new(1570, 385)));
        Wait(1.3);
        Assert.Equal(hand, Cards.Select(card => card.Instance));
        Assert.Equal([504f, 1416], new[] { Cards[0], Cards[6] }.Select(card => card.Node.Position.X + card.Node.Width / 2));

        mulligan.ShowChoice(canKeep: false, canRedraw: true);
        foreach (var button in new[] { "Mulligan_Keep", "Mulligan_Redraw" })
        {
            Input.Click(table.Layer.Find(button)!);
            App.Step();
        }
        Assert.Equal(["redraw"], clicks);

        table.Run(mulligan.AnimateReturnToDeck(new(1570, 385)));
        Wait(0.8);
        Assert.Empty(Cards);
    }

    [Fact]
    public void Only_the_chosen_cards_go_under_the_deck_and_a_shuffle_leaves_nothing_behind()
    {
        var hand = PanelTable.Cards(4);
        table.Run(mulligan.AnimateDraw([.. hand.Take(3)], new(1570, 385)));
        Wait(1);

        table.Run(mulligan.AnimateBottom([hand[3], hand[1]], new(1570, 385)));
        Wait(0.4);
        Assert.Equal([hand[0], hand[2]], Cards.Select(card => card.Instance));

        table.Run(mulligan.AnimateShuffle(new(1570, 385)));
        Wait(0.2);
        Assert.False(Cards[2].IsFaceUp);
        Wait(0.6);
        Assert.Equal(2, Cards.Count);
    }

    [Fact]
    public void A_revealed_hand_leaves_the_overlay_as_it_found_it()
    {
        table.Run(mulligan.ShowRivalReveal(PanelTable.Cards(2), bothInMulligan: false, hideAfter: () => true));
        App.Step();
        Assert.Equal(2, Cards.Count);
        Assert.Equal(1, mulligan.OverlayGroup!.Alpha);
        Wait(2.4);
        Assert.Equal((0, 0f), (Cards.Count, mulligan.OverlayGroup.Alpha));
    }

    static void Wait(double seconds)
    {
        for (var passed = 0.0; passed < seconds; passed += 1 / 60d) App.Step();
    }
}
