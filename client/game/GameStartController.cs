using VeskaTCG.Board;
using VeskaTCG.Decks;
using VeskaTCG.Online;
using VeskaTCG.Qa;
using VeskaTCG.View;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.Game;

/// <summary>Opens a match: builds it, lets both seats choose their hand and first members, and hands it over to the turns.</summary>
public sealed partial class GameStartController : Component
{
    const double SetupSeconds = 60;

    // What the scene gives.
    internal BoardPresenter? presenter;
    internal MulliganView? mulliganView;
    internal SetupPromptView? promptView;
    internal SetupAnimator? setupAnimator;
    internal TurnController? turnController;

    /// <summary>The set from which a seat without a deck gets one.</summary>
    internal string setPrefix = "qSD01";

    /// <summary>0: every match is different.</summary>
    internal int seed;

    /// <summary>The opening hand holds no Debut member, so that redrawing can be tried.</summary>
    internal bool forceNoDebutStart;

    GameState state = null!;
    Player local = null!;
    MulliganFlow flow = null!;
    PlacementFlow placement = null!;

    /// <summary>The decks of this match, as they were handed over.</summary>
    public static SavedDeck? LocalDeck { get; private set; }
    public static SavedDeck? RivalDeck { get; private set; }

    public GameState State => state;
    public Player LocalPlayer => local;
    public MulliganFlow Flow => flow;
    public PlacementFlow Placement => placement;

    static IMatchLink? Link => MatchSession.Link;
    static bool Online => MatchSession.Active;

    internal static void ShuffleInPlace<T>(List<T> cards, SubtractiveRandom rng)
    {
        for (var left = cards.Count; left > 1; left--)
        {
            var chosen = rng.Next(left);
            (cards[left - 1], cards[chosen]) = (cards[chosen], cards[left - 1]);
        }
    }
}
