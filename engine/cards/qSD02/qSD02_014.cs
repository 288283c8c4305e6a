using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD02;

/// <summary>HP+20, and a card when Dormatha Labrunek blooms.</summary>
public sealed class qSD02_014 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SastrovaHpBonus(card, host), new SastrovaBloomDraw(card, host)];

    sealed class SastrovaHpBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 20;
    }

    sealed class SastrovaBloomDraw(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.VeskamemBloomed)
    {
        protected override bool Applies(GameEvent evt, GameState state) => CardNames.Is(Host, "Dormatha Labrunek");

        public override void Resolve(GameState state) => Effects.Draw(Controller, 1);
    }
}
