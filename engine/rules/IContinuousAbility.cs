using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Abilities;

/// <summary>An ability that is always on while its card is in play.</summary>
public interface IContinuousAbility : IAbility
{
    bool IsActive(GameState state);
    void Apply(ContinuousEffectContext context);
}
