using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD16;

/// <summary>A 3 or a 5 is lucky.</summary>
static class LuckyDie
{
    public static bool Rolls(GameState state, Player player) => Quiet.Die(state, player) is 3 or 5;
}
