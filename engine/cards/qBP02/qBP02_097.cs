using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Arts+10; Surdessa Azuldren changes a hand card when she blooms.</summary>
public sealed class qBP02_097 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new PemvortBonus(card, host), new PemvortDrawAndArchiveOnBloom(card, host)];

    sealed class PemvortBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class PemvortDrawAndArchiveOnBloom(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.VeskamemBloomed)
    {
        protected override bool Applies(GameEvent evt, GameState state) => CardNames.Is(Host, "Surdessa Azuldren");

        public override void Resolve(GameState state)
        {
            Effects.Draw(Controller, 1);
            Quiet.Discard(Controller);
        }
    }
}
