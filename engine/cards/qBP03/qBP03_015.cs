using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>As the center, guards a collab of DuVARSK; hits harder with four of them behind her.</summary>
public sealed class qBP03_015 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        if (card.Owner.Stage.Center == host) yield return new SulvarreReduction(card, host);
        yield return new BadassBonus(card, host);
    }

    static bool IsDuVarsk(VeskamemStack member) => Quiet.HasTag(member, "DuVARSK");

    sealed class SulvarreReduction(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => 20;

        protected override bool Protects(VeskamemStack member) => member == Controller.Stage.Collab && IsDuVarsk(member);
    }

    sealed class BadassBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "This is the Power of this Badass")
    {
        protected override int Amount => 40;

        protected override bool Applies(GameState state) => Controller.Stage.Back.Count(IsDuVarsk) >= 4;
    }
}
