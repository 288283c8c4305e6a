using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD14;

/// <summary>Strengthens the center when she collabs.</summary>
public sealed class qSD14_005 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new OneTwoThreeFour(card)];

    sealed class OneTwoThreeFour(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Stage.Center is { } center) state.AddArtsBonusUntilEndOfTurn(center, 10);
        }
    }
}
