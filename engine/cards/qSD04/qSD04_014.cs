using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD04;

/// <summary>HP+20, and care when Rurdessa Hulvadra blooms.</summary>
public sealed class qSD04_014 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BrimselHpBonus(card, host), new BrimselBloomHeal(card, host)];

    sealed class BrimselHpBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 20;
    }

    sealed class BrimselBloomHeal(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.VeskamemBloomed)
    {
        protected override bool Applies(GameEvent evt, GameState state) => CardNames.Is(Host, "Rurdessa Hulvadra");

        public override void Resolve(GameState state) => Effects.Heal(state, Controller, Host, 20);
    }
}
