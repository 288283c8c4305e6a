using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>As the collab she shields a young center with Gen 3.</summary>
public sealed class qBP05_008 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        if (card.Owner.Stage.Collab == host) yield return new MuscleMuscle(card, host);
    }

    sealed class MuscleMuscle(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => 20;

        protected override bool Protects(VeskamemStack member) =>
            member == Controller.Stage.Center && member.TopDefinition.BloomLevel == BloomLevel.Debut && Quiet.HasTag(member, "Gen 3");
    }
}
