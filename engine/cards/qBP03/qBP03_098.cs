using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>HP+20; Roscavel Zormenda draws when she collabs.</summary>
public sealed class qBP03_098 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new DesvelinHpBonus(card, host), new DesvelinRoscavelZormendaDraw(card, host)];

    sealed class DesvelinHpBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 20;
    }

    sealed class DesvelinRoscavelZormendaDraw(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.VeskamemCollabed)
    {
        protected override bool Applies(GameEvent evt, GameState state) => CardNames.Is(Host, "Roscavel Zormenda");

        public override void Resolve(GameState state) => Effects.Draw(Controller, 1);
    }
}
