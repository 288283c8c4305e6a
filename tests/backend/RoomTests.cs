using System.Net.WebSockets;
using VeskaTcg.Engine.Network;
using VeskaTcg.Tests.Client;
using VeskaTCG.Online;
using static VeskaTcg.Tests.Backend.RunningService;

namespace VeskaTcg.Tests.Backend;

public sealed class RoomTests : IDisposable
{
    readonly RunningService service = new(settings => settings with { AwayWindow = TimeSpan.FromSeconds(3), BotsAfter = TimeSpan.FromSeconds(0.8) });
    readonly AccountStore.Entry ann;
    readonly AccountStore.Entry bob;

    public RoomTests() => (ann, bob) = (service.SignUp("Ann"), service.SignUp("Bob"));

    public void Dispose() => service.Dispose();

    [Fact]
    public void A_guest_who_leaves_the_lobby_makes_room_for_another()
    {
        var host = Enter(ann, NewRoom(), host: true);
        var bobs = Enter(bob, host.Room, host: false);
        bobs.SendLobby("Bob's seat");
        Frames.Until(() => host is { PeerHere: true, PeerLobby: "Bob's seat" });
        var eves = Enter(service.SignUp("Eve"), host.Room, host: false);
        Frames.Until(() => eves.Problem == "room_full");
        Assert.False(eves.Connected);

        host.SendLobby("Ann's seat");
        bobs.Close();
        Frames.Until(() => host is { PeerHere: false, PeerLobby: null });
        Assert.False(host.PeerLeft);

        eves = Enter(service.SignUp("Eva"), host.Room, host: false);
        Frames.Until(() => host.PeerHere && eves.PeerLobby == "Ann's seat");
        host.Send(PlayerIntent.Of(IntentKind.Hello, 1));
        eves.Send(PlayerIntent.Of(IntentKind.Hello, 2));
        Assert.Equal((2, 1), (Next(host).Ids[0], Next(eves).Ids[0]));
        // Now they play, and whoever goes is not replaced.
        eves.Close();
        Frames.Until(() => host.PeerLeft);
        host.Close();
    }

    [Fact]
    public void What_is_said_to_somebody_who_is_away_arrives_later_once_and_in_order()
    {
        using var line = new BreakableLine(service.Address);
        var room = NewRoom();
        GateConfig.BaseUrl = line.Address;
        var host = Enter(ann, room, host: true);
        GateConfig.BaseUrl = service.Address;
        host.Send(PlayerIntent.Of(IntentKind.Place, 1));
        var guest = Enter(bob, room, host: false);
        Assert.Equal(1, Next(guest).Ids[0]);
        guest.Send(PlayerIntent.Of(IntentKind.Place, 11));
        Assert.Equal(11, Next(host).Ids[0]);

        line.Cut();
        for (var id = 2; id < 5; id++)
        {
            host.Send(PlayerIntent.Of(IntentKind.Place, id));
            guest.Send(PlayerIntent.Of(IntentKind.Place, 10 + id));
        }
        host.Send(new() { Kind = IntentKind.Emote, Number = 3 });
        host.Send(PlayerIntent.Of(IntentKind.Concede));
        Assert.Equal([2, 3, 4], new[] { Next(guest), Next(guest), Next(guest) }.Select(intent => intent.Ids[0]));
        Assert.Equal([12, 13, 14], new[] { Next(host), Next(host), Next(host) }.Select(intent => intent.Ids[0]));
        Assert.Equal(IntentKind.Concede, Next(guest).Kind);
        Assert.True(guest.PeerConceded);
        Assert.True(guest.TryReceiveEmote(out var emote));
        Assert.Equal(3, emote);
        Assert.False(guest.TryReceive(out _) || host.TryReceive(out _));
        host.Close();
        guest.Close();
    }

    [Fact]
    public async Task Whoever_floods_the_room_has_left_and_the_other_side_stays()
    {
        var host = Enter(ann, NewRoom(), host: true);
        Frames.Until(() => host.Connected);
        using var socket = new ClientWebSocket();
        await socket.ConnectAsync(new($"{service.Address.Replace("http", "ws")}/v1/room/connect?room={host.Room}&role=guest&token={bob.Token}&version={GateConfig.Version}"), default);
        using var flood = new LineSocket(socket);
        var answers = new List<string>();
        var reading = Task.Run(async () =>
        {
            while (await flood.Read(default) is { } line) answers.Add(line);
        });
        Frames.Until(() => host.PeerHere);
        var longest = "@lobby|" + new string('x', LineSocket.LongestLine - 7);
        try
        {
            for (var i = 0; i < 100 && !reading.IsCompleted; i++) await flood.Write(longest, default);
        }
        catch (WebSocketException)
        {
            // The service has hung up.
        }
        await reading.WaitAsync(TimeSpan.FromSeconds(10));
        Assert.Contains("@error|flood", answers);
        Frames.Until(() => host is { PeerHere: false, PeerLobby: null });
        Assert.Equal((true, ""), (host.Connected, host.Problem));
        host.Close();
    }

    [Theory]
    [InlineData("QQQQ", true, "no_room")]
    [InlineData(null, false, "no_session")]
    public void Nobody_gets_into_a_room_without_its_code_and_an_account(string? code, bool signedIn, string problem)
    {
        var room = NewRoom();
        var link = Enter(signedIn ? bob : new() { Id = 9, Token = "made up" }, code ?? room, host: false);
        Frames.Until(() => link.Problem == problem);
        Assert.False(link.Connected);
    }

    [Fact]
    public void Two_who_search_meet_and_one_who_is_alone_gets_a_bot_and_a_ticket()
    {
        AccountStore.Remember(ann);
        var first = MatchQueueClient.Start();
        Frames.Until(() => first.Waiting);
        AccountStore.Remember(bob);
        var second = MatchQueueClient.Start();
        Frames.Until(() => first.Done && second.Done);
        Assert.Equal((first.Room, true, false), (second.Room, first.IsHost, second.IsHost));
        Assert.NotNull(first.Room);

        var alone = MatchQueueClient.Start();
        Frames.Until(() => alone.Done);
        Assert.StartsWith(QueueBots.At(alone.BotIndex)!.Name + "#", alone.BotTag);
        bool Report(string? ticket) => Ask<AccountClient.Reply>(done => AccountClient.SaveMatch(bob.Token, new() { online = true, result = "win" }, done, ticket)).ok;
        Assert.Equal((false, true, false), (Report(null), Report(alone.BotTicket), Report(alone.BotTicket)));

        var given = MatchQueueClient.Start();
        given.Cancel();
        Assert.Equal((true, null), (given.Done, given.Problem));
    }

    string NewRoom()
    {
        AccountStore.Remember(ann);
        return Ask<string>(done => RoomClient.Create("", (code, problem) => done(code ?? "no room: " + problem)));
    }

    static RoomClient Enter(AccountStore.Entry player, string room, bool host)
    {
        AccountStore.Remember(player);
        return RoomClient.Join(room, host, "");
    }

    static PlayerIntent Next(RoomClient link)
    {
        PlayerIntent? next = null;
        Frames.Until(() => link.TryReceive(out next!));
        return next!;
    }
}
