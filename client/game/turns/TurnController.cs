using System.Collections.Concurrent;
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Menu;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTCG.Game;

/// <summary>Runs a match from its first turn to its result.</summary>
public sealed partial class TurnController : Component
{
    const int IdleTurnsToLose = 2;
    const float RivalSupportSeconds = 2;
    const float RevealHoldMine = 3;
    const float RevealHoldRival = 2;
    const float RevealGap = 14;

    static readonly Vector2 RivalSupportCenter = new(960, 540);
    static readonly Vector2 RivalSupportSize = new(200, 280);
    static readonly Vector2 RevealCardSize = new(120, 168);

    // What the scene gives. The match needs the first three; it goes on without any of the others.
    internal BoardPresenter presenter = null!;
    internal SetupPromptView promptView = null!;
    internal SetupAnimator animator = null!;
    internal Func<Node, CardView>? cardPrefab;
    internal Node? floatLayer;
    internal CardMenuView? cardMenu;
    internal PhaseHudView? playerHud;
    internal PhaseBannerView? phaseBanner;
    internal TargetArrowView? targetArrow;
    internal MatchResultView? matchResult;
    internal CardChooserView? cardChooser;
    internal DiceRollView? diceView;
    internal PauseMenuView? pauseMenu;

    // The match.
    GameState state = null!;
    Player local = null!;
    Player originalLocal = null!;
    Player startingPlayer = null!;
    TurnFlow flow = null!;
    EffectRuntime effects = null!;
    IMatchLink? link;
    MatchReplayRecorder? replay;

    // The turn, its clock and the end of the match.
    bool promptPressed;
    bool turnExpired;
    bool actedThisTurn;
    int idleTurns;
    bool mainInputActive;
    bool finishing;
    bool aborted;

    // What runs and what resolves.
    readonly HashSet<ActionRun> actionRuns = [];
    ActionRun? steppingAction;
    int busy;
    bool cancellingActions;
    int synchronousPresentations;
    int tutorialCheckpoints;

    // What the local player is choosing.
    CardView? lastClickView;
    CardSlot? lastClickSlot;
    CardInstance? pendingCheer;
    VeskamemStack? cheerTarget;
    CardInstance? pendingLifeCheer;
    VeskamemStack? lifeChoice;
    internal VeskamemStack? attacker;
    internal ParsedArt? chosenArt;
    internal VeskamemStack? chosenTarget;
    internal bool choosingTarget;
    internal bool targetCancelled;
    internal VeskamemStack? batonTarget;
    internal bool choosingBaton;
    internal bool batonCancelled;
    internal bool aiAttackResolved;

    // What the board has shown already.
    readonly HashSet<int> presentedDamageCards = [];
    readonly HashSet<int> presentedArchiveCards = [];
    readonly HashSet<int> presentedLookCards = [];
    readonly ConcurrentQueue<CardReveal> reveals = [];
    DeclaredArtBonusView? declaredArtBonus;

    /// <summary>The size of a card in the front row.</summary>
    public static Vector2 FrontCardSize { get; } = new(BoardLayout.FrontCardW, BoardLayout.FrontCardH);

    public GameState State => state;
    public TurnFlow Flow => flow;
    internal EffectRuntime Effects => effects;
}
