using VeskaTcg.Engine.Network;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Client.Game;

/// <summary>The other player's device, which says what a test lets it say.</summary>
sealed class Peer : IMatchLink
{
    public Queue<PlayerIntent> Sent { get; } = [];
    public List<PlayerIntent> Received { get; } = [];
    public bool IsHost => true;
    public string? Reported { get; private set; }
    public bool Connected => Problem.Length == 0;
    public bool PeerLeft { get; set; }
    public bool PeerConceded => false;
    public string? Interruption { get; set; }

    /// <summary>What has ended this device's own line.</summary>
    public string Problem { get; set; } = "";

    public void Send(PlayerIntent intent) => Received.Add(intent);

    public bool TryReceive(out PlayerIntent intent) => Sent.TryDequeue(out intent!);

    public bool TryReceiveEmote(out int index)
    {
        index = 0;
        return false;
    }

    public void Close() { }

    public void SendMeta(string deck, string oshi) { }

    public void SendResult(string outcome, int turns) => Reported = outcome;
}
