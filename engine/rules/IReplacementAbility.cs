using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Abilities;

/// <summary>Changes what is about to happen: damage, a die, cheers that go to the archive.</summary>
public interface IReplacementAbility : IAbility
{
    bool AppliesTo(GameEvent evt, GameState state);
    GameEvent Replace(GameEvent evt, GameState state);

    /// <summary>Something is given up for it: a card, veska Power, the one use of a turn. Against damage it comes last, and only while some is left.</summary>
    bool HasPrice(GameState state) => false;
}
