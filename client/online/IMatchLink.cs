using VeskaTcg.Engine.Network;

namespace VeskaTCG.Online;

/// <summary>The line to the other player's device.</summary>
public interface IMatchLink
{
    /// <summary>This device opened the room; its player is the first seat.</summary>
    bool IsHost { get; }

    /// <summary>False once the line is lost for good.</summary>
    bool Connected { get; }

    /// <summary>What went wrong last, as the server says it; empty when nothing did.</summary>
    string Problem { get; }

    /// <summary>The other player is gone for good.</summary>
    bool PeerLeft { get; }
    bool PeerConceded { get; }

    /// <summary>This device's own line is broken, so it can't know what the other one does.</summary>
    bool IsMending => false;

    /// <summary>The text that says whose line is being mended; none while both stand.</summary>
    string? Interruption => null;

    /// <summary>What is sent arrives once, and in this order.</summary>
    void Send(PlayerIntent intent);

    bool TryReceive(out PlayerIntent intent);

    bool TryReceiveEmote(out int index);

    /// <summary>Leaves for good.</summary>
    void Close();

    /// <summary>Tells the service which deck is played.</summary>
    void SendMeta(string deck, string oshi);

    /// <summary>Tells the service how the match ended: "win", "lose" or "draw".</summary>
    void SendResult(string outcome, int turns);
}
