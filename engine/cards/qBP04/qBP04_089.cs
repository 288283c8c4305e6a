using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Finds a 1st member in the color of each of two members.</summary>
public sealed class qBP04_089 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new TwoTonePc(card);

    sealed class TwoTonePc(CardInstance card) : SupportAbility(card)
    {
        public override string Condition => "2 or more veskamem on stage, each 1 color and different from each other";

        public override bool CanPay(GameState state) => Colors().Count == 2;

        public override void Resolve(GameState state)
        {
            foreach (var color in Colors())
            {
                var found = CardChoice.PickOne(
                    Controller.Deck.Cards, card => Effects.IsFirst(card) && card.Definition.Color == color,
                    Prompts.DeckCard);
                Quiet.Move(found, Controller.Deck, Controller.Hand);
            }
            Quiet.Shuffle(Controller.Deck, state);
        }

        /// <summary>Those of the first two members with a single color; it may be the same one twice.</summary>
        List<CardColor> Colors() =>
            Controller.Stage.All().Select(member => member.TopDefinition.Color).OfType<CardColor>().Where(color => color != CardColor.Colorless).Take(2).ToList();
    }
}
