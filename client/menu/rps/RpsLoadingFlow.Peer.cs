using System.Collections;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.Online;

namespace VeskaTCG.Menu;

// Both devices show this screen at the same time, and tell each other what their players do.
public sealed partial class RpsLoadingFlow
{
    void Send(IntentKind kind, int number) => link!.Send(new() { Kind = kind, Number = number });

    /// <summary>Nobody goes on choosing once the other player is gone.</summary>
    bool IsAlone()
    {
        if (link is null || (link.PeerConceded ? LinkEnding.PeerLeft : LinkEnding.Of(link)) is not { } ending) return false;
        View?.SetStatus(ending.Why);
        return abandoned = true;
    }

    /// <summary>Waits for one message of this kind; gives none when the other player is gone.</summary>
    IEnumerator Receive(IntentKind kind, Action<PlayerIntent?> got)
    {
        var patience = new PeerPatience(DecideSeconds);
        while (true)
        {
            var gone = false;
            while (!gone && link!.TryReceive(out var intent))
            {
                if (intent.Kind == kind && (kind != IntentKind.Rps || Enum.IsDefined((HandSign)intent.Number)))
                {
                    View?.SetStatus(null);
                    got(intent);
                    yield break;
                }
                // Nothing sensible can follow a sign that doesn't exist.
                gone = intent.Kind is IntentKind.Concede || intent.Kind == kind;
            }
            if ((gone ? LinkEnding.PeerLeft : patience.Wait(link!)) is { } ending)
            {
                View?.SetStatus(ending.Why);
                got(null);
                yield break;
            }
            View?.SetStatus(Loc.T(link!.IsMending ? "net.mending" : "net.waiting_rival"));
            yield return null;
        }
    }

    IEnumerator BackToLobby()
    {
        yield return Wait.Seconds(PeerLeftSeconds);
        link?.Close();
        MatchSession.Clear();
        MatchRequest.Clear();
        link = null;
        if (Stack?.ScreenRect(MenuScreenId.Home) is not null) Stack.Root(MenuScreenId.Home);
        else Scenes.Load(MenuSceneNames.Main);
    }
}
