using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Sends a cheer in one of their colors to a member with Gen 5.</summary>
public sealed class qBP04_085 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TheBestFeelingEver(card)];

    sealed class TheBestFeelingEver(CardInstance card) : BloomCheerInTheirColor(card, "Gen 5");
}
