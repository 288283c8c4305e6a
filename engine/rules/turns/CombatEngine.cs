using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Turns;

/// <summary>The one place where damage is dealt, HP restored and a die rolled for an effect.</summary>
public static class CombatEngine
{
    public static GameEvent DealDamage(
        GameState state, CardEffectRegistry registry, VeskamemStack target, int amount, VeskamemStack? source, string? artName, bool isSpecial) =>
        throw new NotImplementedException();

    public static GameEvent RestoreHp(VeskamemStack target, int amount, VeskamemStack? source)
    {
        target.DamageTaken = Math.Max(0, target.DamageTaken - Math.Max(0, amount));
        return new() { Type = GameEventType.HpRestored, Veskamem = target, Source = source, Amount = amount };
    }

    public static (int Result, GameEvent DieEvent) RollDie(GameState state, CardEffectRegistry registry, VeskamemStack? source) =>
        throw new NotImplementedException();

    public static GameEvent ReplaceDieResult(GameState state, CardEffectRegistry registry, int roll, VeskamemStack? source) =>
        new() { Type = GameEventType.DieRolled, Source = source, Amount = roll };
}
