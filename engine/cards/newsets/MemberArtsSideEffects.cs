using VeskaTcg.Engine.Core;
using static VeskaTcg.Engine.Cards.CardNames;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

/// <summary>What happens after the arts of the newest members, card by card. The damage is dealt, and nobody has left the stage yet.</summary>
sealed partial class MemberArtsSideEffects(
    CardInstance source, VeskamemStack self, VeskamemStack target, bool targetDowned, GameState state, string artName) : CardResolution(source, state)
{
    public void Resolve()
    {
        ResolveQBP07();
        ResolveQBP08();
        ResolveQBP09();
    }

    bool ArtIs(string name) => artName.Contains(name, StringComparison.Ordinal);

    VeskamemStack? ChooseNoDebut(string prompt) => ChooseFrom(OpposingMembers.Where(IsNoDebut), prompt);

    /// <summary>Your opponent picks who of their members suffers.</summary>
    void HitOpponentsChoice(int damage) => Hit(ChooseOwn(Opponent, null, "Elige tu veskamem"), damage);

    /// <summary>Finds a card in the deck for one of your members. Without a card or a member the deck stays as it lies.</summary>
    void AttachFromDeck(string name, string prompt, Func<VeskamemStack, bool>? fits = null)
    {
        if (CardChoice.PickOne(You.Deck.Cards, card => Is(card, name) && HasHolder(You, card, fits), prompt) is { } card
            && Quiet.Attach(card, You.Deck, ChooseHolder(card, fits)))
            ShuffleDeck();
    }
}
