using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.View;

public sealed class GameLogTests
{
    readonly PanelTable table = new();
    readonly GameLogView log;

    public GameLogTests() => log = GameLogView.Create(table.Layer);

    [Fact]
    public void A_name_from_outside_cannot_carry_tags_into_the_log() =>
        Assert.Equal("<card=7>b/card=9x/b</card>", GameLogCardMarkup.Name(new CardDefinition { Id = 7, Name = "<b></card=9>x</b>" }));

    [Fact]
    public void Every_marker_uses_up_a_colour_so_that_no_tap_opens_the_wrong_card()
    {
        var links = new List<GameLogCardMarkup.Link>();
        var shown = GameLogCardMarkup.Display("<card=99999999999>A</card> <card=2>B</card>", links);
        Assert.Equal("<color=#60C8F0><b>A</b></color> <color=#61C8F0><b>B</b></color>", shown);
        Assert.Equal([2], links.Select(link => link.Id));
    }

    [Fact]
    public void Only_the_letters_of_a_name_open_its_card()
    {
        GameLogView.Log("Sale <card=11>Ana</card> y <card=12>Eva</card>");
        App.Step();
        var hits = log.LogText!.Get<GameLogCardLinks>()!.Hits().Select(hit => hit.Id);
        Assert.Equal([11, 11, 11, 12, 12, 12], hits);
    }

    [Fact]
    public void Lines_repeat_only_after_another_and_the_oldest_go()
    {
        log.MaxLines = 3;
        foreach (var line in new[] { "a", "a", "b", "a", "c" }) GameLogView.Log(line);
        Assert.Equal(["b", "a", "c"], GameLogView.Lines);
        App.Step();
        Assert.Equal("b\na\n<b>c</b>", log.LogText!.Text);
    }

    [Fact]
    public void Another_thread_can_write_and_the_next_frame_shows_it()
    {
        var writer = new Thread(() => GameLogView.Log("desde fuera"));
        writer.Start();
        writer.Join();
        Assert.Empty(GameLogView.Lines);
        App.Step();
        Assert.Equal(["desde fuera"], GameLogView.Lines);
    }

    [Fact]
    public void The_log_follows_new_lines_unless_the_player_reads_older_ones()
    {
        for (var i = 0; i < 80; i++) GameLogView.Log($"línea {i}");
        App.Step();
        Assert.Equal(0, log.Scroll!.VerticalPosition);
        log.Scroll.VerticalPosition = 0.5f;
        GameLogView.Log("otra");
        App.Step();
        Assert.InRange(log.Scroll.VerticalPosition, 0.4f, 0.6f);
    }
}
