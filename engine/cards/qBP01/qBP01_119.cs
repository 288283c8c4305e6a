using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>HP+10; Lembrino Narvesca heals a member after her arts.</summary>
public sealed class qBP01_119 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new TravonekBonus(card, host), new TravonekLembrinoHeal(card, host)];

    sealed class TravonekBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 10;
    }

    sealed class TravonekLembrinoHeal(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.ArtsPerformed)
    {
        protected override bool Applies(GameEvent evt, GameState state) => CardNames.Is(Host, "Lembrino Narvesca");

        public override void Resolve(GameState state)
        {
            if (Effects.ChooseOwn(Controller, member => member.DamageTaken > 0, Prompts.DamagedMember) is { } member) Effects.Heal(state, Controller, member, 10);
        }
    }
}
