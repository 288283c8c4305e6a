using System.Diagnostics;
using System.Text.Json;
using VeskaTcg.Engine.Core;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Client.Online;

/// <summary>Two devices, and whoever lets them play.</summary>
public sealed class OnlineMatch
{
    const int FramesATurn = 4000;

    static readonly TimeSpan LongestDelivery = TimeSpan.FromSeconds(30);

    readonly Seat host = new();
    readonly Seat guest = new();

    /// <summary>Something will stop the match that neither player is to blame for.</summary>
    public bool EndsWithoutWinner { get; init; }

    /// <summary>What the host's device has kept of a match that the service lists; none when it finds nothing.</summary>
    public string? ResultAtHost(ProfileStats.Record listed) => host.Get<Func<string, string?>>(nameof(OnlinePlayer.KeptResult))(JsonSerializer.Serialize(listed));

    /// <param name="sets">From which the host's and the guest's decks are, such as "qSD01|qSD02".</param>
    public void PlayHere(int seed, string sets)
    {
        host.Get<Action<bool, int, string>>(nameof(OnlinePlayer.BeginHere))(true, seed, sets);
        guest.Get<Action<bool, int, string>>(nameof(OnlinePlayer.BeginHere))(false, seed, sets);
        Play(() =>
        {
            Pass(host, guest);
            Pass(guest, host);
            return true;
        });
    }

    /// <summary>The host opens a room, the guest comes in with its code, and both go all the way to the result.</summary>
    /// <param name="accounts">Of the host and of the guest: name and token.</param>
    /// <param name="betweenFrames">Hears which turn it is.</param>
    public void PlayInRoom(string address, (string Host, string Guest) accounts, int seed, (string Host, string Guest) sets, Action<int> betweenFrames)
    {
        const string Begin = nameof(OnlinePlayer.BeginInMenus);
        host.Get<Action<string, string, string, int, string>>(Begin)(address, accounts.Host, "", seed, sets.Host);
        for (var frames = 0; host.Room().Length == 0; frames++)
        {
            Assert.True(frames < FramesATurn, $"There is no room.\n{host.Status()}");
            host.Step(0.1);
            Thread.Sleep(1);
        }
        guest.Get<Action<string, string, string, int, string>>(Begin)(address, accounts.Guest, host.Room(), seed, sets.Guest);
        Play(() =>
        {
            betweenFrames(host.Turn());
            // What the seats say to each other is not counted; it needs a moment.
            if (host.Turn() == 0) Thread.Sleep(1);
            return host.Said() == guest.Heard() && guest.Said() == host.Heard();
        }, seat => seat.Leave());
    }

    /// <param name="isQuiet">False while something that one has said has not reached the other.</param>
    /// <param name="ended">Whoever sees the result first doesn't wait for the other.</param>
    void Play(Func<bool> isQuiet, Action<Seat>? ended = null)
    {
        var playing = new List<Seat> { host, guest };
        var onItsWay = new Stopwatch();
        for (var (frames, turn) = (0, 0); playing.Count > 0; frames++)
        {
            if (turn != host.Turn()) (frames, turn) = (0, host.Turn());
            Assert.True(frames < FramesATurn, $"The match stands still.\nHost: {host.Status()}\nGuest: {guest.Status()}");
            var seconds = isQuiet() ? 1 : 0;
            if (seconds == 0)
            {
                onItsWay.Start();
                if (onItsWay.Elapsed > LongestDelivery) Assert.Fail($"A line never arrived.\nHost: {host.Status()}\nGuest: {guest.Status()}");
                Thread.Sleep(1);
                frames--;
            }
            else onItsWay.Reset();
            host.Step(seconds);
            guest.Step(seconds);
            foreach (var seat in playing.FindAll(seat => seat.Result() != nameof(GameResult.Ongoing)))
            {
                playing.Remove(seat);
                ended?.Invoke(seat);
            }
        }
        if (EndsWithoutWinner)
        {
            Assert.Equal((nameof(GameResult.Draw), nameof(GameResult.Draw)), (host.Result(), guest.Result()));
            return;
        }
        Assert.True(host.Hashes().SequenceEqual(guest.Hashes()), $"The devices disagree.\nHost: {host.Status()}\nGuest: {guest.Status()}");
        Assert.Equal(host.Result(), guest.Result());
        Assert.Contains(host.Result(), new[] { nameof(GameResult.Player1Wins), nameof(GameResult.Player2Wins) });
        // The beginning, every turn, and every move in them.
        Assert.InRange(host.Hashes().Length, host.Turn() + 1, int.MaxValue);
    }

    static void Pass(Seat from, Seat to)
    {
        while (from.Hear() is { } line) to.Tell(line);
    }

    /// <summary>One device and its player.</summary>
    sealed class Seat
    {
        readonly Device device = new();

        public Seat()
        {
            Step = Get<Action<double>>(nameof(OnlinePlayer.Step));
            Result = Get<Func<string>>(nameof(OnlinePlayer.Result));
            Status = Get<Func<string>>(nameof(OnlinePlayer.Status));
            Hashes = Get<Func<string[]>>(nameof(OnlinePlayer.Hashes));
            Turn = Get<Func<int>>(nameof(OnlinePlayer.Turn));
            Hear = Get<Func<string?>>(nameof(OnlinePlayer.Hear));
            Tell = Get<Action<string>>(nameof(OnlinePlayer.Tell));
            Room = Get<Func<string>>(nameof(OnlinePlayer.Room));
            Said = Get<Func<int>>(nameof(OnlinePlayer.Said));
            Heard = Get<Func<int>>(nameof(OnlinePlayer.Heard));
            Leave = Get<Action>(nameof(OnlinePlayer.Leave));
        }

        public Action<double> Step { get; }
        public Func<string> Result { get; }
        public Func<string> Status { get; }
        public Func<string[]> Hashes { get; }
        public Func<int> Turn { get; }
        public Func<string?> Hear { get; }
        public Action<string> Tell { get; }
        public Func<string> Room { get; }
        public Func<int> Said { get; }
        public Func<int> Heard { get; }
        public Action Leave { get; }

        public T Get<T>(string method) where T : Delegate => device.Get<T>(method);
    }
}
