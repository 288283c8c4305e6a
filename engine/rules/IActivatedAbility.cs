using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Abilities;

/// <summary>An ability that its player uses, and pays for: an oshi skill, a stage skill, a support.</summary>
public interface IActivatedAbility : IAbility
{
    string? Condition { get; }
    bool CanPay(GameState state);

    /// <summary>Advice, and no rule: false when everybody can see that it would do nothing. What nobody can see yet, in a deck or on a die, may always help.</summary>
    bool CanHelp(GameState state) => true;
    void PayCost(GameState state);
    void Resolve(GameState state);
}
