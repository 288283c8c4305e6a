using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>How colorful cheers are.</summary>
static class CheerColors
{
    /// <summary>How many colors the cheers on the player's stage have.</summary>
    public static int On(Player player) => Among(player.Stage.All().SelectMany(member => member.Attached));

    /// <summary>How many colors the cheers of one member have.</summary>
    public static int Of(VeskamemStack member) => Among(member.Attached);

    static int Among(IEnumerable<CardInstance> attached) =>
        attached.Where(Effects.IsCheer).Select(cheer => cheer.Definition.Color).OfType<CardColor>().Distinct().Count();
}
