using System.Net.WebSockets;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client;
using VeskaTcg.Tests.Client.Game;
using VeskaTCG.Localization;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Backend;

/// <summary>A real game at the board, the real service, and across from them a device that does as it likes.</summary>
public sealed class BrokenMatchTests : IDisposable
{
    readonly RunningService service = new();
    readonly AccountStore.Entry ann;
    readonly AccountStore.Entry bob;

    public BrokenMatchTests() => (ann, bob) = (service.SignUp("Ann"), service.SignUp("Bob"));

    public void Dispose() => service.Dispose();

    [Theory]
    [InlineData(false, 10_001, 0, "win")]
    [InlineData(true, 10_001, 0, "win")]
    [InlineData(true, 10, 40_000, "win")]
    [InlineData(true, 1, 0, "draw")]
    public async Task A_flood_loses_also_where_it_is_read_as_a_move_and_one_wrong_line_is_a_draw(bool inHisTurn, int lines, int length, string anns)
    {
        var room = await service.Wire.CreateRoom(new { token = ann.Token, version = GateConfig.Version });
        using var rival = await service.Wire.Open($"/v1/room/connect?room={room}&role=guest&token={bob.Token}&version={GateConfig.Version}");
        var table = new MatchTable();
        var link = Join(room, service.Address);
        MatchSession.Link = link;
        table.State.TurnPlayerIndex = table.State.FirstPlayerIndex = inHisTurn ? 1 : 0;
        table.Controller.BeginGame(table.State, table.Local);
        await rival.Say("@meta|Moons|qSD02-001", await rival.Hear("1|"));
        Frames.Until(() => table.State.CurrentPhase == Phase.Cheer);

        var junk = new PlayerIntent { Kind = IntentKind.EndPhase, Text = new('A', length) }.Encode();
        await rival.Say("2|" + junk);
        if (inHisTurn) Frames.Until(() => table.State.IsOver);
        try
        {
            await rival.Say(Enumerable.Range(3, lines - 1).Select(number => $"{number}|{junk}"));
        }
        catch (WebSocketException)
        {
            // The service has hung up.
        }
        if (lines > 1) Frames.Until(() => link.PeerLeft, seconds: 0);
        Frames.Until(() => table.Result.IsShowing);
        Assert.Equal(anns, (await service.Wire.Stored(ann)).result);
        if (lines > 1) Assert.Equal("left", (await service.Wire.Stored(bob)).result);
        link.Close();
    }

    [Theory]
    [InlineData(false, Silence.Cut)]
    [InlineData(true, Silence.Cut)]
    [InlineData(true, Silence.Swallowed)]
    internal async Task A_winner_who_leaves_over_a_broken_line_has_won(bool endsTheGame, Silence silence)
    {
        using var line = new BreakableLine(service.Address);
        var (link, rival) = await Play(line);
        using var _ = rival;
        line.Silence = silence;
        link.Send(PlayerIntent.Of(IntentKind.Attack, 1, 2));
        link.SendResult("win", 9);
        if (endsTheGame) App.Quit();
        else link.Close();
        Assert.False(link.Connected);
        Assert.Equal(endsTheGame, !App.LastWords.IsCompleted && Scenes.Find("Farewell") is not null);
        line.Silence = Silence.None;
        Assert.Equal("2|" + PlayerIntent.Of(IntentKind.Attack, 1, 2).Encode(), await rival.Hear("2|"));
        await rival.Hear("@peer_left");
        Assert.Equal("win", (await service.Wire.Stored(ann)).result);
        await App.LastWords.WaitAsync(TimeSpan.FromSeconds(5));
    }

    // A firewall of her own that refuses the service looks to her game as if nobody had won.
    [Fact]
    public async Task Whoever_has_lost_her_own_line_has_no_draw_when_it_is_back()
    {
        var time = new SteppedTime();
        LinePatience.Current = new() { RetryPause = TimeSpan.FromSeconds(0.1), Time = time };
        using var line = new BreakableLine(service.Address);
        var (link, rival) = await Play(line);
        using var _ = rival;
        line.Silence = Silence.Late;
        line.Cut();
        Frames.Until(() => line.Connections > 1);
        time.Pass(61);
        link.SendResult("draw", 9);
        link.Close();
        line.Silence = Silence.None;
        Assert.Equal("lose", (await service.Wire.Stored(ann)).result);
    }

    [Fact]
    public async Task Whoever_ends_the_game_tells_the_other_player_at_once()
    {
        var room = await service.Wire.CreateRoom(new { token = ann.Token, version = GateConfig.Version });
        using var rival = await service.Wire.Open($"/v1/room/connect?room={room}&role=guest&token={bob.Token}&version={GateConfig.Version}");
        Join(room, service.Address);
        await rival.Hear("@peer_here");
        App.Quit();
        // A line that only breaks is waited for, and for longer than this test has patience.
        await rival.Hear("@peer_left");
    }

    [Fact]
    public async Task A_service_that_is_not_there_is_told_from_a_line_that_breaks()
    {
        using var line = new BreakableLine(service.Address);
        var room = await service.Wire.CreateRoom(new { token = ann.Token, version = GateConfig.Version });
        var link = Join(room, line.Address);
        using var rival = await service.Wire.Open($"/v1/room/connect?room={room}&role=guest&token={bob.Token}&version={GateConfig.Version}");
        await rival.Hear("@peer_here");
        line.Cut();
        await rival.Hear("@peer_away");
        await rival.Hear("@peer_here");
        Assert.Equal((false, Loc.T("account.error_offline")), (OnlineProblem.IsServiceGone(link.Problem), OnlineProblem.Text(link.Problem)));

        // As after a kill: no last word, and nobody listens at its port.
        line.Dispose();
        Frames.Until(() => OnlineProblem.IsServiceGone(link.Problem));
        link.Close();
    }

    /// <summary>A match has begun, and her line can fail.</summary>
    async Task<(RoomClient Link, LineSocket Rival)> Play(BreakableLine line)
    {
        var room = await service.Wire.CreateRoom(new { token = ann.Token, version = GateConfig.Version });
        var link = Join(room, line.Address);
        var rival = await service.Wire.Open($"/v1/room/connect?room={room}&role=guest&token={bob.Token}&version={GateConfig.Version}");
        link.SendMeta("Stars", "qSD01-001");
        link.Send(PlayerIntent.Of(IntentKind.EndPhase));
        await rival.Say("@meta|Moons|qSD02-001", await rival.Hear("1|"));
        Frames.Until(() => link.TryReceive(out _));
        return (link, rival);
    }

    RoomClient Join(string room, string address)
    {
        GateConfig.BaseUrl = address;
        AccountStore.Remember(ann);
        return RoomClient.Join(room, host: true, "");
    }
}
