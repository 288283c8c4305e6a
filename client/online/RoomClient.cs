using System.Collections;
using System.Collections.Concurrent;
using System.Globalization;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTCG.Decks;

namespace VeskaTCG.Online;

/// <summary>The line to the other player through the online service. Short losses of the network don't end it.</summary>
public sealed partial class RoomClient : IRoomLink
{
    /// <summary>Too short to be told why the window doesn't close.</summary>
    static readonly TimeSpan Moment = TimeSpan.FromSeconds(0.5);

    /// <summary>The service's silence, which may cost this player a match that she has won. But nobody waits for a window for ever.</summary>
    static readonly TimeSpan ResultPatience = TimeSpan.FromSeconds(10);

    /// <summary>The program's lines that are still open, also those over which somebody only says good-bye.</summary>
    static readonly List<RoomClient> Lines = [];

    readonly string role;
    readonly string accessCode;
    readonly ConcurrentQueue<PlayerIntent> inbox = [];
    readonly ConcurrentQueue<int> emotes = [];
    readonly CancellationTokenSource stop = new();
    readonly LinePatience patience = LinePatience.Current;

    volatile bool connected;
    volatile bool fatal;

    /// <summary>The player has left; what was said before is still sent.</summary>
    volatile bool leaving;

    /// <summary>Until nothing is sent any more.</summary>
    Task running = Task.CompletedTask;
    volatile string problem = "";
    volatile bool peerHere;
    volatile bool peerAway;
    volatile bool peerLeft;
    volatile bool peerConceded;
    volatile string? peerLobby;
    volatile int peerLobbyVersion;
    volatile int peersGone;

    /// <summary>A moment of a steady clock.</summary>
    long lostSince;

    RoomClient(string room, bool host, string accessCode)
    {
        (Room, role, this.accessCode) = (room, host ? "host" : "guest", accessCode);
        Interlocked.Exchange(ref lostSince, Now);
    }

    /// <summary>The code that leads into the room.</summary>
    public string Room { get; }
    public bool IsHost => role == "host";

    /// <summary>Also while the line is being mended.</summary>
    public bool Connected => !fatal && !leaving && (connected || !IsOver(ref lostSince, patience.ReconnectWindow));
    public string Problem => problem;

    /// <summary>Somebody sits on the other side.</summary>
    public bool PeerHere => peerHere;
    public bool PeerLeft => peerLeft || flooded;
    public bool PeerConceded => peerConceded;
    public bool IsMending => !connected;
    public string? Interruption => IsMending ? "net.mending" : peerAway ? "net.peer_away" : null;

    /// <summary>The other seat as it was last told; <see cref="RoomSeat.Decode"/> reads it.</summary>
    public string? PeerLobby => peerLobby;

    /// <summary>Grows with everything that the other seat tells.</summary>
    public int PeerLobbyVersion => peerLobbyVersion;

    public int PeersGone => peersGone;

    /// <summary>How many decisions have left this device, and how many have come.</summary>
    internal int Said
    {
        get
        {
            lock (gate) return sent.Count;
        }
    }

    internal int Heard => lastReceived;

    /// <summary>Enters a room. It returns at once; the line opens meanwhile.</summary>
    public static RoomClient Join(string? room, bool host, string? accessCode)
    {
        var link = new RoomClient((room ?? "").Trim().ToUpperInvariant(), host, accessCode ?? "");
        var address = link.Address();
        lock (Lines)
        {
            // Whoever comes back to a seat leaves it first: otherwise the late good-bye would end the new line.
            var farewells = Lines.Where(older => older.leaving && older.Room == link.Room).Select(static older => older.running).ToArray();
            Lines.Add(link);
            link.running = Task.Run(() => link.Run(address, farewells));
        }
        App.Quitting -= LeaveAll;
        App.Quitting += LeaveAll;
        return link;
    }

    /// <summary>Asks for a new room: its code, or why there is none.</summary>
    public static IEnumerator Create(string? accessCode, Action<string?, string?> done)
    {
        var asked = new { code = accessCode ?? "", token = AccountStore.Token, machine = MachineId.Current, version = GateConfig.Version };
        return ServiceRequest.Post("/v1/room/create", asked, GateConfig.TimeoutSeconds, answer =>
        {
            var reply = answer.Read<CreateReply>();
            if (reply is { ok: true, room.Length: > 0 }) done(reply.room, null);
            else done(null, reply?.reason is { Length: > 0 } reason ? reason : answer.Error ?? ServiceRequest.Offline);
        });
    }

    public void Send(PlayerIntent? intent)
    {
        if (intent is null) return;
        lock (gate) sent.Add(string.Create(CultureInfo.InvariantCulture, $"{sent.Count + 1}|{intent.Encode()}"));
        news.Release();
    }

    /// <summary>Shows the other player this seat; see <see cref="RoomSeat.Encode"/>.</summary>
    public void SendLobby(string payload) => Tell(Note.Lobby, "@lobby|" + payload);

    public void SendMeta(string deck, string oshi) => Tell(Note.Meta, $"@meta|{Field(deck)}|{Field(oshi)}");

    /// <summary>Whoever has lost her own line can't call that a draw.</summary>
    public void SendResult(string outcome, int turns) => Tell(
        Note.Result, string.Create(CultureInfo.InvariantCulture, $"@result|{Field(outcome == MatchHistory.Draw && !Connected ? MatchHistory.Lose : outcome)}|{Math.Max(0, turns)}"));

    public bool TryReceive(out PlayerIntent intent) => inbox.TryDequeue(out intent!);

    public bool TryReceiveEmote(out int index) => emotes.TryDequeue(out index);

    /// <summary>Returns at once. What was said goes out meanwhile, also when the line has to be mended for that.</summary>
    public void Close()
    {
        lock (gate)
        {
            if (fatal || leaving) return;
            BeginWindow();
            leaving = true;
        }
        Tell(Note.Leave, "@leave");
    }

    /// <summary>The game ends: whoever sits across learns that now, and not after a minute.</summary>
    static void LeaveAll()
    {
        RoomClient[] open;
        lock (Lines) open = [.. Lines];
        foreach (var link in open) link.Close();
        var farewells = Task.WhenAll(open.Select(static link => link.running));
        // Whoever has won must be able to say so, also over a line that has to be mended first. A good-bye alone isn't worth the wait.
        var owesResult = Array.Exists(open, static link => link.notes[(int)Note.Result] is not null);
        if (farewells.Wait(owesResult ? Moment : CloseGrace) || !owesResult) return;
        FarewellView.Show();
        App.LastWords = Task.WhenAny(farewells, Task.Delay(ResultPatience));
    }

    static string Field(string? text) => (text ?? "").Replace('|', '/').Replace('\n', ' ');

    long Now => patience.Time.GetTimestamp();

    bool IsOver(ref long since, TimeSpan window) => Interlocked.Read(ref since) is not 0 and var start && patience.Time.GetElapsedTime(start) > window;

    string Address()
    {
        var line = new (string Name, string Value)[]
        {
            ("room", Room), ("role", role), ("code", accessCode), ("machine", MachineId.Current), ("version", GateConfig.Version), ("token", AccountStore.Token),
        };
        return GateConfig.LineAddress("/v1/room/connect?" + string.Join('&', line.Select(pair => $"{pair.Name}={Uri.EscapeDataString(pair.Value)}")));
    }

    sealed class CreateReply
    {
        public bool ok { get; set; }
        public string? room { get; set; }
        public string? reason { get; set; }
    }
}
