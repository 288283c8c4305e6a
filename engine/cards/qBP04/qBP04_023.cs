using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Leaves a cheer to a member with DuVARSK.</summary>
public sealed class qBP04_023 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new DuVarskHypeSquad(card, host)];

    sealed class DuVarskHypeSquad(CardInstance card, VeskamemStack host) : LeavesCheer(card, host, "Elige un #DuVARSK")
    {
        protected override bool IsFriend(VeskamemStack member) => Quiet.HasTag(member, "DuVARSK");
    }
}
