using System.Collections;
using System.Globalization;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTCG.Game;

/// <summary>
/// Two devices play the same match: each sends what its player decides, and again and again they compare where they stand.
/// Without a link, decisions only go into the recording.
/// </summary>
/// <param name="describe">The board in words, for the log of a mismatch.</param>
sealed partial class Lockstep(IMatchLink? link, GameState state, Player local, PhaseHudView? playerHud, MatchEnd end, Func<string?> describe)
{
    /// <summary>What the other device may need to play back one move of this one's. Until then its silence says nothing.</summary>
    const double PlaybackSeconds = 15;

    /// <summary>An honest device waits for this one's fingerprint after every move, so it is never that many characters ahead.</summary>
    const int FloodCharacters = 16 * 1024;

    /// <summary>Counts the other device's silence after a match without a winner. It changes nothing then; only a flood does.</summary>
    const double QuietSeconds = 1;
    const double LongestListening = 5;

    /// <summary>How often both devices have compared notes.</summary>
    int hashSeq;

    /// <summary>One for the whole turn, so that no trickle of lines holds the match.</summary>
    PeerPatience patience = new(0);
    bool ownTurn;

    /// <summary>By the calendar and in frames, which part while the computer sleeps.</summary>
    (DateTime Date, double Frames) turnBegan = (Clock.UtcNow, Clock.UnscaledTime);
    AnswerClockView? answerClock;
    string? interruption;

    /// <summary>The match can't go on; its result is set, and this says why.</summary>
    public event Action<string>? Stopped;

    public bool Online => link is not null;

    /// <summary>The other player has waited in vain, and won. That this computer has slept, it knows itself; the mere word of another one takes no match from anybody.</summary>
    LinkEnding Missed
    {
        get
        {
            var slept = (Clock.UtcNow - turnBegan.Date).TotalSeconds - (Clock.UnscaledTime - turnBegan.Frames);
            return new(Loc.T("net.seat_lost"), Won: slept > PeerPatience.SlackSeconds / 2 ? false : null);
        }
    }

    /// <summary>The local player has let the time for an answer in the other's turn run out.</summary>
    public bool AnswerTimeIsUp => answerClock is { IsUp: true };

    public void SendIntent(IntentKind kind, params int[] ids) => SendIntent(PlayerIntent.Of(kind, ids));

    public void SendIntent(PlayerIntent? intent)
    {
        if (intent is null) return;
        if (intent.Kind != IntentKind.Hash) MatchReplayRecorder.Action("send:" + intent.Encode());
        link?.Send(intent);
    }

    public void BeginPatience()
    {
        ownTurn = state.TurnPlayer == local;
        patience = new(ownTurn ? 0 : PhaseHudView.TurnSeconds);
        turnBegan = (Clock.UtcNow, Clock.UnscaledTime);
    }

    /// <summary>The turn's clock ends no question in the other player's turn, and gets that time back. Online each has one of its own.</summary>
    public IDisposable? TimeOwnAnswer() =>
        state.TurnPlayer == local ? null : Online ? answerClock = AnswerClockView.Begin(playerHud) : playerHud?.BeginRefundableWait();

    /// <summary>The other player is asked something.</summary>
    void AllowPeerAnswer()
    {
        GameLogView.Prompt(Loc.T("net.waiting_choice"));
        if (ownTurn) patience.Allow(AnswerClockView.Seconds + PlaybackSeconds);
    }

    /// <summary>Waits for the other player's next decision. Whoever isn't told of any knows that the match has ended.</summary>
    public IEnumerator Expect(Action<PlayerIntent> got, params IntentKind[] kinds)
    {
        // Nobody uses up the other's turn by being slow.
        using var refund = ownTurn ? playerHud?.BeginRefundableWait() : null;
        while (!end.Aborted)
        {
            if (link!.TryReceive(out var intent))
            {
                if (intent.Kind == IntentKind.Concede) PeerGone(Loc.T("net.peer_conceded"));
                else if (PeerPatience.IsOver(intent)) StopOnline(Missed);
                else if (kinds.Contains(intent.Kind))
                {
                    MatchReplayRecorder.Action("receive:" + intent.Encode());
                    got(intent);
                }
                else Desync(Loc.T("net.desync_kind", intent.Kind, string.Join('/', kinds)));
                yield break;
            }
            if (patience.Wait(link) is { } ending) StopOnline(ending);
            else yield return null;
        }
    }

    /// <summary>A point where both devices must agree.</summary>
    public IEnumerator SyncHash(string label)
    {
        if (!Online || end.Aborted || state.IsOver) yield break;
        var (number, hash) = (++hashSeq, StateHash.Compute(state));
        SendIntent(new PlayerIntent { Kind = IntentKind.Hash, Number = number, Text = hash });
        if (ownTurn) patience.Allow(PlaybackSeconds);
        PlayerIntent? theirs = null;
        yield return Expect(intent => theirs = intent, IntentKind.Hash);
        if (theirs is null || theirs.Number == number && theirs.Text == hash) yield break;
        Log.Error(string.Create(CultureInfo.InvariantCulture,
            $"[Net] Desincronizado en {label} (#{number}, el otro #{theirs.Number}, {(theirs.Text == hash ? "misma huella" : "huella distinta")})\n{describe()}"));
        Desync(Loc.T("net.desync_at", label));
    }

    /// <summary>The two devices no longer play the same match; nobody has won it.</summary>
    public void Desync(string why)
    {
        if (end.Aborted) return;
        Log.Error("[Net] " + why);
        // No state has this fingerprint: the other device finds out as well, whatever it waits for.
        link?.Send(new() { Kind = IntentKind.Hash });
        StopOnline(new(why, Won: null));
    }

    /// <summary>Before a match that was broken off counts as a draw: the line that made no sense may be the first of a flood, which loses.</summary>
    public IEnumerator ListenForFlood()
    {
        if (link is not { Connected: true } || state.Result != GameResult.Draw || end.Reason is null) yield break;
        var (characters, limit) = (0, Clock.UnscaledTime + LongestListening);
        for (var quiet = Clock.UnscaledTime + QuietSeconds; ;)
        {
            while (characters <= FloodCharacters && link.TryReceive(out var intent))
                (characters, quiet) = (characters + intent.Encode().Length, Clock.UnscaledTime + QuietSeconds);
            if (characters > FloodCharacters) break;
            if (Clock.UnscaledTime >= Math.Min(quiet, limit)) yield break;
            yield return null;
        }
        Decide(LinkEnding.PeerLeft);
    }

    void PeerGone(string why) => StopOnline(new(why, Won: true));

    void StopOnline(LinkEnding ending)
    {
        if (end.Aborted) return;
        end.Abort();
        Decide(ending);
    }

    void Decide(LinkEnding ending)
    {
        end.Reason = ending.Why;
        GameLogView.Log(ending.Why);
        state.Result = ending.ResultOf(state, local);
        Stopped?.Invoke(ending.Why);
    }

    /// <summary>Nobody has asked the other player, who is gone. An empty fingerprint says that the match was over for him before.</summary>
    LinkEnding EndingAfter(PlayerIntent lastWord) =>
        PeerPatience.IsOver(lastWord) ? Missed
        : lastWord is { Kind: IntentKind.Hash, Text: "" } ? new(Loc.T("net.desync_at", state.CurrentPhase), Won: null)
        : LinkEnding.PeerLeft;

    /// <param name="asked">The match stands still until the local player moves.</param>
    public void WatchLink(bool asked)
    {
        if (link is null || end.Begun || state.IsOver) return;
        if (link.PeerConceded) PeerGone(Loc.T("net.peer_conceded"));
        else if (!link.Connected) StopOnline(LinkEnding.Of(link)!);
        // The other device shows nothing of this turn, so its player may have read the result, and be gone, before it is seen here.
        // Only where the next move is this player's has the other left an open match.
        else if (link.PeerLeft && asked) StopOnline(link.TryReceive(out var lastWord) ? EndingAfter(lastWord) : LinkEnding.PeerLeft);
        else if (link.Interruption != interruption) GameLogView.Prompt(Loc.T((interruption = link.Interruption) ?? "net.mended"));
    }
}
