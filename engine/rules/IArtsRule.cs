using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Abilities;

/// <summary>Changes when an art may be used, what it costs and whom it may hit.</summary>
public interface IArtsRule : IAbility
{
    string ArtName { get; }
    bool CanUse(GameState state, VeskamemStack attacker) => true;
    IReadOnlyList<CardColor> ModifyCost(IReadOnlyList<CardColor> cost, GameState state, VeskamemStack attacker) => cost;

    /// <summary>True: any opposing member; false: not this one; null: no say.</summary>
    bool? AllowsTarget(GameState state, VeskamemStack attacker, VeskamemStack target) => null;
}
