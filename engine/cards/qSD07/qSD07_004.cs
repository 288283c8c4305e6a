using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD07;

/// <summary>Hits harder with the smaller hand.</summary>
public sealed class qSD07_004 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WonderfulLifeBonus(card, host)];

    sealed class WonderfulLifeBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Wonderful Life")
    {
        protected override int Amount => 10;
        protected override bool Applies(GameState state) => Controller.Hand.Count < state.Opponent(Controller).Hand.Count;
    }
}
