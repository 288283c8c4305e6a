using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Finds Plimsaro in the first turn of the second player.</summary>
public sealed class qBP05_031 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WonderfulIdolLife(card)];

    sealed class WonderfulIdolLife(CardInstance card) : ArtsEffect(card, "Ah, It's a Wonderful Idol Life")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (state.IsFirstTurnOfSecondPlayer(Controller)) Quiet.SearchDeck(state, Controller, card => CardNames.Is(card, "Plimsaro"), Prompts.DeckCard);
        }
    }
}
