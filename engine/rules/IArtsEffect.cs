using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Abilities;

/// <summary>What an art does beyond its printed damage.</summary>
public interface IArtsEffect : IAbility
{
    string ArtName { get; }

    /// <summary>What it adds as the table lies. It asks, moves and reveals nothing, so the player can be shown it before she decides.</summary>
    /// <param name="state">The match.</param>
    /// <param name="target">Missing while nobody is chosen: then only what counts against everybody is added.</param>
    int KnownBonus(GameState state, VeskamemStack? target) => 0;

    /// <summary>What is only decided as she strikes. May ask, roll, draw or archive: never call it for a preview.</summary>
    int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) => damageSoFar;

    void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) { }
}
