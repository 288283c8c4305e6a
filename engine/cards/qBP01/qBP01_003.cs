using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Arms a green member with a Stone Axe, and heals a green center.</summary>
public sealed class qBP01_003 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new SurvivalPower(card), new SongOfTheEarth(card)];

    sealed class SurvivalPower(CardInstance card) : OshiSkillEffect(card, "Survival Power", perGame: false)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.All().Any(member => IsGreen(member) && !member.Attached.Exists(Effects.IsTool));

        protected override void Apply(GameState state)
        {
            var deck = Controller.Deck;
            if (Effects.ChooseOwn(Controller, member => IsGreen(member) && Effects.CanTakeFrom(member, deck, IsAxe)) is { } member)
                Quiet.Attach(CardChoice.PickOne(deck.Cards, IsAxe, Prompts.DeckCard), deck, member);
            Quiet.Shuffle(deck, state);
        }

        static bool IsGreen(VeskamemStack member) => member.TopDefinition.Color == CardColor.Green;

        static bool IsAxe(CardInstance card) => CardNames.Is(card, "Stone Axe");
    }

    sealed class SongOfTheEarth(CardInstance card) : OshiSkillEffect(card, "Song of the Earth", perGame: true)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.Center is { DamageTaken: > 0, TopDefinition.Color: CardColor.Green };

        protected override void Apply(GameState state)
        {
            if (Controller.Stage.Center is { TopDefinition.Color: CardColor.Green } center) Effects.Heal(state, Controller, center, center.DamageTaken);
        }
    }
}
