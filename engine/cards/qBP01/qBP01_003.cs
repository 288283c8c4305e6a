using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Arms a green member with a Stone Axe, and heals a green center.</summary>
public sealed class qBP01_003 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new SurvivalPower(card), new SongOfTheEarth(card)];

    sealed class SurvivalPower(CardInstance card) : OshiSkillEffect(card, "Survival Power", perGame: false)
    {
        protected override void Apply(GameState state)
        {
            var member = VeskamemChoice.PickOne(Controller.Stage.All(), candidate => candidate.TopDefinition.Color == CardColor.Green, Prompts.OwnMember);
            var axe = CardChoice.PickOne(Controller.Deck.Cards, card => CardNames.Is(card, "Stone Axe"), Prompts.DeckCard);
            Quiet.Attach(axe, Controller.Deck, member);
            Quiet.Shuffle(Controller.Deck, state);
        }
    }

    sealed class SongOfTheEarth(CardInstance card) : OshiSkillEffect(card, "Song of the Earth", perGame: true)
    {
        protected override void Apply(GameState state)
        {
            if (Controller.Stage.Center is { TopDefinition.Color: CardColor.Green } center) center.DamageTaken = 0;
        }
    }
}
