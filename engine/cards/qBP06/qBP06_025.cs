using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Strengthens the others with tarviK from the front.</summary>
public sealed class qBP06_025 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new AChillAnniversary(card, host)];

    sealed class AChillAnniversary(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 20;

        protected override bool Applies(GameState state) => Controller.Stage.Front().Contains(Host);

        protected override bool Reaches(VeskamemStack member) =>
            member != Host && Quiet.HasTag(member, "tarviK") && Controller.Stage.All().Contains(member);
    }
}
