using VeskaTcg.Engine.Network;

namespace VeskaTCG.Online;

/// <summary>A line between two players of one program.</summary>
public sealed class LoopbackLink : IMatchLink
{
    readonly Queue<PlayerIntent> inbox = [];
    readonly Queue<int> emotes = [];
    LoopbackLink other = null!;

    public bool IsHost { get; set; }
    public bool Connected => true;
    public string Problem => "";
    public bool PeerLeft => false;
    public bool PeerConceded { get; set; }

    public static (LoopbackLink Host, LoopbackLink Guest) Pair()
    {
        var (host, guest) = (new LoopbackLink { IsHost = true }, new LoopbackLink());
        (host.other, guest.other) = (guest, host);
        return (host, guest);
    }

    /// <summary>Sends what another device would read, not the very object.</summary>
    public void Send(PlayerIntent intent)
    {
        if (PlayerIntent.Decode(intent.Encode()) is not { } copy) return;
        if (copy.Kind == IntentKind.Concede) other.PeerConceded = true;
        if (copy.Kind == IntentKind.Emote)
            lock (other.emotes) other.emotes.Enqueue(copy.Number);
        else
            lock (other.inbox) other.inbox.Enqueue(copy);
    }

    public bool TryReceive(out PlayerIntent intent)
    {
        lock (inbox) return inbox.TryDequeue(out intent!);
    }

    public bool TryReceiveEmote(out int index)
    {
        lock (emotes) return emotes.TryDequeue(out index);
    }

    public void Close() { }

    public void SendMeta(string deck, string oshi) { }

    public void SendResult(string outcome, int turns) { }
}
