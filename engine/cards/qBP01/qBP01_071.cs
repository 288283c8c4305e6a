using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Calls Plimsaro back, and hits harder for every fan.</summary>
public sealed class qBP01_071 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new GolsmundIllusion(card), new GolsmundCircusBonus(card, host)];

    sealed class GolsmundIllusion(CardInstance card) : BloomReturnFromArchive(card, "Plimsaro");

    sealed class GolsmundCircusBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Golsmund Circus")
    {
        protected override int Amount => 20 * Count.Attached(Controller, Effects.IsFan);
    }
}
