using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Hits harder for each life lost.</summary>
public sealed class qBP03_064 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BrahBonus(card, host), new BrahEffect(card)];

    static int PerLostLife(Player player) => 10 * Math.Max(0, (player.Oshi?.Definition.Life ?? 0) - player.Life.Count);

    sealed class BrahBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => PerLostLife(Controller);
    }

    sealed class BrahEffect(CardInstance card) : ArtsEffect(card, "BrRRAAAAAAAAH!!!!!!!!!!!!!!　40+")
    {
        public override int KnownBonus(GameState state, VeskamemStack? target) => PerLostLife(Controller);
    }
}
