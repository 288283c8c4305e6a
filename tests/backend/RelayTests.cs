extern alias service;

using System.Diagnostics;
using System.Globalization;
using System.Net.WebSockets;
using service::VeskaTcg.Backend;
using VeskaTcg.Engine.Network;
using VeskaTCG.Menu;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Backend;

/// <summary>Rooms against games that lie, flood and vanish.</summary>
public sealed class RelayTests : IDisposable
{
    const string Pass = "19||0|0|";
    const string Concede = "20||0|0|";

    readonly List<LineSocket> open = [];
    RunningService service;
    AccountStore.Entry ann;
    AccountStore.Entry bob;

    public RelayTests() => (service, ann, bob) = Start(null);

    Wire Wire => service.Wire;

    public void Dispose()
    {
        open.ForEach(socket => socket.Dispose());
        service.Dispose();
    }

    [Theory]
    [InlineData("5")]
    [InlineData(" +05")]
    public async Task Nobody_sits_down_as_another(string helloKind)
    {
        var (_, host, guest) = await Meet();
        var eve = new AccountStore.Entry { Name = "Eve", Serial = "0007" };
        await guest.Say("@lobby|" + new RoomSeat { Name = eve.Name, Tag = eve.Tag, Deck = "deck", Ready = true }.Encode(), $"1|{helloKind}{Hello(eve)[1..]}");
        Assert.Equal("@lobby|" + new RoomSeat { Name = "Bob", Tag = bob.Tag, Deck = "deck", Ready = true }.Encode(), await host.Hear("@lobby"));
        Assert.Equal("1|" + Hello(bob), await host.Hear("1|"));

        await host.Say("1|" + Hello(ann));
        Assert.Equal("1|" + Hello(ann), await guest.Hear("1|"));

        static string Hello(AccountStore.Entry player) => new PlayerIntent { Kind = IntentKind.Hello, Number = -7, Text = RoomHello.Write(player.Name!, null, player) }.Encode();
    }

    [Fact]
    public async Task One_account_gets_one_seat_of_a_room()
    {
        var again = AccountClient.ToEntry(await Wire.Ask("login", new { name = ann.Tag, password = Wire.Password }))!;
        Assert.Equal("@error|own_room", await Wire.Sit(again, await NewRoom(ann), "guest").Greeting());
    }

    [Fact]
    public async Task Whoever_comes_in_on_another_device_is_out_on_the_first()
    {
        var (room, _, first) = await Meet();
        var again = AccountClient.ToEntry(await Wire.Ask("login", new { name = bob.Tag, password = "correct horse" }))!;
        Assert.Equal("@peer_here", await Wire.Sit(again, room, "guest").Greeting());
        Assert.Equal("@error|own_room", await first.Hear("@error"));
    }

    [Theory]
    [InlineData("bob lose, ann win", "win", "lose")]
    [InlineData("ann draw, bob draw", "draw", "draw")]
    [InlineData("ann win, bob win, ann lose", "win", "win")]
    [InlineData("bob concedes, bob win, ann concedes, ann win", "win", "lose")]
    [InlineData("bob leaves, ann win", "win", "left")]
    [InlineData("bob lose, ann leaves", "win", "lose")]
    [InlineData("bob concedes, bob leaves, ann leaves", "win", "left")]
    public async Task A_match_is_stored_when_it_ends_and_no_claim_takes_it_from_the_other(string story, string anns, string bobs)
    {
        var (_, host, guest) = await Play();
        var said = new Dictionary<LineSocket, int> { [host] = 1, [guest] = 1 };
        var gone = false;
        foreach (var step in story.Split(", ").Select(step => step.Split(' ')))
        {
            var (seat, other) = step[0] == "ann" ? (host, guest) : (guest, host);
            await seat.Say(step[1] switch { "concedes" => $"{++said[seat]}|{Concede}", "leaves" => "@leave", var outcome => $"@result|{outcome}|9" });
            if (gone) break;
            // The next step comes when the service has seen this one.
            if (!(gone = step[1] == "leaves")) await seat.Say("@lobby|seen");
            await other.Hear("@lobby|seen", "@peer_left");
        }
        var (first, second) = (await Wire.Stored(ann), await Wire.Stored(bob));
        Assert.Equal((anns, "Bob", "Stars", "Moons"), (first.result, first.opponent, first.deck, first.opponentDeck));
        Assert.Equal((bobs, "Ann", "qSD02-001", "qSD01-001"), (second.result, second.opponent, second.oshi, second.opponentOshi));
        var begun = DateTime.ParseExact(first.date!, "yyyy-MM-ddTHH:mm", CultureInfo.InvariantCulture);
        Assert.InRange(DateTime.UtcNow - begun, TimeSpan.Zero, TimeSpan.FromMinutes(2));
    }

    // From the opening hand on, leaving is a defeat; finding out who goes first is no match yet.
    [Theory]
    [InlineData(true, "left")]
    [InlineData(false, null)]
    public async Task Whoever_doesnt_like_the_opening_hand_leaves_a_match(bool dealt, string? bobs)
    {
        var (_, host, guest) = await Meet();
        await host.Say("1|" + Pass);
        await guest.Say("1|" + Pass);
        await Task.WhenAll(host.Hear("1|"), guest.Hear("1|"));
        if (dealt) await host.Say("@meta|Stars|qSD01-001");
        await guest.Say("@leave");
        await host.Hear("@peer_left");
        if (dealt) await host.Say("@result|win|1");
        await host.Say("@leave");
        if (dealt) Assert.Equal("win", (await Wire.Stored(ann)).result);
        await Task.Delay(50);
        Assert.Equal(bobs, (await Wire.Matches(bob)).SingleOrDefault()?.result);
    }

    [Fact]
    public async Task A_sign_in_that_has_ended_keeps_the_seat_it_took_and_nothing_else()
    {
        var (room, host, guest) = await Play();
        Assert.True((await Wire.Ask("logout", new { token = ann.Token })).ok);
        host.Dispose();
        await guest.Hear("@peer_away");
        Assert.Equal("@peer_here", await Wire.Sit(ann, room, "host", resume: 1).Greeting());
        Assert.Equal("no_session", await NewRoom(ann));
        Assert.Equal("@error|no_session", await Wire.Sit(ann, await NewRoom(bob), "guest").Greeting());
    }

    [Fact]
    public async Task Stopping_is_quick_and_leaves_an_open_match_without_a_winner()
    {
        var (room, host, guest) = await Play();
        var search = Keep(await Wire.Open($"/v1/match/queue?token={ann.Token}"));
        await search.Hear("@waiting");
        // The guest's game neither listens nor hangs up.
        var told = Task.WhenAll(host.Hear("@error"), search.Hear("@error"));
        var watch = Stopwatch.StartNew();
        service.Restart();
        Assert.InRange(watch.Elapsed.TotalSeconds, 0, 15);
        Assert.Equal(["@error|restart", "@error|restart"], await told);

        // However many come back from one address, none of them is taken for a guesser.
        for (var i = 0; i < 12; i++) Assert.Equal("@error|no_room", await Wire.Sit(bob, room, "guest", resume: 1).Greeting());
        Assert.Empty((await Wire.Matches(ann)).Concat(await Wire.Matches(bob)));
    }

    [Fact]
    public async Task Whoever_comes_back_too_late_is_told_so_also_when_the_winner_has_gone()
    {
        const int Minute = 61;
        var time = new SteppedTime();
        Use(settings => settings with { Time = time });
        var (room, host, guest) = await Play();
        guest.Dispose();
        await host.Hear("@peer_away");
        time.Pass(Minute);
        await host.Hear("@peer_left");
        await host.Say("@result|win|3", "@leave");
        Assert.Equal("left", (await Wire.Stored(bob)).result);
        time.Pass(Minute);
        Assert.Equal("@error|left", await Wire.Sit(bob, room, "guest", resume: 1).Greeting());
        time.Pass(10 * Minute);
        // When the room is gone, the winner is nobody there any more.
        for (var i = 0; i < 500 && await Wire.Sit(ann, room, "host", resume: 1).Greeting() != "@error|no_room"; i++) await Task.Delay(20);
        Assert.Equal("@error|left", await Wire.Sit(bob, room, "guest", resume: 1).Greeting());
    }

    // After half an hour nobody tells him any more; but nobody says either that he has lost.
    [Theory]
    [InlineData(1200, $"2|{Concede}")]
    [InlineData(1900, "@error|no_room")]
    public async Task Whoever_has_won_while_away_still_hears_of_it(int seconds, string answer)
    {
        var time = new SteppedTime();
        Use(settings => settings with { Time = time });
        var (room, host, guest) = await Play();
        guest.Dispose();
        await host.Hear("@peer_away");
        await host.Say($"2|{Concede}", "@result|lose|3", "@leave");
        Assert.Equal("lose", (await Wire.Stored(ann)).result);
        time.Pass(61);
        Assert.Equal("win", (await Wire.Stored(bob)).result);
        // That seat keeps him out of no other room.
        for (var i = 0; i < 4; i++) Assert.Equal(4, (await NewRoom(bob)).Length);
        time.Pass(seconds);
        Assert.Equal(answer, await Keep(await Wire.Sit(bob, room, "guest", resume: 1)).Hear("2|", "@error"));
    }

    [Fact]
    public async Task Victories_that_nobody_fetches_fill_no_service()
    {
        var time = new SteppedTime();
        Use(settings => settings with { Time = time });
        for (var won = 1; won <= 10; won++)
        {
            var (_, host, guest) = await Play();
            guest.Dispose();
            await host.Hear("@peer_away");
            await host.Say("@result|lose|3", "@leave");
            time.Pass(61);
            while ((await Wire.Matches(bob)).Count < won) await Task.Delay(20);
        }
        Assert.Equal("too_many_rooms", await NewRoom(bob));
    }

    // A game that was killed knows nothing of the match any more. Up to her first sign, a guest can begin anew.
    [Theory]
    [InlineData(false, 1, "@peer_here")]
    [InlineData(false, 2, "@error|match_lost")]
    [InlineData(true, 1, "@error|match_lost")]
    public async Task A_killed_game_comes_back_only_into_a_match_that_has_not_begun(bool host, int said, string greeting)
    {
        var (room, hosts, guests) = await Play();
        var (player, killed, other) = host ? (ann, hosts, guests) : (bob, guests, hosts);
        if (said > 1)
        {
            await killed.Say($"{said}|{Pass}");
            await other.Hear($"{said}|");
            // The game still runs, and this is another device.
            Assert.Equal("@error|own_room", await Wire.Sit(player, room, "guest").Greeting());
        }
        killed.Dispose();
        await other.Hear("@peer_away");
        Assert.Equal(greeting, await Wire.Sit(player, room, "guest").Greeting());
        if (greeting == "@peer_here") return;
        await other.Hear("@peer_left");
        await other.Say("@result|win|1");
        Assert.Equal("left", (await Wire.Stored(player)).result);

        // The winner has lost nothing; the room is over.
        await other.Say("@leave");
        using var _ = other;
        Assert.Equal("@error|no_room", await Wire.Sit(host ? bob : ann, room, "guest").Greeting());
    }

    [Fact]
    public async Task Nobody_gets_a_seat_back_that_the_other_game_has_counted_as_left()
    {
        Use(settings => settings with { AwayWindow = TimeSpan.FromSeconds(2) });
        var (room, host, guest) = await Play();
        guest.Dispose();
        await host.Hear("@peer_away");
        await Task.Delay(TimeSpan.FromSeconds(2.1));
        Assert.Equal("@error|left", await Wire.Sit(bob, room, "guest", resume: 1).Greeting());
    }

    [Theory]
    [InlineData(10_001, 0)]
    [InlineData(10, 60_000)]
    public async Task A_flood_loses_the_match(int lines, int length)
    {
        var (_, host, guest) = await Play();
        var left = host.Hear("@peer_left");
        try
        {
            await guest.Say(Enumerable.Range(2, lines).Select(number => $"{number}|{Pass}{new string('A', length)}").Append("@result|win|1"));
        }
        catch (WebSocketException)
        {
            // The service has hung up.
        }
        await left;
        Assert.Equal("left", (await Wire.Stored(bob)).result);
    }

    [Fact]
    public async Task Rooms_are_bounded_for_each_player_and_for_all()
    {
        Use(settings => settings with { MostRooms = 5 });
        for (var i = 0; i < 4; i++) Assert.StartsWith("@matched|", await Search());
        Assert.Equal("@error|too_many_rooms", await Search());
        Assert.Equal("too_many_rooms", await NewRoom(ann));
        var eve = service.SignUp("Eve");
        Assert.Equal("@error|too_many_rooms", await Wire.Sit(ann, await NewRoom(eve), "guest").Greeting());
        Assert.Equal("busy", await NewRoom(eve));

        async Task<string> Search()
        {
            using var first = await Wire.Open($"/v1/match/queue?token={ann.Token}");
            using var second = await Wire.Open($"/v1/match/queue?token={bob.Token}");
            await first.Hear("@matched", "@error");
            return await second.Hear("@matched", "@error");
        }
    }

    [Fact]
    public async Task What_others_guess_at_an_address_keeps_no_seated_player_out()
    {
        service.Write("testers.txt", "STAR-1\n");
        var room = await NewRoom(ann);
        Keep(await Wire.Sit(ann, room, "host"));
        var tester = $"/v1/room/connect?room={room}&role=guest&code=STAR-1&machine=m";
        Assert.Equal("@peer_here", await Wire.Open(tester).Greeting());
        for (var i = 0; i < 10; i++)
        {
            Assert.Equal("@error|no_room", await Wire.Sit(bob, "000" + i, "guest").Greeting());
            Assert.Equal("no_session", await Wire.CreateRoom(new { code = "GUESS-" + i, machine = "m" }));
        }
        Assert.Equal("@error|too_many_attempts", await Wire.Sit(bob, room, "guest").Greeting());
        Assert.Equal("@error|no_room", await Wire.Sit(bob, room, "guest", resume: 1).Greeting());

        await Keep(await Wire.Open(tester)).Hear("@peer_here");
        Assert.Equal("@peer_here", await Wire.Sit(ann, room, "host").Greeting());
    }

    static (RunningService, AccountStore.Entry, AccountStore.Entry) Start(Func<Settings, Settings>? with)
    {
        var started = new RunningService(with);
        return (started, started.SignUp("Ann"), started.SignUp("Bob"));
    }

    void Use(Func<Settings, Settings> with)
    {
        service.Dispose();
        (service, ann, bob) = Start(with);
    }

    LineSocket Keep(LineSocket socket)
    {
        open.Add(socket);
        return socket;
    }

    Task<string> NewRoom(AccountStore.Entry host) => Wire.CreateRoom(new { token = host.Token });

    async Task<(string Room, LineSocket Host, LineSocket Guest)> Meet()
    {
        var room = await NewRoom(ann);
        var (host, guest) = (Keep(await Wire.Sit(ann, room, "host")), Keep(await Wire.Sit(bob, room, "guest")));
        await guest.Hear("@peer_here");
        return (room, host, guest);
    }

    async Task<(string Room, LineSocket Host, LineSocket Guest)> Play()
    {
        var (room, host, guest) = await Meet();
        await host.Say("@meta|Stars|qSD01-001", "1|" + Pass);
        await guest.Say("@meta|Moons|qSD02-001", "1|" + Pass);
        await Task.WhenAll(host.Hear("1|"), guest.Hear("1|"));
        return (room, host, guest);
    }
}
