using VeskaTcg.Engine.Core;
using VeskaTCG.Localization;
using VeskaTCG.Online;

namespace VeskaTCG.Game;

/// <summary>Why an online match can't go on, and what that means for the player at this device.</summary>
/// <param name="Won">None when nobody has.</param>
public sealed record LinkEnding(string Why, bool? Won)
{
    public static LinkEnding PeerLeft => new(Loc.T("net.peer_left"), Won: true);

    public static LinkEnding PeerSilent => new(Loc.T("net.peer_silent"), Won: true);

    /// <summary>None while both players are still there.</summary>
    public static LinkEnding? Of(IMatchLink link) =>
        !link.Connected && OnlineProblem.IsServiceGone(link.Problem) ? new(Loc.T("net.no_winner"), Won: null)
        : link.PeerLeft ? PeerLeft
        : !link.Connected ? new(Loc.T("net.disconnected", OnlineProblem.Text(link.Problem)), Won: false)
        : null;

    public GameResult ResultOf(GameState state, Player local) =>
        Won is not { } won ? GameResult.Draw
        : won == (local == state.Player1) ? GameResult.Player1Wins
        : GameResult.Player2Wins;
}
