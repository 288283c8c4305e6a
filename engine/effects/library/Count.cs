using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Counts what printed texts count on a player's stage.</summary>
public static class Count
{
    public static int Members(Player player, Func<VeskamemStack, bool> fits) => player.Stage.All().Count(fits);

    public static int Mascots(Player player) => Attached(player, card => card.Definition.SupportSubtype == SupportSubtype.Mascot);

    public static int Cheers(Player player) => Attached(player, card => card.Definition.CardType == CardType.Cheer);

    public static int Attached(Player player, Func<CardInstance, bool> fits) => player.Stage.All().Sum(stack => stack.Attached.Count(fits));
}
