using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Hits harder as the collab, for each of her cheers.</summary>
public sealed class qBP01_051 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ABundleOfCheersBonus(card, host)];

    sealed class ABundleOfCheersBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "A Bundle of Cheers")
    {
        protected override int Amount => Math.Min(100, 20 * Host.Attached.Count(Effects.IsCheer));

        protected override bool Applies(GameState state) => Controller.Stage.Collab == Host;
    }
}
