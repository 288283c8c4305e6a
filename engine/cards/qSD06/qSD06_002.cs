using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD06;

/// <summary>Restores 10 HP.</summary>
public sealed class qSD06_002 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new NotNinNin(card)];

    sealed class NotNinNin(CardInstance card) : CollabRestoreHp(card, 10);
}
