using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.View;

public sealed class BoardWidgetsTests
{
    readonly BoardOnScreen board = new();

    [Fact]
    public void The_menu_says_why_something_cannot_be_done()
    {
        var chosen = 0;
        var menu = board.Scene.Menu;
        menu.Open("Aria", [new() { Label = "Collab", OnChosen = () => chosen++ }, new() { Label = "Arts", DisabledReason = "resting", OnChosen = () => chosen += 10 }], new(900, 400));
        App.Step();
        var rows = menu.Container!.GetAllInChildren<Button>();
        Assert.Equal(["Collab", "Arts  -  resting"], rows.Select(row => row.Node.GetInChildren<Label>()!.Text));
        Input.Click(rows[1].Node);
        App.Step();
        Assert.True(menu.IsOpen);
        Input.Click(rows[0].Node);
        App.Step();
        Assert.False(menu.IsOpen);
        Assert.Equal(1, chosen);
    }

    [Theory]
    [InlineData(1900, 1070)]
    [InlineData(-50, 5)]
    public void The_menu_stays_on_the_board(float x, float y)
    {
        var menu = board.Scene.Menu;
        menu.Open("Aria", [new() { Label = "Collab" }], new(x, y));
        var panel = menu.Panel!;
        Assert.Equal(x < 0 ? new(10, 10) : new Vector2(1910, 1070) - panel.Size, panel.Position);
        App.Step();
        Input.Press(new(960, 540), PointerButton.Secondary);
        App.Step();
        Assert.False(menu.IsOpen);
    }

    [Fact]
    public void A_click_within_one_frame_opens_the_menu_for_good()
    {
        board.Presenter.CardClicked += (_, _) => board.Scene.Menu.Open("Aria", [new() { Label = "Collab" }], new(1030, 443));
        Input.Click(board.At(PlayerSide.Player, ZoneId.Center)!.Node);
        for (var i = 0; i < 2; i++) App.Step();
        Assert.True(board.Scene.Menu.IsOpen);
    }

    [Fact]
    public void A_member_shows_her_numbers_beside_her()
    {
        var stack = board.Me.Stage.Center!;
        for (var i = 0; i < 12; i++) stack.Attached.Add(BoardOnScreen.Card(board.Me, BoardOnScreen.Cheer));
        stack.DamageTaken = 500;
        var lines = StackStatsView.Describe(stack).Split('\n');
        Assert.Equal(4, lines.Length);
        Assert.Contains("0", lines[0]);
        Assert.Equal(12, lines[3].Split("</color>").Length - 1);
        board.Draw();
        Input.Move(BoardOnScreen.MiddleOf(board.At(PlayerSide.Player, ZoneId.Center)!.Node));
        App.Step();
        var panel = Scenes.Find("StackStats")!.Child("Panel")!;
        Assert.True(panel.IsActive);
        Assert.Equal(12, panel.GetAllInChildren<Picture>().Count(picture => picture.Node.Name == "CheerSymbol"));
        // They would lie on the next one that can be picked.
        foreach (var picking in new[] { true, false })
        {
            board.Presenter.SetHighlightedStacks(picking ? [stack] : null);
            App.Step();
            Assert.Equal(!picking, panel.IsActive);
        }
        Input.Move(new(5, 5));
        App.Step();
        Assert.False(panel.IsActive);
    }

    [Fact]
    public void A_member_who_is_ready_again_is_no_longer_described_as_resting()
    {
        var stack = board.Me.Stage.Center!;
        stack.Resting = true;
        board.Draw();
        Input.Move(BoardOnScreen.MiddleOf(board.At(PlayerSide.Player, ZoneId.Center)!.Node));
        App.Step();
        Assert.True(IsCalledResting());
        stack.Resting = false;
        App.Step(0.2);
        App.Step();
        Assert.False(IsCalledResting());

        static bool IsCalledResting() =>
            Scenes.Find<CardPreviewView>()!.InfoPanel.GetAllInChildren<Label>().Any(label => label.Node.IsActive && label.Text.Contains(Loc.T("card.resting")));
    }

    [Fact]
    public void A_card_that_vanishes_under_the_pointer_takes_its_large_picture_along()
    {
        board.Draw();
        var card = board.At(PlayerSide.Player, ZoneId.Center)!.Node;
        Input.Move(BoardOnScreen.MiddleOf(card));
        App.Step();
        var large = Scenes.Find<CardPreviewView>()!.Panel;
        Assert.True(large.Active);
        card.Active = false;
        App.Step();
        Assert.False(large.Active);
    }

    [Theory]
    [InlineData(800, 500, 970, 424)]       // right of the card
    [InlineData(1700, 500, 1440, 424)]     // no room there: left of it
    public void The_numbers_find_room(float cardX, float cardY, float x, float y) =>
        Assert.Equal(new(x, y, 250, 300), StackStatsView.Beside(new(cardX, cardY, 160, 224), new(250, 300)));

    [Fact]
    public void Life_turns_red_with_the_last_card()
    {
        var count = board.Scene.Board.Find("Opponent_LifeCount")!.GetInChildren<Label>()!;
        LifeCounterView.Set(PlayerSide.Opponent, 2);
        var safe = count.Color;
        LifeCounterView.Set(PlayerSide.Opponent, 1);
        Assert.Equal("1", count.Text);
        Assert.NotEqual(safe, count.Color);
    }

    [Fact]
    public void Each_half_has_its_players_mat()
    {
        var files = new GameFiles();
        files.Write("ui/playmats/wide.jpg", Texture.Paint(64, 32, canvas => canvas.Clear(SkiaSharp.SKColors.Teal)).ToPng());
        var table = new Node("Table") { Size = new(1920, 1080) };
        new Node("Background", table);
        new Node("Field", table);
        var mat = new Playmats.Entry("wide", "Wide");
        for (var i = 0; i < 2; i++) PlaymatView.Show(table, mat, mat);
        App.Step();

        var mats = Assert.Single(table.Children, node => node.Name == "Playmats");
        Assert.Equal(1, mats.Index);
        Assert.Equal([new(1920, 600), new(1920, 480)], mats.Children.Select(half => half.Size));
        Assert.All(mats.Children, half => Assert.Equal(new(1920, 960), half.Child("MovingArtwork")!.Size));
        PlaymatView.Show(table, null, null);
        App.Step();
        Assert.Null(table.Child("Playmats"));
    }
}
