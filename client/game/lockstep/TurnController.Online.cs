using System.Collections;
using VeskaTcg.Engine.Network;
using VeskaTCG.Online;

namespace VeskaTCG.Game;

// Where the match meets the other device.
public sealed partial class TurnController
{
    bool Online => link is not null;

    /// <summary>Gives the match up at once.</summary>
    public void Concede()
    {
        if (state is null || state.IsOver) return;
        lockstep.SendIntent(IntentKind.Concede);
        end.Abort();
        state.Result = WinOf(state.Opponent(local));
    }

    void SetupOnline()
    {
        link = MatchSession.Link;
        lockstep = new(link, state, local, playerHud, end, DescribeMatch);
        lockstep.Stopped += why =>
        {
            promptView.Echo(why);
            EndNow();
        };
        if (link is null) return;
        // The other player may take the whole turn's time for an answer.
        effects.Choices.TimeoutMs = effects.Veskamems.TimeoutMs = -1;
    }

    /// <summary>The match has come to rest: the recording gets it, and both devices must agree on it.</summary>
    IEnumerator SyncHash(string label)
    {
        RecordReplay();
        yield return lockstep.SyncHash(label);
    }
}
