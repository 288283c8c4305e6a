using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD18;

/// <summary>Hits the opposing center from a full archive.</summary>
public sealed class qSD18_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new PaleRider(card)];

    sealed class PaleRider(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Underworld.IsFull(Controller)) SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 20, Source);
        }
    }
}
