using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Strengthens a center who has a fan.</summary>
public sealed class qBP05_030 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new DazzlingDays(card)];

    sealed class DazzlingDays(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Stage.Center is { } center && center.Attached.Exists(Effects.IsFan)) state.AddArtsBonusUntilEndOfTurn(center, 10);
        }
    }
}
