using VeskaTcg.Engine.Network;

namespace VeskaTCG.Online;

/// <summary>The line to the other player's device.</summary>
public interface IMatchLink
{
    /// <summary>This device opened the room; its player is the first seat.</summary>
    bool IsHost { get; }
    bool Connected { get; }
    bool PeerLeft { get; }
    bool PeerConceded { get; }

    /// <summary>What went wrong last, as the server says it.</summary>
    string? Problem { get; }

    void Send(PlayerIntent intent);

    bool TryReceive(out PlayerIntent intent);

    bool TryReceiveEmote(out int index);

    /// <summary>Leaves for good.</summary>
    void Close();

    void SendMeta(string deck, string oshi);

    void SendResult(string outcome, int turns);
}
