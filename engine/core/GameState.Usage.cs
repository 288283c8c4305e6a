namespace VeskaTcg.Engine.Core;

public sealed partial class GameState
{
    /// <summary>How often an ability was used, by card id (-1 and -2 for the players themselves) and key text.</summary>
    public Dictionary<(int Id, string Key), int> AbilityUsageCounts { get; } = [];

    public int GetUsageCount(CardInstance card, string key) => AbilityUsageCounts.GetValueOrDefault((card.InstanceId, key));

    public void IncrementUsage(CardInstance card, string key) => Increment(card.InstanceId, key);

    public int GetPlayerUsageCount(Player player, string key) => AbilityUsageCounts.GetValueOrDefault((PseudoId(player), key));

    public void IncrementPlayerUsage(Player player, string key) => Increment(PseudoId(player), key);

    int PseudoId(Player player) => player == Player1 ? -1 : -2;

    void Increment(int id, string key) => AbilityUsageCounts[(id, key)] = AbilityUsageCounts.GetValueOrDefault((id, key)) + 1;
}
