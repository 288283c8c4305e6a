using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Arts+10; a grown shooter hits once more.</summary>
public sealed class qBP03_096 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new RifleBonus(card, host), new ShooterAdditionalAbility(card, host)];

    sealed class RifleBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class ShooterAdditionalAbility(CardInstance card, VeskamemStack host) : SpecialDamageAfterArts(card, host, 10)
    {
        protected override bool Applies(GameEvent evt, GameState state) =>
            Host.TopDefinition.BloomLevel != BloomLevel.Debut && Quiet.HasTag(Host, "Shooter");
    }
}
