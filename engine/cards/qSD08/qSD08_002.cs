using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD08;

/// <summary>Looks for a Debut with Summer.</summary>
public sealed class qSD08_002 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new VeskaSummer(card)];

    sealed class VeskaSummer(CardInstance card) : CollabLookTopForDebut(card, 5, "Summer");
}
