using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD12;

/// <summary>Hits a back member.</summary>
public sealed class qSD12_003 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new HaveYouHeardTheStoryOfPalaisQuillaret(card)];

    sealed class HaveYouHeardTheStoryOfPalaisQuillaret(CardInstance card) : CollabSpecialDamageToBack(card, 10, 1);
}
