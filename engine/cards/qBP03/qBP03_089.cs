using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Search the deck for a fan.</summary>
public sealed class qBP03_089 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new FanMeetingAbility(card);

    sealed class FanMeetingAbility(CardInstance card) : SupportAbility(card)
    {
        public override void Resolve(GameState state) => Quiet.SearchDeck(state, Controller, Effects.IsFan, Prompts.DeckCard);
    }
}
