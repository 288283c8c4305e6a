using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

/// <summary>What a player may do in the performance phase, and what follows from it.</summary>
public static class PerformanceActions
{
    public static bool HasLost(Player player) => player.Life.Count == 0 || player.Stage.Count == 0;

    public static VeskamemStack? RecenterIfEmpty(Player player) =>
        TurnFlow.RecenterCandidates(player).FirstOrDefault() is { } chosen && TurnFlow.Recenter(player, chosen) ? chosen : null;
}
