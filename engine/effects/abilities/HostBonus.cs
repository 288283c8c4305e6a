using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>An always-on bonus for the card's own member: to the damage of her arts, or to the number under another key.</summary>
public abstract class HostBonus(CardInstance source, VeskamemStack host, string key = EffectiveStats.ArtsBonusKey)
    : CardAbility(source, host), IContinuousAbility
{
    protected abstract int Amount { get; }

    /// <summary>The match in which the number is being computed.</summary>
    protected GameState State { get; private set; } = null!;

    public bool IsActive(GameState state)
    {
        State = state;
        return Applies(state);
    }

    public void Apply(ContinuousEffectContext context)
    {
        if (context.Layer == ContinuousLayer.Numeric && context.Target == Host) context.AddNumeric(key, Amount);
    }

    protected virtual bool Applies(GameState state) => true;
}
