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
    const float RivalSupportSeconds = 2;

    static readonly Vector2 RivalSupportCenter = new(960, 540);
    static readonly Vector2 RivalSupportSize = new(200, 280);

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
    internal Node? badgeLayer;

    // The match.
    GameState state = null!;
    Player local = null!;
    Player originalLocal = null!;
    Player startingPlayer = null!;
    TurnFlow flow = null!;
    EffectRuntime effects = null!;
    IMatchLink? link;
    MatchReplayRecorder? replay;

    // Each of these keeps the state of one concern.
    readonly ActionRunner actions;
    readonly MatchEnd end = new();
    readonly TurnTime time = new();
    BoardPlaces places = null!;
    EffectPlayback playback = null!;
    Lockstep lockstep = null!;

    // The turn.
    bool promptPressed;
    bool mainInputActive;
    bool artsInputActive;
    int tutorialCheckpoints;

    // What the local player is choosing.
    CardView? lastClickView;
    CardSlot? lastClickSlot;
    CardInstance? pendingCheer;
    VeskamemStack? cheerTarget;
    VeskamemStack? lifeChoice;
    Vector2 lifeCheerPlace;
    internal VeskamemStack? attacker;
    internal ParsedArt? chosenArt;
    internal VeskamemStack? chosenTarget;
    internal bool choosingTarget;
    internal bool targetCancelled;
    internal VeskamemStack? batonTarget;
    internal bool choosingBaton;
    internal bool batonCancelled;
    internal bool aiAttackResolved;
    DeclaredArtBonusView? declaredArtBonus;

    public TurnController()
    {
        actions = new(this);
        actions.Entered += () => promptView.SetResolving(true);
        actions.Left += OnResolutionLeft;
        actions.Failed += OnActionFailed;
    }

    public GameState State => state;
    public TurnFlow Flow => flow;
    internal EffectRuntime Effects => effects;
    internal ActionRunner Actions => actions;
    internal MatchEnd End => end;
}
