using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Lowers damage that is about to be dealt, to the card's own member unless it says whom it protects.</summary>
public abstract class HostDamage(CardInstance source, VeskamemStack host) : CardAbility(source, host), IReplacementAbility
{
    /// <summary>A reduction that leaves nothing.</summary>
    protected const int Everything = int.MaxValue;

    protected abstract int Reduction { get; }

    public bool AppliesTo(GameEvent evt, GameState state) =>
        evt is { Type: GameEventType.DamageDealt, Veskamem: { } member } && Protects(member) && Applies(evt, state);

    public GameEvent Replace(GameEvent evt, GameState state) => evt.WithAmount(Math.Max(0, (evt.Amount ?? 0) - Reduction));

    protected virtual bool Protects(VeskamemStack member) => member == Host;

    protected virtual bool Applies(GameEvent evt, GameState state) => true;
}
