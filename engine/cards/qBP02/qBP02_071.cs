using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Rolls for a purple or yellow cheer.</summary>
public sealed class qBP02_071 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SharingSweetHappiness(card)];

    sealed class SharingSweetHappiness(CardInstance card) : OddDieCheer(card, CardColor.Purple, CardColor.Yellow);
}
