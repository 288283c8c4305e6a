using System.Net.WebSockets;
using VeskaTcg.Backend.Accounts;
using VeskaTCG.Online;

namespace VeskaTcg.Backend.Rooms;

/// <summary>Brings players together who look for an opponent. Whoever waits for too long plays against a bot.</summary>
sealed class MatchQueue(Settings settings, RoomHall rooms, AccountBook accounts)
{
    const int MostSearches = 60;

    /// <summary>Counts the game's silence when its search is over. If it never comes to the room, the other one stops waiting there, and nobody has lost.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(2);

    readonly List<Searcher> waiting = [];
    readonly RateLimits searches = new(MostSearches);

    public async Task Wait(Visitor player, LineSocket socket, CancellationToken aborted)
    {
        var me = new Searcher(player, new(TaskCreationOptions.RunContinuationsAsynchronously));
        if (!rooms.HasSeatFor(player)) me.Outcome.SetResult("@error|too_many_rooms");
        else if (!searches.Take(player.Key)) me.Outcome.SetResult("@error|too_many_attempts");
        else Find(me);
        using var stop = CancellationTokenSource.CreateLinkedTokenSource(aborted);
        var told = false;
        try
        {
            await socket.Write("@waiting", aborted);
            var left = socket.UntilClosed(stop.Token);
            var bots = Task.Delay(settings.BotsAfter > TimeSpan.Zero ? settings.BotsAfter : Timeout.InfiniteTimeSpan, stop.Token);
            var first = await Task.WhenAny(me.Outcome.Task, left, bots);
            if (first == bots && Forget(me)) me.Outcome.TrySetResult(await Bot(player));
            if (first == left) return;
            await socket.Write(await me.Outcome.Task, aborted);
            told = true;
            await socket.Close(Patience);
            await Task.WhenAny(left, Task.Delay(Patience, stop.Token));
        }
        catch (Exception failure) when (failure is WebSocketException or OperationCanceledException or IOException)
        {
            // Gone.
        }
        finally
        {
            Forget(me);
            // Whoever was to play with this player learns that nobody comes.
            if (!told) me.Room?.GiveUpSeat(player.Key);
            await stop.CancelAsync();
        }
    }

    /// <summary>The service goes down: every search ends.</summary>
    public void Stop()
    {
        lock (waiting)
        {
            foreach (var searcher in waiting) searcher.Outcome.TrySetResult("@error|restart");
            waiting.Clear();
        }
    }

    void Find(Searcher me)
    {
        lock (waiting)
        {
            // The same player on a second search: the first one is over.
            foreach (var older in waiting.FindAll(other => other.Player.Key == me.Player.Key))
            {
                waiting.Remove(older);
                older.Outcome.TrySetResult("@error|replaced");
            }
            if (waiting.Find(other => other.Player.Version == me.Player.Version) is not { } rival)
            {
                waiting.Add(me);
                return;
            }
            waiting.Remove(rival);
            var room = me.Room = rival.Room = rooms.Open(rival.Player, me.Player);
            rival.Outcome.TrySetResult(room is null ? "@error|busy" : $"@matched|{room.Code}|host");
            me.Outcome.TrySetResult(room is null ? "@error|busy" : $"@matched|{room.Code}|guest");
        }
    }

    bool Forget(Searcher searcher)
    {
        lock (waiting) return waiting.Remove(searcher);
    }

    async Task<string> Bot(Visitor player)
    {
        var index = Random.Shared.Next(QueueBots.All.Length);
        var bot = await accounts.BotNamed(QueueBots.All[index].Name);
        return $"@bot|{index}|{bot?.Tag}|{(player.Account is { } account ? rooms.NewTicket(account.Id) : "")}";
    }

    sealed record Searcher(Visitor Player, TaskCompletionSource<string> Outcome)
    {
        /// <summary>Where the opponent waits, once there is one.</summary>
        public Room? Room { get; set; }
    }
}
