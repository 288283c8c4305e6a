using System.Collections;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Online;

namespace VeskaTCG.Menu;

// Both tell each other what they play, and the match begins.
public sealed partial class OnlineFlow
{
    const double QuickHelloSeconds = 30;
    const float RivalCardSeconds = 4;

    /// <summary>
    /// What is said here holds. A partner who takes "ready" back at this very moment finds it waiting when she is ready again;
    /// until then the player can only wait, or leave.
    /// </summary>
    /// <param name="timeout">How long to wait for the other player, in seconds; none waits as long as somebody sits across.</param>
    IEnumerator Handshake(IRoomLink link, SavedDeck deck, double? timeout)
    {
        var (name, start, partner) = (mine.Name, Clock.UnscaledTime, link.PeersGone);
        link.Send(new() { Kind = IntentKind.Hello, Number = link.IsHost ? seed : 0, Text = RoomHello.Write(name, deck, AccountStore.Current) });
        SetStatus("net.greeting");

        PlayerIntent? answer = null;
        while (answer is null)
        {
            if (link.TryReceive(out var intent))
            {
                if (intent.Kind == IntentKind.Hello) answer = intent;
                continue;
            }
            if (Clock.UnscaledTime - start > timeout) GiveUp("mp.search_lost");
            else if (HasPartner(link, partner))
            {
                yield return null;
                continue;
            }
            yield break;
        }

        var hello = RoomHello.Read(answer.Text);
        if (hello.Deck is not { } theirDeck)
        {
            link.Send(PlayerIntent.Of(IntentKind.Concede));
            GiveUp("net.their_deck_bad", hello.Problem);
            yield break;
        }
        FillSession(link, link.IsHost ? seed : answer.Number, (name, deck), (hello.Name, theirDeck), hello);
        MatchRequest.Set(deck, theirDeck, hello.Name);
        SetStatus("net.starting", hello.Name);
        invitePanel?.Close();
        if (hello.Tag is not null) ProfileCardPanel.OpenMatchFor(hello.Tag, hello.Profile, RivalCardSeconds);
        for (var begins = Clock.RealTime + (hello.Tag is null ? 0 : RivalCardSeconds); HasPartner(link, partner);)
        {
            if (Clock.RealTime >= begins)
            {
                BeginMatch();
                yield break;
            }
            yield return null;
        }
    }

    /// <summary>From now on the line belongs to the match.</summary>
    void BeginMatch()
    {
        ProfileCardPanel.Close();
        (client, running, quickStatus, quickFailed) = (null, null, null, null);
        Loading?.Begin(BoardScene);
    }

    /// <summary>False when the match can't begin any more; then the player is told whose doing that is.</summary>
    /// <param name="partner">How many were gone when this one sat across.</param>
    bool HasPartner(IRoomLink link, int partner)
    {
        WatchPeer(link);
        if (link.PeersGone != partner)
        {
            // The room waits for the next one.
            ForgetMatch();
            (running, committed) = (null, false);
            Paint();
        }
        else if (!link.Connected && OnlineProblem.IsServiceGone(link.Problem)) GiveUp("net.restart");
        else if (link.PeerLeft || link.PeerConceded) GiveUp("net.peer_left");
        else if (!link.Connected) GiveUp("net.connect_failed", OnlineProblem.Text(link.Problem));
        else return true;
        return false;
    }

    /// <summary>Of a match that was about to begin nothing stays for the next one.</summary>
    void ForgetMatch()
    {
        if (client is null || MatchSession.Link != client) return;
        ProfileCardPanel.Close();
        MatchSession.Clear();
        MatchRequest.Clear();
    }

    static void FillSession(IMatchLink link, int seed, (string Name, SavedDeck Deck) me, (string Name, SavedDeck Deck) other, RoomHello hello)
    {
        var (host, guest) = link.IsHost ? (me, other) : (other, me);
        MatchSession.ExplicitDecisions = hello.ExplicitDecisions;
        MatchSession.Link = link;
        MatchSession.Seed = seed;
        (MatchSession.HostDeck, MatchSession.GuestDeck) = (host.Deck, guest.Deck);
        (MatchSession.HostName, MatchSession.GuestName) = (host.Name, guest.Name);
        (MatchSession.RivalProfile, MatchSession.RivalTag) = (hello.Profile, hello.Tag);
    }

    void GiveUp(string key, params object?[] holes)
    {
        SetStatus(key, holes);
        var failed = quickFailed;
        (quickStatus, quickFailed, running) = (null, null, null);
        invitePanel?.Close();
        DropClient();
        failed?.Invoke(Loc.T(key, holes));
    }
}
