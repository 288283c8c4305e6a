using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD09;

/// <summary>Counts the names with Gen 3 on a player's stage.</summary>
static class Gen3
{
    public static int Names(Player player) =>
        player.Stage.All().Where(member => Quiet.HasTag(member, "Gen 3")).Select(member => member.TopDefinition.Name).Distinct().Count();
}
