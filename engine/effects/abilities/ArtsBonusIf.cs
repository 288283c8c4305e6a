using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>An art that hits harder under a condition.</summary>
public abstract class ArtsBonusIf(CardInstance source, string artName, int bonus) : ArtsEffect(source, artName)
{
    public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) =>
        Applies(state, target) ? damageSoFar + bonus : damageSoFar;

    protected abstract bool Applies(GameState state, VeskamemStack target);
}
