using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Lowers the damage that the card's own member is about to take.</summary>
public abstract class HostDamage(CardInstance source, VeskamemStack host) : CardAbility(source, host), IReplacementAbility
{
    protected abstract int Reduction { get; }

    public bool AppliesTo(GameEvent evt, GameState state) =>
        evt.Type == GameEventType.DamageDealt && evt.Veskamem == Host && Applies(evt, state);

    public virtual GameEvent Replace(GameEvent evt, GameState state) => evt.WithAmount(Math.Max(0, (evt.Amount ?? 0) - Reduction));

    protected virtual bool Applies(GameEvent evt, GameState state) => true;
}
