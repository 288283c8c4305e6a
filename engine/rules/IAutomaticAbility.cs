using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Abilities;

/// <summary>An ability that happens by itself when something triggers it.</summary>
public interface IAutomaticAbility : IAbility
{
    bool IsTriggeredBy(GameEvent evt, GameState state);
    void Resolve(GameState state);
}
