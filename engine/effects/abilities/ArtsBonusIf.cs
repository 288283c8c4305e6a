using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>An art that hits harder under a condition.</summary>
public abstract class ArtsBonusIf(CardInstance source, string artName, int bonus) : ArtsEffect(source, artName)
{
    public override int KnownBonus(GameState state, VeskamemStack? target) => Applies(state, target) ? bonus : 0;

    /// <summary>Read off the table: a condition that asks, rolls or reveals belongs to <see cref="ArtsEffect.ModifyDamage"/>.</summary>
    protected abstract bool Applies(GameState state, VeskamemStack? target);
}
