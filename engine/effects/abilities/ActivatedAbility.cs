using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>An ability that its player uses; free and always usable unless it says otherwise.</summary>
public abstract class ActivatedAbility(CardInstance source, VeskamemStack? host = null) : CardAbility(source, host), IActivatedAbility
{
    public virtual string? Condition => null;

    /// <summary>Only tests, and never asks.</summary>
    public virtual bool CanPay(GameState state) => true;

    public virtual void PayCost(GameState state) { }

    public abstract void Resolve(GameState state);

    bool IActivatedAbility.CanHelp(GameState state) => CanHelp(state);

    /// <inheritdoc cref="IActivatedAbility.CanHelp"/>
    protected virtual bool CanHelp(GameState state) => true;
}
