using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD17;

/// <summary>Is stronger this turn when she collabs.</summary>
public sealed class qSD17_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TheOneWhoDancesTheMostWins(card, host)];

    sealed class TheOneWhoDancesTheMostWins(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state) => state.AddArtsBonusUntilEndOfTurn(Host, 20);
    }
}
