using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTCG.Game;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Backend;

/// <summary>One player's game, as far as it has to do with the other one's: its line, and how long it waits.</summary>
sealed class WaitingGame : Component
{
    readonly GameState state = new() { Player1 = new() { Name = "Ann" }, Player2 = new() { Name = "Bob" } };
    BreakableLine? line;
    Moment moment;
    PeerPatience? patience;
    Lockstep? turns;
    bool isReady;
    bool isAsked;

    public RoomClient Link { get; private set; } = null!;
    public bool IsSilent => line is { Silence: not Silence.None };

    /// <summary>Both have said who they are, if they have come that far.</summary>
    public bool IsReady => isReady |= moment < Moment.WhoGoesFirst || Link.TryReceive(out _);

    /// <summary>How it has ended at this device; none while it goes on.</summary>
    public string? Outcome { get; private set; }

    bool IsHers => Link.IsHost;

    /// <param name="line">None for one that never fails.</param>
    /// <param name="deck">Under this name the service keeps the match.</param>
    public static WaitingGame Open(RoomClient link, BreakableLine? line, Moment moment, string deck)
    {
        if (moment >= Moment.WhoGoesFirst) link.Send(PlayerIntent.Of(IntentKind.Hello));
        if (moment >= Moment.OpeningHand) link.SendMeta(deck, "");
        return new Node("Game").Add<WaitingGame>(game => (game.Link, game.line, game.moment) = (link, line, moment));
    }

    /// <summary>From now on it waits as the game does.</summary>
    public void Begin()
    {
        if (moment is Moment.HerTurn or Moment.HisTurn or Moment.Question) Play();
        else if (moment != Moment.Result) patience = new(moment switch { Moment.OpponentFound => double.PositiveInfinity, Moment.WhoGoesFirst => 10, _ => 60 });
    }

    /// <summary>The match is decided, and the game says how.</summary>
    public void Report(string outcome) => Link.SendResult(Outcome = outcome, 1);

    protected override void OnUpdate()
    {
        if (Outcome is not null) return;
        if (patience?.Wait(Link) is { } ending) End(ending.Won);
        turns?.WatchLink(isAsked);
        if (state.IsOver) End(state.Result == GameResult.Draw ? null : IsHers == (state.Result == GameResult.Player1Wins));
    }

    void Play()
    {
        var herTurn = moment != Moment.HisTurn;
        state.TurnPlayerIndex = herTurn ? 0 : 1;
        turns = new(Link, state, IsHers ? state.Player1 : state.Player2, null, new(), static () => null);
        turns.BeginPatience();
        isAsked = herTurn == IsHers && moment != Moment.Question;
        if (isAsked) return;
        StartRoutine(IsHers && moment == Moment.Question ? turns.ReceiveMember([], static _ => { }) : turns.Expect(static _ => { }, IntentKind.EndPhase));
    }

    void End(bool? won)
    {
        var outcome = won switch { true => "win", false => "lose", null => "draw" };
        // Before the opening hand there is no match that could be lost.
        if (moment >= Moment.OpeningHand) Report(outcome);
        else Outcome = outcome;
    }
}
