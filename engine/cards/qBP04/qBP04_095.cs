using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Finds a mascot.</summary>
public sealed class qBP04_095 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new MascotCatcher(card);

    sealed class MascotCatcher(CardInstance card) : SupportAbility(card)
    {
        public override void Resolve(GameState state) => Quiet.SearchDeck(state, Controller, Effects.IsMascot, Prompts.DeckCard);
    }
}
