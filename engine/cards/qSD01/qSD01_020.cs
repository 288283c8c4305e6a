using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD01;

/// <summary>Roll 3 or more to send a cheer from the archive.</summary>
public sealed class qSD01_020 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new CircleOfListeners(card);

    sealed class CircleOfListeners(CardInstance card) : SupportAbility(card)
    {
        protected override bool CanHelp(GameState state) => Controller.Archive.Cards.Exists(Effects.IsCheer);

        public override void Resolve(GameState state)
        {
            if (Quiet.Die(state) > 2)
                Quiet.SendArchivedCheer(Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), null, Prompts.OwnMember), Effects.IsCheer);
        }
    }
}
