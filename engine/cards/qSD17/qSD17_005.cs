using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD17;

/// <summary>Also hits the back.</summary>
public sealed class qSD17_005 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new RightTimeToStartTheLesson(card)];

    sealed class RightTimeToStartTheLesson(CardInstance card) : ArtsSpecialDamageToBack(card, "Right, Time to Start the Lesson!", 10, 1, lifeSafe: false);
}
