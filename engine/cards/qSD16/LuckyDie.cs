using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD16;

/// <summary>A 3 or a 5 is lucky. In a turn in which all dice show 5, nobody needs to roll.</summary>
static class LuckyDie
{
    public static bool Rolls(GameState state, Player player) =>
        player.DieFacesAreFiveOnTurn == state.TurnNumber || Quiet.Die(state) is 3 or 5;
}
