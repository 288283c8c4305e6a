using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Leaves a cheer to a friend.</summary>
public sealed class qBP04_079 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Wasshoi(card, host)];

    sealed class Wasshoi(CardInstance card, VeskamemStack host) : LeavesCheer(card, host, "Elige a quien va");
}
