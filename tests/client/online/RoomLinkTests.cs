using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Client.Online;

/// <summary>What the service sends, and what a link makes of it.</summary>
public sealed class RoomLinkTests
{
    readonly RoomClient link;

    public RoomLinkTests()
    {
        App.Begin();
        // Nobody listens there; what comes in is given by hand.
        GateConfig.BaseUrl = "http://127.0.0.1:9";
        link = RoomClient.Join(" ab12 ", host: false, null);
        GateConfig.BaseUrl = "";
    }

    [Theory]
    [InlineData("1 2 2 4 3 4", "1 2 3 4")]
    [InlineData("0 1", "1")]
    [InlineData("2 3", "")]
    public void Each_decision_counts_once_and_in_its_order(string sent, string accepted)
    {
        foreach (var number in sent.Split(' ')) link.Handle($"{number}|12|{number}|0|0|");
        Assert.Equal(accepted, string.Join(' ', Received().Select(intent => intent.Ids[0])));
    }

    [Theory]
    [InlineData("|12||0|0|")]
    [InlineData("x|12||0|0|")]
    [InlineData("1")]
    [InlineData("1|nonsense")]
    [InlineData("1|12|99999999999|0|0|")]
    [InlineData("1|12||0|0|not base64!")]
    [InlineData("@")]
    [InlineData("@lobby")]
    [InlineData("@peer_left|now")]
    [InlineData("@unknown|1")]
    [InlineData("")]
    public void Nonsense_changes_nothing(string line)
    {
        link.Handle(line);
        Assert.Equal((false, false, 0, true), (link.PeerHere, link.PeerLeft, link.PeerLobbyVersion, link.Connected));
        link.Handle("1|12|7|0|0|");
        Assert.Equal(7, Received().Single().Ids[0]);
    }

    [Fact]
    public void A_new_partner_starts_from_one_and_the_old_ones_words_are_forgotten()
    {
        link.Handle("@lobby|seat");
        link.Handle("1|12|7|0|0|");
        link.Handle("2|" + PlayerIntent.Of(IntentKind.Concede).Encode());
        Assert.True(link.PeerConceded);
        link.Handle("@peer_out");
        Assert.Equal((false, false, null, 2), (link.PeerHere, link.PeerConceded, link.PeerLobby, link.PeerLobbyVersion));
        Assert.Empty(Received());
        link.Handle("1|12|8|0|0|");
        Assert.Equal((8, true), (Received().Single().Ids[0], link.PeerHere));
    }

    [Fact]
    public void Whoever_floods_the_line_has_left_and_the_seat_is_free_for_the_next()
    {
        for (var number = 1; number <= 10_005; number++) link.Handle($"{number}|19||0|0|");
        Assert.Equal((true, true, 0), (link.Connected, link.PeerLeft, Received().Count));
        link.Handle("@peer_out");
        link.Handle("1|12|8|0|0|");
        Assert.Equal((false, 1), (link.PeerLeft, Received().Count));
    }

    [Fact]
    public void An_error_ends_the_link_with_the_services_words()
    {
        link.Handle("@error|room|full");
        Assert.Equal((false, "room|full"), (link.Connected, link.Problem));
        Assert.Equal("AB12", link.Room);
    }

    [Theory]
    [InlineData("@matched|K7XQ|host", "K7XQ", true, null, -1)]
    [InlineData("@matched|K7XQ|Host", "K7XQ", false, null, -1)]
    [InlineData("@matched|K7XQ", null, false, "bad_reply", -1)]
    [InlineData("@bot|2|MivMiv#0001", null, false, null, 2)]
    [InlineData("@bot|9|x|y", null, false, "bad_reply", -1)]
    [InlineData("@error|closed|for today", null, false, "closed|for today", -1)]
    public void The_queue_ends_with_an_opponent_a_bot_or_a_reason(string line, string? room, bool host, string? problem, int bot)
    {
        var queue = new MatchQueueClient("");
        Assert.False(queue.Handle(" @waiting") || queue.Waiting || queue.Handle("@waiting") || !queue.Waiting);
        Assert.True(queue.Handle(line));
        Assert.Equal((room, host, problem, bot), (queue.Room, queue.IsHost, queue.Problem, queue.BotIndex));
    }

    [Theory]
    [InlineData("v1;QW5u;;;;;MQ==", "Ann", true)]
    [InlineData("v1;QW5u;;;;;MA==;more", "Ann", false)]
    [InlineData("v2;QW5u;;;;;MQ==", null, false)]
    [InlineData("v1;QW5u;;;;", null, false)]
    [InlineData("v1;QW5u;;*;;;MQ==", null, false)]
    [InlineData(null, null, false)]
    public void A_seat_is_read_whole_or_not_at_all(string? line, string? name, bool ready)
    {
        var seat = RoomSeat.Decode(line);
        Assert.Equal((name, ready), (seat?.Name, seat?.Ready == true));
    }

    [Fact]
    public void A_seat_travels_and_only_what_is_too_long_is_cut()
    {
        var seat = new RoomSeat { Name = new('ñ', 41), Tag = "Ann#0042", Profile = "a|b|c", Deck = "QRX1-x;y", Ready = true };
        var read = RoomSeat.Decode(seat.Encode())!;
        Assert.Equal((new string('ñ', 40), seat.Tag, seat.Profile, seat.Deck, "", true), (read.Name, read.Tag, read.Profile, read.Deck, read.Playmat, read.Ready));
        Assert.Equal((true, false, "no_deck"), (RoomLobby.ShouldStart(seat, read), RoomLobby.ShouldStart(seat, null), RoomLobby.CanReady(null)));
    }

    List<PlayerIntent> Received()
    {
        var all = new List<PlayerIntent>();
        while (link.TryReceive(out var intent)) all.Add(intent);
        return all;
    }
}
