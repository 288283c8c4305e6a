using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD04;

/// <summary>Hits harder for every event played this turn.</summary>
public sealed class qSD04_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ActArts(card)];

    sealed class ActArts(CardInstance card) : ArtsEffect(card, "Act-　60+")
    {
        public override int KnownBonus(GameState state, VeskamemStack? target) =>
            40 * Controller.SupportsPlayedThisTurn.Count(support => support.SupportSubtype == SupportSubtype.Event);
    }
}
