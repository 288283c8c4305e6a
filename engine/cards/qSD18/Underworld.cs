using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD18;

/// <summary>The archive, from which Arkenvo Poscavel draws strength.</summary>
static class Underworld
{
    const int Full = 6;

    public static bool IsFull(Player player) => player.Archive.Cards.Count(Effects.IsMember) >= Full;
}
