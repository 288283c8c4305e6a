using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Draws 2 cards, and lets a member bloom twice in a tight spot.</summary>
public sealed class qBP06_090 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new BloomStage(card);

    sealed class BloomStage(CardInstance card) : SupportAbility(card)
    {
        public override void Resolve(GameState state)
        {
            Effects.Draw(Controller, 2);
            if (Controller.Life.Count > 4 || VeskamemChoice.PickOne(Controller.Stage.All(), CanGrowOn, Prompts.OwnMember) is not { } member) return;
            var card = CardChoice.PickOptional(Controller.Hand.Cards, card => SecondBloom.Fits(Controller, member, card), Prompts.HandCard);
            SecondBloom.Perform(state, Controller, member, card);
        }

        bool CanGrowOn(VeskamemStack member) =>
            member.Cards is [.., { Definition.BloomLevel: BloomLevel.Debut }, { Definition.BloomLevel: BloomLevel.First }]
            && SecondBloom.IsPossible(Controller, member);
    }
}
