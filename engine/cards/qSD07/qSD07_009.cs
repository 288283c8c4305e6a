using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD07;

/// <summary>Tireless in the center, and stronger when few lives are left.</summary>
public sealed class qSD07_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        if (card.Owner.Stage.Center == host) yield return new TirelessDamageReduction(card, host);
        yield return new PassionateStageBonus(card, host);
    }

    sealed class TirelessDamageReduction(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => 10;
    }

    sealed class PassionateStageBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Passionate Stage")
    {
        protected override int Amount => 70;
        protected override bool Applies(GameState state) => Controller.Life.Count < 4;
    }
}
