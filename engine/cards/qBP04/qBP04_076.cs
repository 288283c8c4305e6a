using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Digs an Ancient Weapon out.</summary>
public sealed class qBP04_076 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ASongFromMeToAllOfYou(card)];

    sealed class ASongFromMeToAllOfYou(CardInstance card) : CollabAttachFromArchive(card, "Ancient Weapon", "Frosivel Zantovel");
}
