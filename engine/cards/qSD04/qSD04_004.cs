using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD04;

/// <summary>Trades a hand card for an event with Food.</summary>
public sealed class qSD04_004 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new OneHellOfAMeal(card, host)];

    sealed class OneHellOfAMeal(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (PaysHandCard()) Quiet.SearchDeck(state, Controller, Meal.Is, Prompts.DeckCard);
        }
    }
}
