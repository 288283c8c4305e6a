using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Rolls for a tool.</summary>
public sealed class qBP02_074 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WildFangRidingTheRoughSeas(card)];

    sealed class WildFangRidingTheRoughSeas(CardInstance card) : EvenDieSupport(card, SupportSubtype.Tool);
}
