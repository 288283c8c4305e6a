using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>As the collab she strengthens everybody with a mascot.</summary>
public sealed class qBP02_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new OhaKonKitsune(card, host)];

    sealed class OhaKonKitsune(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;

        protected override bool Applies(GameState state) => Controller.Stage.Collab == Host;

        protected override bool Reaches(VeskamemStack member) => member.Attached.Exists(Effects.IsMascot) && Controller.Stage.All().Contains(member);
    }
}
