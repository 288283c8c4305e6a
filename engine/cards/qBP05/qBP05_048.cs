using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Hits two back members, as the collab and after her art.</summary>
public sealed class qBP05_048 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new ChildhoodFriendsMakeGoodLapPillows(card), new HopeThisMakesYouFeelBetter(card)];

    sealed class ChildhoodFriendsMakeGoodLapPillows(CardInstance card) : CollabSpecialDamageToBack(card, 10, 2);

    sealed class HopeThisMakesYouFeelBetter(CardInstance card) : ArtsSpecialDamageToBack(card, "Hope This Makes You Feel Better", 10, 2, lifeSafe: false);
}
