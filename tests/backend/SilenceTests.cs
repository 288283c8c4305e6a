using System.Diagnostics;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client;
using VeskaTCG.Localization;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Backend;

/// <summary>Lines that fall silent between real games and the real service. The players' minutes pass as fast as the test steps them.</summary>
public sealed class SilenceTests : IDisposable
{
    /// <summary>In seconds: a game doesn't know sooner that its line is dead.</summary>
    const int Unnoticed = 40;

    /// <summary>Then the line is mended. Two such silences are in time even while somebody has ten seconds to decide.</summary>
    const int Brief = 17;
    const int Minute = 61;
    const int SeatsEach = 4;

    static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(60);
    static readonly Silence[] Kinds = [Silence.Cut, Silence.Swallowed, Silence.Late, Silence.Unheard, Silence.Deaf];

    readonly SteppedTime time = new();
    readonly RunningService service;
    readonly List<BreakableLine> lines = [];
    readonly List<WaitingGame> games = [];
    readonly AccountStore.Entry player = new() { Id = 1, Name = "Ann" };
    (AccountStore.Entry Hers, AccountStore.Entry His) accounts;
    int rooms;

    public SilenceTests()
    {
        service = new(settings => settings with { Time = time, KeepAlive = TimeSpan.FromSeconds(0.4), BotsAfter = TimeSpan.Zero });
        LinePatience.Current = new()
        {
            Attempt = TimeSpan.FromSeconds(1),
            RetryPause = TimeSpan.FromSeconds(0.2),
            PingPeriod = TimeSpan.FromSeconds(0.4),
            LastAnswer = TimeSpan.FromSeconds(0.5),
            Time = time,
        };
        AccountStore.Remember(player);
    }

    enum Who
    {
        She,
        Rival,

        /// <summary>A brief silence begins for both at once. In the long one his line breaks first, and is mended while hers is out.</summary>
        Both,
        Service,
    }

    public void Dispose()
    {
        // Whatever still tries to say good-bye gives up.
        time.Pass(10 * Minute);
        lines.ForEach(line => line.Dispose());
        service.Dispose();
    }

    [Fact]
    public async Task A_brief_silence_costs_nobody_a_match_and_a_long_one_only_whoever_was_silent()
    {
        // One line of each kind is out for long, and one only until the other player's breaks.
        var (dead, weak) = (Kinds.ToDictionary(kind => kind, _ => NewLine()), Kinds.ToDictionary(kind => kind, _ => NewLine()));
        var cells = new List<Cell>();
        foreach (var moment in Enum.GetValues<Moment>())
            foreach (var kind in Kinds)
                foreach (var who in Enum.GetValues<Who>())
                    cells.Add(await Meet(new(who, kind, moment), who == Who.Rival ? null : dead[kind], who switch { Who.She => null, Who.Both => weak[kind], _ => dead[kind] }));
        Until(() => games.TrueForAll(game => game.IsReady));
        games.ForEach(game => game.Begin());

        foreach (var round in new[] { "first", "second" })
        {
            Fail(dead, weak);
            foreach (var cell in cells.Where(cell => cell is { Moment: Moment.Result, Her.Outcome: null }))
            {
                cell.Her.Report("win");
                cell.Him.Report("lose");
            }
            PassUnnoticed();
            Pass(Brief);
            Mend(dead, weak);
            games.ForEach(game => game.Link.SendLobby(round));
            Until(() => games.TrueForAll(game => game.Link.PeerLobby == round));
            Assert.Equal([], cells.Where(cell => cell.Moment != Moment.Result && (cell.Her.Outcome ?? cell.Him.Outcome) is not null));
        }

        Fail(weak);
        var untold = cells.FindAll(cell => cell.Who == Who.Both);
        Until(() =>
        {
            untold.RemoveAll(cell => cell.Her.Link.Interruption == "net.peer_away");
            return untold.Count == 0;
        });
        Pass(Minute / 2);
        UntilNoticed();
        Fail(dead);
        Mend(weak);
        PassUnnoticed();
        // A game that still reaches the service, and hears nothing of it, is only missed there once it has given up.
        List<string> told;
        var waited = Stopwatch.StartNew();
        do
        {
            Pass(Minute);
            told = [];
            foreach (var cell in cells) told.Add($"{cell}: {cell.Her.Outcome}, {cell.Him.Outcome}; {await Stored(cell, cell.Accounts.Hers)}, {await Stored(cell, cell.Accounts.His)}");
        }
        while (!told.SequenceEqual(cells.Select(Expected)) && waited.Elapsed < LongestWait);
        Assert.Equal(cells.Select(Expected), told);
    }

    // The service holds her seat for a minute after it has missed her.
    [Fact]
    public async Task Whoever_pulls_her_cable_or_sleeps_while_the_rival_is_away_does_not_take_his_return_for_a_flight()
    {
        // She doesn't notice in all that time.
        LinePatience.Current = new() { Time = time };
        var (line, ann, bob) = (NewLine(), await service.Wire.SignUp("Ann"), await service.Wire.SignUp("Bob"));
        var room = await service.Wire.CreateRoom(new { token = ann.Token, version = GateConfig.Version });
        var his = $"/v1/room/connect?room={room}&role=guest&token={bob.Token}&version={GateConfig.Version}";
        var link = Enter(ann, room, line);
        var rival = await service.Wire.Open(his);
        Until(() => link.PeerHere);
        rival.Dispose();
        Until(() => link.Interruption == "net.peer_away");
        time.Pass(Minute - 2);
        line.Silence = Silence.Swallowed;
        using var back = await service.Wire.Open(his);
        time.Pass(10 * Minute);
        Assert.Equal((false, false), (link.IsMending, link.PeerLeft));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_room_whose_line_has_died_can_be_entered_again_at_once(bool wasIn)
    {
        LinePatience.Current = new() { Attempt = TimeSpan.FromSeconds(1), RetryPause = TimeSpan.FromSeconds(0.2), LastAnswer = TimeSpan.FromSeconds(0.5) };
        var (line, ann, bob) = (NewLine(), await service.Wire.SignUp("Ann"), await service.Wire.SignUp("Bob"));
        var room = await service.Wire.CreateRoom(new { token = ann.Token, version = GateConfig.Version });
        var host = Enter(ann, room, null);
        if (!wasIn) line.Silence = Silence.Swallowed;
        var first = Enter(bob, room, line, host: false);
        Until(() => wasIn ? first.PeerHere : line.Connections > 0);
        line.Silence = Silence.Swallowed;
        first.Close();
        // The last word is on its way into nothing.
        await Task.Delay(100);
        line.Silence = Silence.None;
        var again = Enter(bob, room, line, host: false);
        Frames.Until(() => again.PeerHere);
        host.Close();
        again.Close();
    }

    [Fact]
    public async Task A_slow_line_gets_in_and_an_attempt_that_nobody_answers_is_given_up_in_time()
    {
        const int Slowest = 12, Dearest = 17, Hurry = 10;
        var real = new LinePatience();
        Assert.InRange((real.Attempt + real.RetryPause).TotalSeconds, Slowest, Dearest);
        LinePatience.Current = real with { Attempt = real.Attempt / Hurry, RetryPause = real.RetryPause / Hurry };
        var (line, ann) = (NewLine(), await service.Wire.SignUp("Ann"));
        // There and back.
        line.Delay = TimeSpan.FromSeconds(Slowest / 2d / Hurry);
        var link = Enter(ann, await service.Wire.CreateRoom(new { token = ann.Token, version = GateConfig.Version }), line);
        Frames.Until(() => !link.IsMending);
        link.Close();
    }

    // In the queue nobody sits across yet, so whoever is silent there only loses her place.
    [Fact]
    public async Task A_search_whose_line_falls_silent_ends_and_says_so()
    {
        var ann = await service.Wire.SignUp("Ann");
        foreach (var kind in Kinds)
        {
            var line = NewLine();
            var search = Look(ann, line.Address);
            line.Silence = kind;
            AssertEnds(search);
        }
        var unanswered = NewLine();
        unanswered.Silence = Silence.Swallowed;
        (GateConfig.BaseUrl, player.Token) = (unanswered.Address, ann.Token);
        AssertEnds(MatchQueueClient.Start());

        static void AssertEnds(MatchQueueClient search)
        {
            Until(() => search.Done);
            Assert.Equal((null, Loc.T("account.error_offline")), (search.Room, OnlineProblem.Text(search.Problem)));
        }
    }

    static string Expected(Cell cell)
    {
        var (she, he) = (cell.Who != Who.Rival, cell.Who is Who.Rival or Who.Service);
        var outcomes = cell.Moment == Moment.Result ? "win, lose" : $"{(she ? "lose" : "win")}, {(he ? "lose" : "win")}";
        // Nobody can tell a dead service from a line of one's own; but it blames no one.
        var stored = cell.Moment == Moment.Result ? outcomes : cell.Moment < Moment.OpeningHand || she && he ? "none, none" : outcomes.Replace("lose", "left");
        return $"{cell}: {outcomes}; {stored}";
    }

    async Task<string> Stored(Cell cell, AccountStore.Entry account) => (await service.Wire.Matches(account)).Find(match => match!.deck == cell.ToString())?.result ?? "none";

    BreakableLine NewLine()
    {
        var line = new BreakableLine(service.Address);
        lines.Add(line);
        return line;
    }

    static void Fail(params Dictionary<Silence, BreakableLine>[] which)
    {
        foreach (var (kind, line) in which.SelectMany(lines => lines)) line.Silence = kind;
    }

    static void Mend(params Dictionary<Silence, BreakableLine>[] which)
    {
        foreach (var line in which.SelectMany(lines => lines.Values)) line.Silence = Silence.None;
    }

    async Task<Cell> Meet(Cell cell, BreakableLine? hers, BreakableLine? his)
    {
        // An account may sit in several rooms at once, which saves the test half of its time.
        if (rooms++ % SeatsEach == 0) accounts = (await SignUp("Ann"), await SignUp("Bob"));
        var room = cell.Moment == Moment.OpponentFound ? Search() : await service.Wire.CreateRoom(new { token = accounts.Hers.Token, version = GateConfig.Version });
        (cell.Accounts, cell.Her, cell.Him) = (accounts, Open(accounts.Hers, hers), Open(accounts.His, his));
        Until(() => cell.Games.All(game => game.Link.PeerHere));
        return cell;

        Task<AccountStore.Entry> SignUp(string name) => service.Wire.SignUp(name, from: $"203.0.113.{rooms / SeatsEach}");

        string Search()
        {
            var searches = new[] { accounts.Hers, accounts.His }.Select(account => Look(account, service.Address)).ToList();
            Until(() => searches.TrueForAll(search => search.Room is not null));
            return searches[0].Room!;
        }

        WaitingGame Open(AccountStore.Entry account, BreakableLine? line)
        {
            var game = WaitingGame.Open(Enter(account, room, line, host: account == accounts.Hers), line, cell.Moment, cell.ToString());
            games.Add(game);
            return game;
        }
    }

    RoomClient Enter(AccountStore.Entry account, string room, BreakableLine? line, bool host = true)
    {
        (GateConfig.BaseUrl, player.Token) = (line?.Address ?? service.Address, account.Token);
        return RoomClient.Join(room, host, "");
    }

    MatchQueueClient Look(AccountStore.Entry account, string address)
    {
        (GateConfig.BaseUrl, player.Token) = (address, account.Token);
        var search = MatchQueueClient.Start();
        Until(() => search.Waiting);
        return search;
    }

    void PassUnnoticed()
    {
        Pass(Unnoticed);
        UntilNoticed();
    }

    void UntilNoticed() => Until(() => games.TrueForAll(game => !game.IsSilent || game.Link.IsMending));

    /// <summary>Seconds of the players' time. It stands still while a line is mended that this machine was too busy for.</summary>
    void Pass(int seconds)
    {
        for (; seconds > 0; seconds--)
        {
            Until(() => games.TrueForAll(game => game.IsSilent || game.Outcome is not null || !game.Link.IsMending));
            time.Pass(1);
            App.Step(1);
        }
    }

    static void Until(Func<bool> reached)
    {
        for (var waited = Stopwatch.StartNew(); !reached(); Thread.Sleep(1))
        {
            Assert.True(waited.Elapsed < LongestWait, "It was waited for in vain.");
            App.Step(0);
        }
    }

    sealed record Cell(Who Who, Silence How, Moment Moment)
    {
        public (AccountStore.Entry Hers, AccountStore.Entry His) Accounts { get; set; }
        public WaitingGame Her { get; set; } = null!;
        public WaitingGame Him { get; set; } = null!;
        public WaitingGame[] Games => [Her, Him];

        public override string ToString() => $"{Who} {How} {Moment}";
    }
}
