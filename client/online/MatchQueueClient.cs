using System.Globalization;
using System.Net.WebSockets;
using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>Looks for an opponent. Ask its properties in every frame.</summary>
public sealed class MatchQueueClient
{
    const string Malformed = "bad_reply";

    /// <summary>Counts the service's silence, when the search is over already.</summary>
    static readonly TimeSpan CloseGrace = TimeSpan.FromSeconds(2);

    readonly string url;
    readonly CancellationTokenSource stop = new();
    readonly LinePatience patience = LinePatience.Current;

    // What is asked first is written last, so that everything that belongs to it is there.
    volatile string? room;
    volatile bool isHost;
    volatile string? problem;
    volatile bool done;
    volatile bool waiting;
    volatile int botIndex = -1;
    volatile string? botTag;
    volatile string? botTicket;

    internal MatchQueueClient(string url) => this.url = url;

    /// <summary>An opponent waits in this room.</summary>
    public string? Room => room;
    public bool IsHost => isHost;

    /// <summary>Why nobody was found; none after a search that was given up.</summary>
    public string? Problem => problem;
    public bool Done => done;

    /// <summary>The player stands in the queue.</summary>
    public bool Waiting => waiting;

    /// <summary>Which bot plays, see <see cref="QueueBots.At"/>; -1 for none.</summary>
    public int BotIndex => botIndex;
    public string? BotTag => botTag;
    public string? BotTicket => botTicket;

    public static MatchQueueClient Start()
    {
        var line = new (string Name, string Value)[]
        {
            ("version", GateConfig.Version), ("machine", MachineId.Current), ("code", GateConfig.TesterCode), ("token", AccountStore.Token),
        };
        var client = new MatchQueueClient(GateConfig.LineAddress(
            "/v1/match/queue?" + string.Join('&', line.Select(pair => $"{pair.Name}={Uri.EscapeDataString(pair.Value)}"))));
        _ = Task.Run(client.Search);
        return client;
    }

    public void Cancel()
    {
        if (done) return;
        done = true;
        stop.Cancel();
    }

    async Task Search()
    {
        using var client = new ClientWebSocket();
        using var socket = new LineSocket(client);
        try
        {
            await patience.Connect(client, url, stop.Token).ConfigureAwait(false);
            using var pings = CancellationTokenSource.CreateLinkedTokenSource(stop.Token);
            var pinging = Ping(socket, pings.Token);
            try
            {
                while (await socket.Read(stop.Token).ConfigureAwait(false) is { } line && !Handle(line)) { }
            }
            finally
            {
                await pings.CancelAsync().ConfigureAwait(false);
                await pinging.ConfigureAwait(false);
            }
        }
        catch (Exception failure)
        {
            // No result is all that the player has to know.
            if (!stop.IsCancellationRequested) Log.Info($"[Queue] {failure.Message}");
        }
        if (room is null && botIndex < 0 && problem is null && !stop.IsCancellationRequested) problem = "closed";
        done = true;
        await socket.Close(CloseGrace).ConfigureAwait(false);
    }

    async Task Ping(LineSocket socket, CancellationToken ended)
    {
        try
        {
            while (true)
            {
                await Task.Delay(patience.PingPeriod, ended).ConfigureAwait(false);
                await socket.Write("@ping", ended).ConfigureAwait(false);
            }
        }
        catch (Exception failure) when (failure is OperationCanceledException or WebSocketException or IOException or ObjectDisposedException)
        {
            // The reading side finds out by itself.
        }
    }

    /// <summary>True when the search is over.</summary>
    internal bool Handle(string line)
    {
        var fields = line.Split('|');
        switch (fields[0])
        {
            case "@waiting" when fields.Length == 1:
                waiting = true;
                return false;
            case "@matched" when fields.Length >= 3 && fields[1].Length > 0:
                isHost = fields[2] == "host";
                room = fields[1];
                return true;
            case "@bot" when fields.Length >= 2 && int.TryParse(fields[1], NumberStyles.Integer, CultureInfo.InvariantCulture, out var index)
                && QueueBots.At(index) is not null:
                botTag = fields.ElementAtOrDefault(2);
                botTicket = fields.ElementAtOrDefault(3);
                botIndex = index;
                return true;
            case "@matched" or "@bot" when fields.Length > 1:
                problem = Malformed;
                return true;
            case "@error" when fields.Length > 1:
                problem = line["@error|".Length..];
                return true;
            default:
                return false;
        }
    }
}
