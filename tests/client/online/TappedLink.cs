using VeskaTcg.Engine.Network;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Client.Online;

/// <summary>A link that remembers what its device has claimed about the state of the match.</summary>
sealed class TappedLink(IMatchLink link) : IRoomLink
{
    public List<string> Hashes { get; } = [];
    public RoomClient? Line => link as RoomClient;
    public string Room => Line!.Room;
    public string? PeerLobby => Line!.PeerLobby;
    public int PeersGone => Line!.PeersGone;
    public int PeerLobbyVersion => Line!.PeerLobbyVersion;
    public bool IsHost => link.IsHost;
    public bool Connected => link.Connected;
    public string Problem => link.Problem;
    public bool PeerLeft => link.PeerLeft;
    public bool PeerConceded => link.PeerConceded;

    public void Send(PlayerIntent intent)
    {
        if (intent.Kind == IntentKind.Hash) Hashes.Add($"{intent.Number} {intent.Text}");
        link.Send(intent);
    }

    public bool TryReceive(out PlayerIntent intent) => link.TryReceive(out intent);

    public bool TryReceiveEmote(out int index) => link.TryReceiveEmote(out index);

    public void Close() => link.Close();

    public void SendLobby(string payload) => Line!.SendLobby(payload);

    public void SendMeta(string deck, string oshi) => link.SendMeta(deck, oshi);

    public void SendResult(string outcome, int turns) => link.SendResult(outcome, turns);
}
