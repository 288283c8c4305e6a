using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD02;

/// <summary>Turns hand cards into damage.</summary>
public sealed class qSD02_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TisI(card)];

    sealed class TisI(CardInstance card) : ArtsHandBarrage(card, "Tis I!", most: 3, damage: 40);
}
