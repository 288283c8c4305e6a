using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>What one card can do, wherever it lies now.</summary>
public interface ICardEffect
{
    string CardNumber { get; }

    /// <summary>Tested while it is walked, with new ability objects every time: never store it.</summary>
    IEnumerable<IAbility> GetAbilities(CardInstance self, GameState state);
}
