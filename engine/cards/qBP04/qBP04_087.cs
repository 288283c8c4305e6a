using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Protects a Debut center from beside her.</summary>
public sealed class qBP04_087 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TheScarletQueen(card, host)];

    sealed class TheScarletQueen(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => 20;
        protected override bool Protects(VeskamemStack member) =>
            Controller.Stage.Collab == Host && Controller.Stage.Center == member && member.TopDefinition.BloomLevel == BloomLevel.Debut;
    }
}
