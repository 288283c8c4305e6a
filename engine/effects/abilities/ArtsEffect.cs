using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>What one art does beyond its printed damage.</summary>
public abstract class ArtsEffect(CardInstance source, string artName) : CardAbility(source), IArtsEffect
{
    public string ArtName { get; } = artName;

    /// <summary>May ask, roll, draw or archive: never call it for a preview.</summary>
    public virtual int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) => damageSoFar;

    public virtual void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) { }
}
