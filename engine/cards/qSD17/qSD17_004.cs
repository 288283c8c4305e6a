using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD17;

/// <summary>Hits the back in the first turn of who went second.</summary>
public sealed class qSD17_004 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new FirstStar(card)];

    sealed class FirstStar(CardInstance card) : CollabIfWentSecond(card)
    {
        protected override void Apply(GameState state) =>
            Effects.SpecialDamageToChosen(state, Source, state.Opponent(Controller).Stage.Back, 20, 1, lifeSafe: false);
    }
}
