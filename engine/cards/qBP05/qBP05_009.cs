using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Finds her next level in the first turn of the second player.</summary>
public sealed class qBP05_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new EndOfSummer(card)];

    sealed class EndOfSummer(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) => state.IsFirstTurnOfSecondPlayer(Controller);

        public override void Resolve(GameState state)
        {
            var found = CardChoice.PickOne(Controller.Deck.Cards, IsNextLevel, Prompts.DeckCard);
            if (found is not null) CardChoice.Reveal([found]);
            Quiet.Move(found, Controller.Deck, Controller.Hand);
            Quiet.Shuffle(Controller.Deck, state);
        }

        static bool IsNextLevel(CardInstance card) => Effects.IsFirst(card) && CardNames.Is(card, "Zembrisa Yambrosa");
    }
}
