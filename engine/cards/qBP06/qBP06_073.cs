using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Finds a LIMITED support in the first turn of who went second.</summary>
public sealed class qBP06_073 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WouldYouStayWithMe(card)];

    sealed class WouldYouStayWithMe(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) =>
            state.IsFirstTurnOfSecondPlayer(Controller) && CardNames.Is(Controller.Oshi, "Zaldomir Velkadine");

        public override void Resolve(GameState state) =>
            Quiet.SearchDeck(state, Controller, card => card.Definition is { CardType: CardType.Support, IsLimited: true }, Prompts.DeckCard);
    }
}
