using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Arts+10; leaves to soften a blow for Zedrimar Pemtravo.</summary>
public sealed class qBP01_117 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        yield return new FriendBonus(card, host);
        if (CardNames.Is(host, "Zedrimar Pemtravo")) yield return new FriendDamageReduction(card, host);
    }

    sealed class FriendBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class FriendDamageReduction(CardInstance card, VeskamemStack host)
        : LeavesToSoftenDamage(card, host, 30, "archive this mascot: the veskamem this mascot was attached to takes -30 Damage");
}
