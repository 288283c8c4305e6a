using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Counts what printed texts count on a player's stage.</summary>
public static class Count
{
    public static int Members(Player player, Func<VeskamemStack, bool> fits) => player.Stage.All().Count(fits);

    public static int Mascots(Player player) => Attached(player, Effects.IsMascot);

    public static int Cheers(Player player) => Attached(player, card => card.Definition.CardType == CardType.Cheer);

    public static int Attached(Player player, Func<CardInstance, bool> fits) => player.Stage.All().Sum(stack => stack.Attached.Count(fits));

    /// <summary>How many different names the members with the tag have; the tag as it is printed.</summary>
    public static int Names(Player player, string tag) =>
        player.Stage.All().Where(member => Quiet.HasTag(member, tag)).Select(member => member.TopDefinition.Name).Distinct().Count();
}
