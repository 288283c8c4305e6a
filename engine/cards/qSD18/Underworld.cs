using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD18;

/// <summary>The archive, from which Arkenvo Poscavel draws strength.</summary>
static class Underworld
{
    const int Full = 6;

    /// <param name="player">Whose archive it is.</param>
    /// <param name="more">Cards that are about to go there.</param>
    public static bool IsFull(Player player, int more = 0) => player.Archive.Cards.Count(Effects.IsMember) + more >= Full;
}
