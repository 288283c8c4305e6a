using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD11;

/// <summary>Sends a cheer to the back after hitting a member who passes dearly.</summary>
public sealed class qSD11_008 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LoveIsTime(card)];

    sealed class LoveIsTime(CardInstance card) : ArtsEffect(card, "Love Is Time")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (target.TopDefinition.BatonPassCost.Count(color => color == CardColor.Colorless) >= 2)
                Quiet.SendTopCheer(Controller, () => VeskamemChoice.PickOne(Controller.Stage.Back, null, Prompts.OwnBackMember));
        }
    }
}
