/*
 * Ties the turn controller to the link of a match between two devices. SetupOnline must run first,
 * because a link is what makes the match count as online. Decisions leave through SendIntent,
 * which records them before sending, and the receiving routines hand control back until their stop
 * conditions hold.
 */
using System.Collections;
using VeskaTCG.Online;
using VeskaTCG.View;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;

namespace VeskaTCG.Game;

// Two devices play the same match: each sends what its player decides.
public sealed partial class TurnController
{
    bool Online => link is not null;

    void SetupOnline()
    {
        link = MatchSession.Link;
        // Without a link the time limits stay as they were.
        if (link is null) return;
        // Below zero an effect waits for ever, because the answer may have to come from the other
        // device.
        effects.Choices.TimeoutMs = -1;
        effects.Veskamems.TimeoutMs = -1;
    }

    void SendIntent(IntentKind kind, params int[] ids) => SendIntent(PlayerIntent.Of(kind, ids));

    void SendIntent(PlayerIntent? intent)
    {
        if (intent is null) return;
        // Hash intents are sent but stay out of the recording. Without a link, other intents are
        // still recorded.
        if (intent.Kind != IntentKind.Hash) MatchReplayRecorder.Action("send:" + intent.Encode());
        link?.Send(intent);
    }

    /// <summary>A point where both devices must agree.</summary>
    IEnumerator SyncHash(string label)
    {
        RecordReplay();
        yield break;
    }

    /// <summary>Gives the match up at once.</summary>
    public void Concede()
    {
        // Does nothing before a match exists or after it is over.
        if (state is null || state.IsOver) return;
        SendIntent(IntentKind.Concede);
        aborted = true;
        // The local player loses: if that is Player1, the result is Player2Wins. Setting aborted
        // also ends the waiting routines here.
        state.Result = local == state.Player1 ? GameResult.Player2Wins : GameResult.Player1Wins;
    }

    /// <summary>
    /// A named chooser comes first, then the owner of the asking card, then the turn player.
    /// </summary>
    Player ChooserOf(PlayerChoiceSource.Request request) => request.Chooser ?? request.Source?.Owner ?? state.TurnPlayer;

    void SendAnswer(PlayerChoiceSource.Request request) { }

    IEnumerator ReceiveAnswer(PlayerChoiceSource.Request request)
    {
        while (!request.Expired && !aborted && !finishing) yield return null;
    }

    IEnumerator ReceiveVeskamemAnswer(VeskamemChoiceSource.Request request)
    {
        while (!request.Expired && !aborted && !finishing) yield return null;
    }

    IEnumerator RunRemoteTurn(Player player)
    {
        while (!state.IsOver && !aborted) yield return null;
    }

    IEnumerator RemoteRecenter(Player player, IReadOnlyList<VeskamemStack> candidates)
    {
        // Takes the first candidate, so the list must not be empty.
        TurnFlow.Recenter(player, candidates[0]);
        yield break;
    }

    IEnumerator ReceiveLifeTarget(Player owner, Action<VeskamemStack> chosen)
    {
        while (!aborted && !finishing) yield return null;
    }

    void WatchLink() { }

    void BuildBoardProfiles() { }

    void ReceiveEmotes() { }
}
