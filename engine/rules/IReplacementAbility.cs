using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Abilities;

/// <summary>Changes what is about to happen: damage, a die, cheers that go to the archive.</summary>
public interface IReplacementAbility : IAbility
{
    bool AppliesTo(GameEvent evt, GameState state);
    GameEvent Replace(GameEvent evt, GameState state);
}
