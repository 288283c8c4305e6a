using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>On bloom, search the deck for a card with one of the names.</summary>
public class BloomSearchDeck(CardInstance source, IReadOnlyList<string> names) : BloomEffect(source)
{
    public override void Resolve(GameState state) =>
        Effects.SearchDeckToHand(state, Controller, card => CardNames.Is(card.Definition, names));
}
