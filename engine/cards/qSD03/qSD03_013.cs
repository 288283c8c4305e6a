using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD03;

/// <summary>Takes 10 off any damage to a center or collab member.</summary>
public sealed class qSD03_013 : AttachedCard
{
    protected override bool WorksWith(VeskamemStack host) => host.TopCard.Owner.Stage is var stage && (host == stage.Center || host == stage.Collab);

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new VelBiroDamageReduction(card, host)];

    sealed class VelBiroDamageReduction(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => 10;
    }
}
