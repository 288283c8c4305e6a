using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>An always-on bonus, for the card's own member unless it says whom it reaches.</summary>
public abstract class HostBonus(CardInstance source, VeskamemStack host) : CardAbility(source, host), IContinuousAbility
{
    /// <summary>Added to the damage of her arts.</summary>
    protected virtual int Damage => 0;
    protected virtual int Hp => 0;

    /// <summary>The match in which the numbers are being computed.</summary>
    protected GameState State { get; private set; } = null!;

    public bool IsActive(GameState state)
    {
        State = state;
        return Applies(state);
    }

    public void Apply(ContinuousEffectContext context)
    {
        if (context.Layer == ContinuousLayer.Numeric && Reaches(context.Target)) Add(context);
    }

    /// <summary>What it adds to her damage now. An art with an effect gets nothing from its own card's bonuses unless it adds them itself.</summary>
    public int DamageOfHost(GameState state) => IsActive(state) && Reaches(Host) ? Damage : 0;

    protected virtual bool Applies(GameState state) => true;

    protected virtual bool Reaches(VeskamemStack member) => member == Host;

    /// <summary>For numbers other than damage and HP.</summary>
    protected virtual void Add(ContinuousEffectContext context)
    {
        if (Damage is var damage and not 0) context.AddNumeric(EffectiveStats.ArtsBonusKey, damage);
        if (Hp is var hp and not 0) context.AddNumeric(EffectiveStats.HpBonusKey, hp);
    }
}
