using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Brings a Debut with Gen 5 along.</summary>
public sealed class qBP04_083 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new KonGildrova(card)];

    sealed class KonGildrova(CardInstance card) : CallAfterArt(card, "Kon-Gildrova~", "Puedes poner un Debut #Gen 5")
    {
        protected override bool Fits(CardDefinition member) => member.BloomLevel == BloomLevel.Debut && Effects.HasTag(member, "Gen 5");
    }
}
