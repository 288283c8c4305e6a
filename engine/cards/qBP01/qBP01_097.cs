using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Changes the center.</summary>
public sealed class qBP01_097 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new StoryOfLoveAndBonds(card)];

    sealed class StoryOfLoveAndBonds(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state) => Quiet.ToCenter(
            VeskamemChoice.PickOne(Controller.Stage.Back, member => !member.Resting, Prompts.OwnBackMember), Controller.Stage);
    }
}
