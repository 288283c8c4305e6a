using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Online;

namespace VeskaTCG.Menu;

// Watching the other seat until both are ready.
public sealed partial class OnlineFlow
{
    protected override void OnUpdate()
    {
        if (client is not { } link || committed) return;
        WatchPeer(link);
        // Nobody who looks for a deck, or changes one, is taken away from it.
        if (mine.Ready && (Stack.Requested != MenuScreenId.Multiplayer || !Leaving.IsOpen(WayOut.Match))) TakeReadyBack();
        // A host keeps the room open for the next guest.
        if (link.PeerLeft && !hostSeat)
        {
            Announce("room.host_closed");
            DropClient();
        }
        else if (!link.Connected)
        {
            // Whoever has been in the room didn't mistake its code.
            if (link.Problem == "no_room" && (hostSeat || peer is not null)) Announce("room.gone");
            else Announce("net.connect_failed", OnlineProblem.Text(link.Problem));
            DropClient();
        }
        else if (RoomLobby.ShouldStart(mine, peer))
        {
            committed = true;
            Paint();
            running = StartRoutine(Handshake(link, chosen!, timeout: null));
        }
    }

    /// <summary>Whoever sits across waits for this player; nobody else does.</summary>
    public Hold? HoldFor(WayOut way) => client is null || peer is null && !committed ? null : way switch
    {
        WayOut.Update or WayOut.Invitation when committed => Hold.Closed,
        WayOut.Quit or WayOut.Update => new("leave.seat", "leave.seat_go"),
        WayOut.Invitation => new("inbox.seat", "inbox.join"),
        _ => null,
    };

    /// <summary>What happens in the room reaches her also while she looks for a deck, or changes one.</summary>
    void Announce(string key, params object?[] holes)
    {
        SetStatus(key, holes);
        if (Stack.Requested != MenuScreenId.Multiplayer && quickStatus is null) Scenes.Find<MainMenuController>()?.Notice(Loc.T(key, holes));
    }

    void TakeReadyBack()
    {
        mine.Ready = false;
        SetStatus("room.not_ready_hint");
        Publish();
        Paint();
    }

    void WatchPeer(IRoomLink link)
    {
        if (link.PeerLobbyVersion == seenPeer) return;
        TakePeer(link);
        if (committed && !MatchSession.Active && peer is { Ready: false }) SetStatus("room.waiting_ready");
    }

    void TakePeer(IRoomLink link)
    {
        seenPeer = link.PeerLobbyVersion;
        var before = peer;
        peer = RoomSeat.Decode(link.PeerLobby);
        if (peer is null)
        {
            peerDeck = null;
            peerDeckCode = null;
            if (before is not null) Announce("room.rival_out", before.Name);
        }
        else
        {
            if (peer.Deck != peerDeckCode)
            {
                peerDeckCode = peer.Deck;
                peerDeck = DeckCode.Decode(peerDeckCode, out _);
            }
            if (before is null) Announce("room.rival_in", peer.Name);
        }
        Paint();
    }
}
