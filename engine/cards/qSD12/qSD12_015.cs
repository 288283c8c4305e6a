using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD12;

/// <summary>For a stage of Advent: hits the opposing center, and recovers a cheer.</summary>
public sealed class qSD12_015 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new GroupOfCriminals(card);

    sealed class GroupOfCriminals(CardInstance card) : SupportAbility(card)
    {
        const string Used = "support:A Group of Criminals That Escaped from The Cell";

        public override string Condition => "All veskamem on your stage have #Advent.";

        public override bool CanPay(GameState state) => !UsedThisTurn(state, Used) && Advent.FillsStage(Controller);

        public override void Resolve(GameState state)
        {
            UseThisTurn(state, Used);
            SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 20, Source);
            if (CardChoice.PickOne(Controller.Archive.Cards, Effects.IsCheer, Prompts.ArchiveCard) is { } cheer)
                Quiet.Attach(cheer, Controller.Archive, VeskamemChoice.PickOne(Controller.Stage.All(), null, Prompts.OwnMember));
        }
    }
}
