using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Takes the bloomed members off the top of the deck, and strengthens Lobrevan Brenquila.</summary>
public sealed class qEB01_003 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new AnalysisCompletePrivateAreaForTwo(card)];

    sealed class AnalysisCompletePrivateAreaForTwo(CardInstance card) : OshiSkillEffect(card, "Analysis Complete! Private Area for Two", perGame: false)
    {
        protected override bool CanHelp(GameState state) => Count.Cheers(Controller) > 0;

        protected override void Apply(GameState state)
        {
            var looked = Controller.Deck.Cards.TakeLast(Count.Cheers(Controller)).ToList();
            if (looked.Count(Effects.IsMember) >= 3)
                Effects.Strengthen(state, Controller.Stage.All().Where(member => CardNames.Is(member, "Lobrevan Brenquila")), 30);
            foreach (var card in looked)
            {
                card.FaceUp = true;
                var bloomed = Effects.IsMember(card) && card.Definition.BloomLevel != BloomLevel.Debut;
                Quiet.Move(card, Controller.Deck, bloomed ? Controller.Hand : Controller.Archive);
            }
        }
    }
}
