namespace VeskaTCG.Online;

/// <summary>The line to the other player of a room, on which both also show their seats before the match.</summary>
public interface IRoomLink : IMatchLink
{
    /// <summary>The code that leads into the room.</summary>
    string Room { get; }

    /// <summary>The other seat as it was last told; <see cref="RoomSeat.Decode"/> reads it.</summary>
    string? PeerLobby { get; }

    /// <summary>Grows with everything that the other seat tells.</summary>
    int PeerLobbyVersion { get; }

    /// <summary>How many have sat on the other side and gone, while their seat is free for somebody else.</summary>
    int PeersGone { get; }

    void SendLobby(string payload);
}
