using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Abilities;

/// <summary>An ability that its player uses, and pays for: an oshi skill, a stage skill, a support.</summary>
public interface IActivatedAbility : IAbility
{
    string? Condition { get; }
    bool CanPay(GameState state);
    void PayCost(GameState state);
    void Resolve(GameState state);
}
