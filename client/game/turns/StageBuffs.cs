using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

/// <summary>The bonuses of the members on the stage, for whoever shows them.</summary>
public static class StageBuffs
{
    public static Func<VeskamemStack, Buffs>? Query { get; set; }

    public static Buffs Of(VeskamemStack? stack) => stack is null || Query is null ? new() : Query(stack);
}
