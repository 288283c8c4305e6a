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

    /// <param name="timeout">How long to wait for the other player, in seconds; none waits as long as the line holds.</param>
    IEnumerator Handshake(IRoomLink link, SavedDeck deck, double? timeout)
    {
        var (name, start) = (mine.Name, Clock.UnscaledTime);
        var seed = NewSeed();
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
            var late = Clock.UnscaledTime - start > timeout;
            if (late || link.PeerLeft || !link.Connected)
            {
                GiveUp(late ? "mp.search_lost" : "net.peer_left");
                yield break;
            }
            yield return null;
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
        (quickStatus, quickFailed, running) = (null, null, null);
        invitePanel?.Close();
        if (hello.Tag is not null)
        {
            ProfileCardPanel.OpenMatchFor(hello.Tag, hello.Profile, RivalCardSeconds);
            yield return Wait.RealSeconds(RivalCardSeconds);
            ProfileCardPanel.Close();
        }
        Loading?.Begin(BoardScene);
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
