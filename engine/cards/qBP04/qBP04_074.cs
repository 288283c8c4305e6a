using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>From the center she takes 10 off any damage to center and collab.</summary>
public sealed class qBP04_074 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ADayAtTheCafeReduction(card, host)];

    sealed class ADayAtTheCafeReduction(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => 10;
        protected override bool Protects(VeskamemStack member) => Controller.Stage.Center == Host && Controller.Stage.Front().Contains(member);
    }
}
