using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Game;
using VeskaTCG.View;

namespace VeskaTCG.Qa;

/// <summary>The match on the board, as the testers' panels see it.</summary>
public static class QaMatch
{
    static BoardPresenter? presenter;
    static TurnController? controller;

    public static GameState? State => Presenter?.State;

    /// <summary>The seat at the lower edge. Whoever plays both sides has each in turn.</summary>
    public static Player? Mine => Presenter?.LocalPlayer;
    public static Player? Theirs => State is { } state && Mine is { } mine ? state.Opponent(mine) : null;

    /// <summary>There is a match to change, and the rights to do so. Every editor asks this.</summary>
    public static bool Active => State is not null && Mine is not null && TestingRules.CanChangeMatch;

    internal static TurnController? Controller => controller.IsAlive() ? controller : controller = Scenes.Find<TurnController>();

    internal static BoardPresenter? Presenter => presenter.IsAlive() ? presenter : presenter = Scenes.Find<BoardPresenter>();

    /// <summary>Shows the match as it is now.</summary>
    public static void Refresh()
    {
        if (Controller is { } turns) turns.RefreshBoard();
        else Presenter?.RenderAll();
    }

    internal static bool Has(Player? player) => player is not null && (player == Mine || player == Theirs);
}
