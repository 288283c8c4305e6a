using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>In front she strengthens everybody with Gen 0.</summary>
public sealed class qBP05_013 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        if (card.Owner.Stage.Front().Contains(host)) yield return new RayOfJewelry(card, host);
    }

    sealed class RayOfJewelry(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 30;
        protected override bool Reaches(VeskamemStack member) => Controller.Stage.All().Contains(member) && Quiet.HasTag(member, "Gen 0");
    }
}
