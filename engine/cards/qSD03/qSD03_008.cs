using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD03;

/// <summary>As the center she strengthens her staff.</summary>
public sealed class qSD03_008 : MemberCard
{
    static readonly HashSet<string> EligibleNames =
        ["Purdessa Ulgravis", "Wistrova Sinthorva", "Pivrenta Yolsmund", "Kravmo+ Helmuvras", "Melvarka Welquara"];

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new CeoOfDoveroRunstruction(card, host)];

    sealed class CeoOfDoveroRunstruction(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 20;

        protected override bool Applies(GameState state) => Controller.Stage.Center == Host;

        // By the printed name alone: other spellings of it do not work here.
        protected override bool Reaches(VeskamemStack member) =>
            member.TopDefinition.Name is { } name && EligibleNames.Contains(name) && Controller.Stage.All().Contains(member);
    }
}
