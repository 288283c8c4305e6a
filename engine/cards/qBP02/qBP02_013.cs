using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Hits harder for every mascot on the stage.</summary>
public sealed class qBP02_013 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new MascotsFeastBonus(card, host)];

    sealed class MascotsFeastBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Mascots Feast")
    {
        protected override int Amount => 20 * Count.Mascots(Controller);
    }
}
