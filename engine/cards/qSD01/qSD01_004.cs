using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD01;

/// <summary>Makes the center hit harder when she collabs.</summary>
public sealed class qSD01_004 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LetsDance(card, host)];

    sealed class LetsDance(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Stage.Center is { } center) state.AddArtsBonusUntilEndOfTurn(center, 20);
        }
    }
}
