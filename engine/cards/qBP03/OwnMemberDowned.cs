using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>An oshi who does not forget that a certain member of hers was downed.</summary>
abstract class OwnMemberDowned(CardInstance card) : CardAbility(card), IRemembers
{
    /// <summary>What happened, kept until the ability resolves.</summary>
    protected GameEvent? Trigger { get; private set; }

    public bool IsTriggeredBy(GameEvent evt, GameState state)
    {
        if (evt is not { Type: GameEventType.VeskamemDowned, Veskamem: { } downed } || evt.ActingPlayer != Controller || !Remembers(downed)) return false;
        Trigger = evt;
        return true;
    }

    public abstract void Resolve(GameState state);

    protected abstract bool Remembers(VeskamemStack downed);
}
