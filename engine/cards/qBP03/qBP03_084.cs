using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Archive 1 veska Power to find a 1st member of the oshi's color.</summary>
public sealed class qBP03_084 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new GorgeousPcAbility(card);

    sealed class GorgeousPcAbility(CardInstance card) : PowerPaidSupport(card)
    {
        public override string Condition => "archive 1 of your veska Power";

        public override void Resolve(GameState state) =>
            Quiet.SearchDeck(state, Controller, card => Effects.IsFirst(card) && Effects.HasColorOf(card.Definition, Controller.Oshi), Prompts.DeckCard);
    }
}
