using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Finds an event, and guards members with Promise.</summary>
public sealed class qBP01_002 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new AmazingDrawing(card), new GuardianOfCivilization(card)];

    sealed class AmazingDrawing(CardInstance card) : OshiSkillEffect(card, "Amazing Drawing", perGame: true)
    {
        protected override void Apply(GameState state) => Quiet.SearchDeck(state, Controller, Effects.IsEvent, Prompts.DeckCard);
    }

    sealed class GuardianOfCivilization(CardInstance card) : ReactiveOshiReplacement(card, "Guardian of Civilization")
    {
        protected override bool Wants(GameEvent evt, GameState state) => FromOpponentOnTheirTurn(evt, state) && Quiet.HasTag(evt.Veskamem!, "Promise");

        protected override GameEvent Apply(GameEvent evt, GameState state) => WithAmount(evt, (evt.Amount ?? 0) - 50);
    }
}
