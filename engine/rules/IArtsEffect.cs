using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Abilities;

/// <summary>What an art does beyond its printed damage.</summary>
public interface IArtsEffect : IAbility
{
    string ArtName { get; }

    /// <summary>May ask, roll, draw or archive: never call it for a preview.</summary>
    int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) => damageSoFar;

    void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) { }
}
