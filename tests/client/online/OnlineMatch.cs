using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Client.Online;

/// <summary>Two devices, and whoever lets them play.</summary>
public sealed class OnlineMatch
{
    const int FramesATurn = 4000;

    readonly Seat host = new();
    readonly Seat guest = new();

    public void PlayHere(int seed)
    {
        host.Get<Action<bool, int>>(nameof(OnlinePlayer.BeginHere))(true, seed);
        guest.Get<Action<bool, int>>(nameof(OnlinePlayer.BeginHere))(false, seed);
        Play(() =>
        {
            Pass(host, guest);
            Pass(guest, host);
            return true;
        });
    }

    /// <param name="accounts">Of the host and of the guest: name and token.</param>
    /// <param name="betweenFrames">Hears which turn it is.</param>
    public void PlayInRoom(string address, string room, (string Host, string Guest) accounts, int seed, Action<int>? betweenFrames = null)
    {
        var begin = nameof(OnlinePlayer.BeginInRoom);
        host.Get<Action<string, string, string, bool, int>>(begin)(address, room, accounts.Host, true, seed);
        guest.Get<Action<string, string, string, bool, int>>(begin)(address, room, accounts.Guest, false, seed);
        Play(() =>
        {
            betweenFrames?.Invoke(host.Hashes().Length);
            return host.Said() == guest.Heard() && guest.Said() == host.Heard();
        });
        host.Leave();
        guest.Leave();
    }

    /// <param name="isQuiet">False while something that one has said has not reached the other.</param>
    void Play(Func<bool> isQuiet)
    {
        for (var (frames, turn) = (0, 0); host.Result() == nameof(GameResult.Ongoing) || guest.Result() == nameof(GameResult.Ongoing); frames++)
        {
            if (turn != host.Hashes().Length) (frames, turn) = (0, host.Hashes().Length);
            Assert.True(frames < FramesATurn, $"The match stands still.\nHost: {host.Status()}\nGuest: {guest.Status()}");
            var seconds = isQuiet() ? 1 : 0;
            if (seconds == 0)
            {
                Thread.Sleep(1);
                frames--;
            }
            host.Step(seconds);
            guest.Step(seconds);
        }
        Assert.True(host.Hashes().SequenceEqual(guest.Hashes()), $"The devices disagree.\nHost: {host.Status()}\nGuest: {guest.Status()}");
        Assert.Equal(host.Result(), guest.Result());
        Assert.Contains(host.Result(), new[] { nameof(GameResult.Player1Wins), nameof(GameResult.Player2Wins) });
        Assert.InRange(host.Hashes().Length, 5, 200);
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
            Hear = Get<Func<string?>>(nameof(OnlinePlayer.Hear));
            Tell = Get<Action<string>>(nameof(OnlinePlayer.Tell));
            Said = Get<Func<int>>(nameof(OnlinePlayer.Said));
            Heard = Get<Func<int>>(nameof(OnlinePlayer.Heard));
            Leave = Get<Action>(nameof(OnlinePlayer.Leave));
        }

        public Action<double> Step { get; }
        public Func<string> Result { get; }
        public Func<string> Status { get; }
        public Func<string[]> Hashes { get; }
        public Func<string?> Hear { get; }
        public Action<string> Tell { get; }
        public Func<int> Said { get; }
        public Func<int> Heard { get; }
        public Action Leave { get; }

        public T Get<T>(string method) where T : Delegate => device.Get<T>(method);
    }
}
