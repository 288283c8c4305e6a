using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Arts+10; Selgravis Nuvarel draws when she blooms in the center.</summary>
public sealed class qBP02_095 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new VastivelKunBonus(card, host), new VastivelKunDrawOnBloom(card, host)];

    sealed class VastivelKunBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class VastivelKunDrawOnBloom(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.VeskamemBloomed)
    {
        protected override bool Applies(GameEvent evt, GameState state) => CardNames.Is(Host, "Selgravis Nuvarel") && Controller.Stage.Center == Host;

        public override void Resolve(GameState state) => Effects.Draw(Controller, 1);
    }
}
