using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD07;

/// <summary>Strengthens a yellow center, and swaps her with a fresh member.</summary>
public sealed class qSD07_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new YellowMicrophone(card), new LeaveTheRestToMe(card)];

    sealed class YellowMicrophone(CardInstance card) : OshiCenterEnhance(card, CardColor.Yellow);

    sealed class LeaveTheRestToMe(CardInstance card) : ActivatedAbility(card)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.Back.Exists(member => !member.Resting);

        public override void Resolve(GameState state)
        {
            var stage = Controller.Stage;
            var center = stage.Center;
            var substitute = VeskamemChoice.PickOne(stage.Back, member => !member.Resting, Prompts.OwnBackMember);
            if (center is null || substitute is null) return;
            Quiet.ToCenter(substitute, stage);
            Effects.Heal(state, Controller, center, 30);
        }
    }
}
