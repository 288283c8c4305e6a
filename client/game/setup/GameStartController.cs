using System.Collections;
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.Qa;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTCG.Game;

/// <summary>Opens a match: builds it, lets both seats choose their hand and first members, and hands it over to the turns.</summary>
public sealed partial class GameStartController : Component
{
    const double SetupSeconds = 60;

    // What the scene gives.
    internal BoardPresenter presenter = null!;
    internal MulliganView mulliganView = null!;
    internal SetupPromptView promptView = null!;
    internal SetupAnimator setupAnimator = null!;
    internal TurnController turnController = null!;

    /// <summary>Hides the table until the cards lie there.</summary>
    internal Node curtain = null!;

    /// <summary>The set from which a seat without a deck gets one.</summary>
    internal string setPrefix = "qSD01";

    /// <summary>0: every match is different.</summary>
    internal int seed;

    /// <summary>The opening hand holds no Debut member, so that redrawing can be tried.</summary>
    internal bool forceNoDebutStart;

    GameState state = null!;

    /// <summary>The seat that is being set up: the player's own, or for a tester for a while the other one.</summary>
    Player local = null!;
    MulliganFlow flow = null!;
    PlacementFlow placement = null!;

    /// <summary>The computer's finished mulligan; the player may see the hands it has redrawn.</summary>
    MulliganFlow? aiMulligan;
    bool keepPressed;
    bool redrawPressed;
    bool continuePressed;
    bool handedOver;

    /// <summary>The decks of this match, as they were handed over.</summary>
    public static SavedDeck? LocalDeck { get; private set; }
    public static SavedDeck? RivalDeck { get; private set; }

    public GameState State => state;
    public Player LocalPlayer => local;
    public MulliganFlow Flow => flow;
    public PlacementFlow Placement => placement;
    public IReadOnlyList<CardInstance> Hand => local.Hand.Cards;

    static IMatchLink? Link => MatchSession.Link;
    static bool Online => MatchSession.Active;

    /// <summary>While the computer sleeps the player can't choose, but another one still waits.</summary>
    static double Now => Online ? Clock.RealTime : Clock.UnscaledTime;

    bool UnlimitedSetupTime => TestingRules.ClockStopped || manualPreparation;

    protected override void OnEnabled()
    {
        mulliganView.KeepClicked += OnKeep;
        mulliganView.RedrawClicked += OnRedraw;
        promptView.ContinueClicked += OnContinue;
    }

    protected override void OnDisabled()
    {
        MatchSleeves.Clear();
        EndPlacementAura();
        promptView.ClearPending();
        mulliganView.KeepClicked -= OnKeep;
        mulliganView.RedrawClicked -= OnRedraw;
        promptView.ContinueClicked -= OnContinue;
    }

    protected override void OnStarted()
    {
        setupAnimator.Presenter = presenter;
        if (!TryBuild())
        {
            GiveUp("flow.deck_failed");
            return;
        }
        PrepareArt(local);
        PrepareArt(state.Opponent(local));
        StartRoutine(OpenCurtain());
        StartRoutine(SetUp());
    }

    IEnumerator OpenCurtain()
    {
        // The cards have their sizes from the second frame on.
        for (var frame = 0; frame < 2; frame++) yield return null;
        curtain.Destroy();
    }

    /// <summary>The next cards of each pile have their pictures ready when they are turned over.</summary>
    static void PrepareArt(Player player) =>
        ArtCache.Prefetch(player.CheerDeck.Cards.Concat(player.Deck.Cards.AsEnumerable().Reverse()).Select(card => card.Definition).Distinct(), small: false);

    bool TryBuild()
    {
        try
        {
            return BuildInitialState();
        }
        catch (Exception failure)
        {
            Log.Error("[GameStartController] The match could not be built", failure);
            return false;
        }
    }

    /// <summary>There is no match to play: back to where the player came from, and why.</summary>
    void GiveUp(string why)
    {
        Log.Error("[GameStartController] No match begins");
        // Nobody has fled, so nobody has lost.
        Send(new() { Kind = IntentKind.Hash });
        MatchHistory.Finish(MatchHistory.Draw);
        Link?.SendResult(MatchHistory.Draw, 0);
        turnController.pauseMenu?.ReturnToMenu(Loc.T(why));
    }

    void OnKeep() => keepPressed |= TutorialRun.Allows(TutorialActKind.Keep, null, null, null);

    void OnRedraw() => redrawPressed |= TutorialRun.Allows(TutorialActKind.Redraw, null, null, null);

    void OnContinue() => continuePressed = true;

    /// <summary>If a step fails, nobody is left at a table where nothing happens any more.</summary>
    IEnumerator SetUp()
    {
        yield return StartRoutine(RunSetup());
        if (!handedOver) GiveUp("board.action_failed");
    }

    IEnumerator RunSetup()
    {
        var remote = Online ? StartRoutine(RunRemoteMulligan()) : null;
        // The guide doesn't speak in the dark.
        if (TutorialRun.Active) yield return Wait.While(() => curtain.IsAlive());
        yield return Tutorial("setup.intro");
        yield return RunMulligan();
        if (flow.State != MulliganState.Kept)
        {
            HandOver();
            yield break;
        }
        if (remote is { IsRunning: true }) promptView.Show(Loc.T("net.waiting_mulligan"), withContinue: false);
        while (remote is { IsRunning: true } && !state.IsOver) yield return null;
        // Their hand could not be followed to its end.
        if (!state.IsOver && remoteFlow is { State: MulliganState.AwaitingChoice }) yield break;
        if (manualPreparation && !state.IsOver) yield return RunManualRivalPreparation(chooseHand: true);
        if (!state.IsOver) yield return RunPlacement();
        if (manualPreparation && !state.IsOver) yield return RunManualRivalPreparation(chooseHand: false);
        if (Online && !state.IsOver) yield return RunRemotePlacement();
        if (!state.IsOver) yield return RunLifeAndFlip();
        HandOver();
    }

    /// <summary>The turns take over. When the match is decided already they only show the result.</summary>
    void HandOver()
    {
        turnController.BeginGame(state, local);
        handedOver = true;
    }

    void RemoteGone() => Stop(LinkEnding.PeerLeft);

    void Abort(string why)
    {
        EndPlacementAura();
        Log.Error("[Net] " + why);
        // As in the middle of a match: the other device finds out as well, and doesn't take this for a flight.
        Send(new() { Kind = IntentKind.Hash });
        Stop(new(why, Won: null));
    }

    void Stop(LinkEnding ending)
    {
        if (state.IsOver) return;
        state.Result = ending.ResultOf(state, local);
        turnController.End.Reason = ending.Why;
        promptView.Show(ending.Why, withContinue: false);
    }

    void WinFor(Player winner) => state.Result = winner == state.Player1 ? GameResult.Player1Wins : GameResult.Player2Wins;

    void ShowPlaymats() => PlaymatView.Show(presenter.BoardView?.Node, Playmats.For(LocalDeck), Playmats.For(RivalDeck));

    Vector2 SlotCenter(ZoneId zone, PlayerSide side = PlayerSide.Player) => presenter.BoardView?.CenterOf(side, zone, 0) ?? new(960, 540);

    static IEnumerator Tutorial(string checkpoint)
    {
        if (TutorialRun.At(checkpoint) is { } steps) yield return steps;
    }
}
