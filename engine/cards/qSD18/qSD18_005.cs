using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD18;

/// <summary>Hits the opposing center while someone on her side has a tool.</summary>
public sealed class qSD18_005 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ReaperStyleStretch(card)];

    sealed class ReaperStyleStretch(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Count.Attached(Controller, Effects.IsTool) > 0) SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 10, Source);
        }
    }
}
