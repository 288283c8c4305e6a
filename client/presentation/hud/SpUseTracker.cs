using VeskaTcg.Engine.Core;

namespace VeskaTCG.View;

/// <summary>Notices when a player's SP skill has just been used.</summary>
public sealed class SpUseTracker
{
    readonly Dictionary<Player, bool> seen = [];

    public bool Observe(Player? player, bool hasSp, bool used)
    {
        if (player is null) return false;
        var news = hasSp && used && seen.TryGetValue(player, out var before) && !before;
        seen[player] = used;
        return news;
    }

    public void Clear() => seen.Clear();
}
