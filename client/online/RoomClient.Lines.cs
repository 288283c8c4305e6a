using System.Globalization;
using VeskaTcg.Engine.Network;

namespace VeskaTCG.Online;

// What comes in. All of it is outside input: what makes no sense is dropped.
public sealed partial class RoomClient
{
    // No player answers that fast: it is a device gone wild.
    const int MostWaiting = 10_000;
    const int MostEmotes = 16;

    volatile int lastReceived;

    /// <summary>Whoever has flooded the line has left, and nothing of it counts.</summary>
    volatile bool flooded;

    internal void Handle(string line)
    {
        if (!line.StartsWith('@'))
        {
            HandleIntent(line);
            return;
        }
        var (word, text) = line.IndexOf('|') is > 0 and var end ? (line[..end], line[(end + 1)..]) : (line, null);
        switch (word, text)
        {
            case ("@peer_here", null):
                WelcomePeer();
                break;
            case ("@peer_away", null):
                peerAway = true;
                break;
            case ("@peer_left", null):
                peerLeft = true;
                break;
            case ("@lobby", not null):
                peerLobby = text;
                peerLobbyVersion++;
                break;
            case ("@peer_out", null):
                ForgetPeer();
                break;
            case ("@error", not null):
                GiveUp(text);
                break;
        }
    }

    void HandleIntent(string line)
    {
        var end = line.IndexOf('|');
        if (flooded || end <= 0 || !int.TryParse(line.AsSpan(0, end), NumberStyles.Integer, CultureInfo.InvariantCulture, out var number)
            || number != lastReceived + 1 || PlayerIntent.Decode(line[(end + 1)..]) is not { } intent) return;
        lastReceived = number;
        WelcomePeer();
        if (intent.Kind == IntentKind.Emote)
        {
            if (emotes.Count < MostEmotes) emotes.Enqueue(intent.Number);
            return;
        }
        if (inbox.Count >= MostWaiting)
        {
            flooded = true;
            inbox.Clear();
            return;
        }
        inbox.Enqueue(intent);
        if (intent.Kind == IntentKind.Concede) peerConceded = true;
    }

    void GiveUp(string why)
    {
        problem = why;
        fatal = true;
        stop.CancelAfter(CloseGrace);
    }

    void WelcomePeer()
    {
        peerHere = true;
        peerAway = false;
    }

    /// <summary>The seat is free again. Whoever takes it next counts from one.</summary>
    void ForgetPeer()
    {
        peerHere = peerAway = flooded = peerConceded = false;
        peerLobby = null;
        peerLobbyVersion++;
        lastReceived = 0;
        inbox.Clear();
        peersGone++;
    }
}
