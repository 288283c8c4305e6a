using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>HP+20; Wivrenta Julquinel hits once more.</summary>
public sealed class qBP03_101 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new ServoldeHpBonus(card, host), new WivrentaJulquinelAdditionalAbility(card, host)];

    sealed class ServoldeHpBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 20;
    }

    sealed class WivrentaJulquinelAdditionalAbility(CardInstance card, VeskamemStack host) : SpecialDamageAfterArts(card, host, 10)
    {
        protected override bool Applies(GameEvent evt, GameState state) => CardNames.Is(Host, "Wivrenta Julquinel");
    }
}
