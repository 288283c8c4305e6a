using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Abilities;

/// <summary>Changes how many lives a downed member costs.</summary>
public interface IDownedLifeModifier : IAbility
{
    int ModifyLifeDamage(GameState state, VeskamemStack downed, int lifeDamage);
}
