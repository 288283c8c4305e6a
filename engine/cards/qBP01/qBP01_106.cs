using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Changes the center.</summary>
public sealed class qBP01_106 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new ILeaveTheRestToYou(card);

    sealed class ILeaveTheRestToYou(CardInstance card) : SupportAbility(card)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.Back.Exists(member => !member.Resting);

        public override void Resolve(GameState state) => Quiet.ToCenter(
            VeskamemChoice.PickOne(Controller.Stage.Back, member => !member.Resting, Prompts.OwnBackMember), Controller.Stage);
    }
}
