using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Archive 1 veska Power to find a young member of the oshi's color.</summary>
public sealed class qBP01_103 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new GamingPcAbility(card);

    sealed class GamingPcAbility(CardInstance card) : PowerPaidSupport(card)
    {
        public override void Resolve(GameState state) => Quiet.SearchDeck(
            state, Controller, card => Beginner.Is(card) && Effects.HasColorOf(card.Definition, Controller.Oshi), Prompts.DeckCard);
    }
}
