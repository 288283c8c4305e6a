using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Rolls for a white or green cheer.</summary>
public sealed class qBP02_070 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ReachOutAndTakeMyHand(card)];

    sealed class ReachOutAndTakeMyHand(CardInstance card) : OddDieCheer(card, CardColor.White, CardColor.Green);
}
