using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Hits harder for up to 5 archived cheers.</summary>
public sealed class qBP04_086 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new DazzlingPowerBonus(card, host)];

    sealed class DazzlingPowerBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Dazzling Power")
    {
        protected override int Amount => 20 * Math.Min(5, Controller.Archive.Cards.Count(Effects.IsCheer));
    }
}
