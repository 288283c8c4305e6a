using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Game;
using VeskaTCG.Menu;

namespace VeskaTCG.View;

/// <summary>The match on screen: the table with its places for cards, and over it everything that a match shows and asks.</summary>
/// <remarks>All layers are 1920 by 1080 and start at the board's lower-left corner, so that a slot's centre is the same point in each.</remarks>
public sealed partial class BoardScene : Component
{
    public const string Name = "Board";

    public Node Board { get; private set; } = null!;
    public BoardPresenter Presenter { get; private set; } = null!;
    public SetupAnimator Animator { get; private set; } = null!;
    public SetupPromptView Prompt { get; private set; } = null!;
    public PhaseHudView Hud { get; private set; } = null!;
    public PhaseBannerView PhaseBanner { get; private set; } = null!;
    public GameLogView Log { get; private set; } = null!;
    public CardMenuView Menu { get; private set; } = null!;
    public CardChooserView Chooser { get; private set; } = null!;
    public MulliganView Mulligan { get; private set; } = null!;
    public TargetArrowView Arrow { get; private set; } = null!;
    public DiceRollView Dice { get; private set; } = null!;
    public MatchResultView Result { get; private set; } = null!;
    public PauseMenuView PauseMenu { get; private set; } = null!;
    public Node BadgeLayer { get; private set; } = null!;
    public Node AnimationLayer { get; private set; } = null!;

    /// <summary>Builds the whole scene; the match begins with its first frame.</summary>
    public static BoardScene Build()
    {
        var scene = BuildTable();
        var turns = scene.Node.Add<TurnController>(scene.Connect);
        scene.Node.Add<GameStartController>(start =>
        {
            (start.presenter, start.promptView, start.setupAnimator) = (scene.Presenter, scene.Prompt, scene.Animator);
            (start.mulliganView, start.turnController) = (scene.Mulligan, turns);
            start.curtain = new Node("Curtain", scene.Node).Stretch();
            start.curtain.Add<Picture>(cloth => (cloth.Color, cloth.PointerTarget) = (ScreenWipe.TileColor, false));
        });
        return scene;
    }

    /// <summary>Builds the board without anybody who plays on it.</summary>
    public static BoardScene BuildTable()
    {
        var root = new Node(Name);
        root.Add<Canvas>(canvas => canvas.Fit = CanvasFit.Whole);
        var scene = root.Add<BoardScene>();
        scene.BuildSurface();
        scene.BuildSlots();
        scene.BuildViews();
        return scene;
    }

    internal void Connect(TurnController turns)
    {
        (turns.presenter, turns.promptView, turns.animator) = (Presenter, Prompt, Animator);
        (turns.cardPrefab, turns.floatLayer) = (BoardCard.Create, AnimationLayer);
        (turns.cardMenu, turns.cardChooser, turns.targetArrow) = (Menu, Chooser, Arrow);
        (turns.playerHud, turns.phaseBanner, turns.diceView) = (Hud, PhaseBanner, Dice);
        (turns.matchResult, turns.pauseMenu, turns.badgeLayer) = (Result, PauseMenu, BadgeLayer);
    }

    void BuildSlots()
    {
        var slots = Layer("Slots");
        foreach (var side in new[] { PlayerSide.Player, PlayerSide.Opponent })
        {
            foreach (var place in BoardLayout.PlayerSlots().Append(BoardLayout.SpareBack))
                AddSlot(slots, side, place.Zone, place.Index, BoardLayout.ForSide(place.Rect, side));
            AddSlot(slots, side, ZoneId.Hand, 0, side == PlayerSide.Player ? BoardLayout.HandRect : BoardLayout.OpponentHandRect);
        }
        Board.Add<BoardView>();
    }

    static void AddSlot(Node layer, PlayerSide side, ZoneId zone, int index, Rect rect)
    {
        var node = new Node($"{side}_{zone}{(zone == ZoneId.Back ? index : "")}", layer).Place(Anchor.BottomLeft, rect.Min, rect.Size);
        node.Add<CardSlot>(slot => slot.Configure(side, zone, index));
        // A place without a card must still catch what is dropped on it.
        if (zone != ZoneId.Hand) node.Add<Picture>(surface => surface.Color = Color.Clear);
        switch (zone)
        {
            case ZoneId.Life:
                node.Add<LifeStack>();
                break;
            case ZoneId.Hand when side == PlayerSide.Player:
                node.Add<HandFanLayout>();
                break;
            case ZoneId.Hand:
                node.Add<RowLayout>(row => (row.Spacing, row.Alignment) = (4, Anchor.Center));
                break;
        }
    }

    void BuildViews()
    {
        AddLifeCounters();
        Log = GameLogView.Create(Board);
        Hud = PhaseHudView.Create(Board);
        Prompt = SetupPromptView.Create(Hud);
        CardPreviewView.Create(Board);
        AnimationLayer = Layer("AnimationLayer");
        Arrow = TargetArrowView.Create(Layer("ArrowLayer"));
        var drag = Layer("DragLayer");
        PhaseBanner = PhaseBannerView.Create(Layer("PhaseBanner"));
        // What the match asks comes in front of a pile that the player has left open.
        PileViewerView.Create(Layer("PileLayer"));
        Mulligan = MulliganView.Create(Layer("MulliganLayer"));
        Chooser = CardChooserView.Create(Layer("ChooserLayer"));
        Menu = CardMenuView.Create(Layer("MenuLayer"));
        Dice = Layer("DiceLayer").Add<DiceRollView>();
        // Whatever is asked, there is a way out of the match.
        var corner = Layer("PauseCorner");
        // The players' badges stay within reach while the match asks something, but not behind its result or its pause.
        BadgeLayer = Layer("BadgeLayer");
        Result = MatchResultView.Create(Layer("ResultLayer"));
        PauseMenu = Layer("PauseMenu").Add<PauseMenuView>(menu => menu.Corner = corner);

        Presenter = Node.Add<BoardPresenter>(presenter => (presenter.BoardView, presenter.DragLayer) = (Board.Get<BoardView>(), drag));
        Animator = Node.Add<SetupAnimator>(animator => (animator.Presenter, animator.AnimationLayer) = (Presenter, AnimationLayer));
    }

    Node Layer(string name) => new Node(name, Board).Place(Anchor.BottomLeft, Vector2.Zero, new(BoardLayout.CanvasW, BoardLayout.CanvasH));
}
