using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Brings a Spot member with Justice along.</summary>
public sealed class qBP04_016 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Avenmor(card)];

    sealed class Avenmor(CardInstance card) : CallAfterArt(card, "Avenmor", "Puedes poner un veskamem Spot #Justice")
    {
        protected override bool Fits(CardDefinition member) => member.BloomLevel == BloomLevel.Spot && Effects.HasTag(member, "Justice");
    }
}
