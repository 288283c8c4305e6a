using VeskaTCG.Localization;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

// Who is who on this board, and what a report says about it.
public sealed partial class TurnController
{
    /// <summary>"You" or "the opponent", as the game log names them.</summary>
    public string NameOf(Player? player) => Loc.T(player == local ? "log.you" : "log.opponent");

    public static VeskamemStack? FirstStageVeskamem(Player player) => player.Stage.All().FirstOrDefault();

    public string DescribeMatch() => presenter.Information?.Describe() ?? "";

    /// <summary>Shows the match from the other seat; only testers who play both sides do.</summary>
    public void SetTesterPerspective(Player? player) { }
}
