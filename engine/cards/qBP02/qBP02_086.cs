using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Arts+20; who does not drink takes 10 more damage.</summary>
public sealed class qBP02_086 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new VeskaSparklingArtsBonus(card, host), new VeskaSparklingDamageIncrease(card, host)];

    sealed class VeskaSparklingArtsBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 20;
    }

    sealed class VeskaSparklingDamageIncrease(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => -10;

        protected override bool Applies(GameEvent evt, GameState state) => !Quiet.HasTag(Host, "Alcohol");
    }
}
