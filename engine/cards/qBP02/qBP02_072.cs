using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Rolls for an event.</summary>
public sealed class qBP02_072 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SeizingTheSleepingMystery(card)];

    sealed class SeizingTheSleepingMystery(CardInstance card) : EvenDieSupport(card, SupportSubtype.Event);
}
