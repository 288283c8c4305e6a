using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Abilities;

/// <summary>An ability printed on a card.</summary>
public interface IAbility
{
    CardInstance Source { get; }
    Player Controller { get; }
}
