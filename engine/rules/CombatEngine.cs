using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Turns;

/// <summary>The one place where damage is dealt, HP restored and a die rolled for an effect.</summary>
public static partial class CombatEngine
{
    public static GameEvent ReplaceDieResult(GameState state, CardEffectRegistry registry, int roll, VeskamemStack? source) =>
        new() { Type = GameEventType.DieRolled, Source = source, Amount = roll };
}
