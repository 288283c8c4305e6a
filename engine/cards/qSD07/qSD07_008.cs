using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD07;

/// <summary>Attaches a Kastrevo from the archive.</summary>
public sealed class qSD07_008 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new KastrevoParty(card)];

    sealed class KastrevoParty(CardInstance card) : ArtsAttachFromArchive(card, "Kastrevo Party", "Kastrevo");
}
