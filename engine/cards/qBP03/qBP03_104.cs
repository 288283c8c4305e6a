using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Arts+10; Udvarsa Cerpolin takes a cheer of another member when she collabs.</summary>
public sealed class qBP03_104 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new IlbrescaBonus(card, host), new IlbrescaUdvarsaCerpolinCollab(card, host)];

    sealed class IlbrescaBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class IlbrescaUdvarsaCerpolinCollab(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.VeskamemCollabed)
    {
        protected override bool Applies(GameEvent evt, GameState state) => CardNames.Is(Host, "Udvarsa Cerpolin");

        public override void Resolve(GameState state)
        {
            if (HostIsOnStage) Effects.ReattachCheers(Controller, Host, 1);
        }
    }
}
