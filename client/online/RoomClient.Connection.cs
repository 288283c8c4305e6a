using System.Globalization;
using System.Net;
using System.Net.Sockets;
using System.Net.WebSockets;
using VeskaTcg.Platform;

namespace VeskaTCG.Online;

// Keeps the line open, and sends all that was ever said again when it was broken: the other device takes only what it lacks.
public sealed partial class RoomClient
{
    /// <summary>Counts the service's silence when a line is closed, which costs nobody anything: what it hasn't heard is said again.</summary>
    static readonly TimeSpan CloseGrace = TimeSpan.FromSeconds(2);

    readonly Lock gate = new();
    readonly List<string> sent = [];

    /// <summary>How many of them the present connection has carried.</summary>
    int repeated;

    /// <summary>Of each of these only the last one counts.</summary>
    readonly string?[] notes = new string?[Enum.GetValues<Note>().Length];
    readonly bool[] untold = new bool[Enum.GetValues<Note>().Length];

    /// <summary>One permit for everything new to send.</summary>
    readonly SemaphoreSlim news = new(0);

    /// <summary>In the order in which they follow the intents.</summary>
    enum Note
    {
        Lobby,
        Meta,
        Result,
        Leave,
    }

    void Tell(Note kind, string line)
    {
        lock (gate) (notes[(int)kind], untold[(int)kind]) = (line, true);
        news.Release();
    }

    async Task Run(string address, Task[] farewells)
    {
        await Task.WhenAll(farewells).ConfigureAwait(false);
        await StayConnected(address).ConfigureAwait(false);
        lock (Lines) Lines.Remove(this);
    }

    async Task StayConnected(string address)
    {
        string? logged = null;
        while (!fatal)
        {
            using var client = new ClientWebSocket { Options = { CollectHttpResponseDetails = true } };
            try
            {
                await ConnectOnce(client, address).ConfigureAwait(false);
            }
            catch (Exception failure)
            {
                if (!fatal) problem = IsServiceDown(client, failure) ? OnlineProblem.ServiceDown : ServiceRequest.Offline;
                if (!fatal && failure.Message != logged) Log.Info("[Room] " + failure.Message);
                logged = failure.Message;
            }
            connected = false;
            if (fatal) break;
            if (IsOver(ref lostSince, patience.ReconnectWindow))
            {
                fatal = true;
                break;
            }
            try
            {
                await Task.Delay(patience.RetryPause, stop.Token).ConfigureAwait(false);
            }
            catch (OperationCanceledException)
            {
                break;
            }
        }
    }

    /// <summary>Its machine, or the server in front of it, has said so; then this device's own line works. Silence proves nothing.</summary>
    static bool IsServiceDown(ClientWebSocket client, Exception failure) =>
        failure.GetBaseException() is SocketException { SocketErrorCode: SocketError.ConnectionRefused }
        || client.HttpStatusCode is HttpStatusCode.BadGateway or HttpStatusCode.ServiceUnavailable or HttpStatusCode.GatewayTimeout;

    async Task ConnectOnce(ClientWebSocket client, string address)
    {
        await patience.Connect(client, string.Create(CultureInfo.InvariantCulture, $"{address}&resume={lastReceived}"), stop.Token).ConfigureAwait(false);
        using var socket = new LineSocket(client);
        using var ended = CancellationTokenSource.CreateLinkedTokenSource(stop.Token);
        connected = true;
        BeginWindow();
        var writing = Task.Run(() => WriteAll(socket, ended));
        try
        {
            while (await socket.Read(ended.Token).ConfigureAwait(false) is { } line) Handle(line);
        }
        finally
        {
            BeginWindow();
            // Whoever can't hear anybody doesn't know who is away. The service tells it anew.
            peerAway = false;
            await ended.CancelAsync().ConfigureAwait(false);
            // The service hangs up when it has heard the last word, and with it all that came before.
            if (await writing.ConfigureAwait(false) && client.State == WebSocketState.Closed) fatal = true;
        }
    }

    /// <summary>Every connection earns another minute to mend the line. A good-bye has only one, however often the line breaks under it.</summary>
    void BeginWindow()
    {
        if (!leaving) Interlocked.Exchange(ref lostSince, Now);
    }

    /// <summary>The only one who writes: so lines keep their order, also those that are said while older ones are repeated.</summary>
    /// <returns>Whether the last word was said.</returns>
    async Task<bool> WriteAll(LineSocket socket, CancellationTokenSource ended)
    {
        try
        {
            lock (gate)
            {
                repeated = 0;
                for (var kind = 0; kind < notes.Length; kind++) untold[kind] = notes[kind] is not null;
            }
            while (true)
            {
                while (NextLine() is { } line)
                {
                    await socket.Write(line, ended.Token).ConfigureAwait(false);
                    if (line != notes[(int)Note.Leave]) continue;
                    await socket.Close(CloseGrace).ConfigureAwait(false);
                    ended.CancelAfter(App.ExitCode is null ? patience.LastAnswer : patience.LastAnswerAtTheEnd);
                    return true;
                }
                if (!await news.WaitAsync(patience.PingPeriod, ended.Token).ConfigureAwait(false)) await socket.Write("@ping", ended.Token).ConfigureAwait(false);
            }
        }
        catch (Exception failure) when (failure is OperationCanceledException or WebSocketException or IOException or ObjectDisposedException)
        {
            // The reading side finds out by itself, and the next connection repeats everything.
            return false;
        }
    }

    string? NextLine()
    {
        lock (gate)
        {
            if (repeated < sent.Count) return sent[repeated++];
            var next = Array.IndexOf(untold, true);
            if (next < 0) return null;
            untold[next] = false;
            return notes[next];
        }
    }
}
