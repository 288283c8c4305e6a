using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Passes the baton with a boost for a Lobrevan Brenquila.</summary>
public sealed class qBP06_084 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TarvonelIsThisOutdated(card, host)];

    sealed class TarvonelIsThisOutdated(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.BatonPassPerformed)
    {
        public override void Resolve(GameState state) => Brenquila.Strengthen(state, Controller, 20);
    }
}
