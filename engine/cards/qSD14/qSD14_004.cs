using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD14;

/// <summary>Finds a mascot in the first turn of who went second.</summary>
public sealed class qSD14_004 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ComeToPivrentaSPlace(card)];

    sealed class ComeToPivrentaSPlace(CardInstance card) : CollabIfWentSecond(card)
    {
        protected override void Apply(GameState state) => Effects.SearchDeckToHand(state, Controller, Effects.IsMascot);
    }
}
