using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Protects the collab from the center.</summary>
public sealed class qBP06_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BigPinkCat(card, host)];

    sealed class BigPinkCat(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => 10;

        protected override bool Protects(VeskamemStack member) => Controller.Stage.Center == Host && Controller.Stage.Collab == member;
    }
}
