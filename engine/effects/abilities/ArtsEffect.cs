using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>What one art does beyond its printed damage.</summary>
public abstract class ArtsEffect(CardInstance source, string artName) : CardAbility(source), IArtsEffect
{
    public string ArtName { get; } = artName;

    /// <summary>What it adds as the table lies; it asks, moves and reveals nothing.</summary>
    public virtual int KnownBonus(GameState state, VeskamemStack? target) => 0;

    /// <summary>What is only decided as she strikes. May ask, roll, draw or archive: never call it for a preview.</summary>
    public virtual int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) => damageSoFar;

    public virtual void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) { }
}
