using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public static partial class Quiet
{
    /// <summary>The same draws as <see cref="Effects.Shuffle"/>, without its animation.</summary>
    public static void Shuffle(Zone<CardInstance> pile, GameState state) => Effects.Mix(pile.Cards, state.Rng);

    /// <summary>Lets the player pick a card of the pile and takes it out. The search may find nothing.</summary>
    public static CardInstance? Take(Zone<CardInstance> pile, Func<CardInstance, bool>? filter, string reason) =>
        CardChoice.PickOne(pile.Cards, filter, reason) is { } card && pile.Remove(card) ? card : null;

    /// <summary>The same, when the player may also leave it.</summary>
    public static CardInstance? MayTake(Zone<CardInstance> pile, Func<CardInstance, bool>? filter, string reason) =>
        CardChoice.PickOptional(pile.Cards, filter, reason) is { } card && pile.Remove(card) ? card : null;

    /// <summary>Lets the player pick a hand card that goes under the deck, and takes it out. The question says where it goes.</summary>
    /// <param name="helps">As for <see cref="CardChoice.PaysAnyway"/>.</param>
    public static CardInstance? TakeForDeckBottom(Player player, Func<CardInstance, bool>? filter = null, bool optional = false, bool helps = true)
    {
        using var scope = ChoiceMetadata.Scope("hand", "deck_bottom");
        var card = optional ? CardChoice.PickOptional(player.Hand.Cards, filter, Prompts.HandCard) : CardChoice.PickOne(player.Hand.Cards, filter, Prompts.HandCard);
        return card is not null && CardChoice.PaysAnyway(AbilityContext.CurrentSource, helps) && player.Hand.Remove(card) ? card : null;
    }

    /// <summary>A deck search to the hand; the deck is shuffled also when nothing was taken.</summary>
    public static CardInstance? SearchDeck(GameState state, Player player, Func<CardInstance, bool> filter, string reason)
    {
        var card = Take(player.Deck, filter, reason);
        if (card is not null) player.Hand.PlaceOnTop(card);
        Shuffle(player.Deck, state);
        return card;
    }

    /// <summary>Looks at the top cards and may take one for each wish; the others go under the deck as they lay.</summary>
    public static void LookTopAndTake(Player player, int count, params Func<CardInstance, bool>[] wishes)
    {
        var looked = EffectOperations.LookTop(player.Deck, count);
        foreach (var wish in wishes)
            if (CardChoice.PickLooked(looked, wish) is { } card && looked.Remove(card)) player.Hand.PlaceOnTop(card);
        EffectOperations.Bottom(player.Deck, looked);
    }

    /// <summary>Certain cards of the deck go to the hand, and the deck is shuffled.</summary>
    public static void FetchFromDeck(GameState state, Player player, IEnumerable<CardInstance> cards)
    {
        foreach (var card in cards.ToList()) Move(card, player.Deck, player.Hand);
        Shuffle(player.Deck, state);
    }

    /// <summary>Searches the deck for a member who joins the back, when there is room; the deck is shuffled in any case.</summary>
    public static void CallFromDeck(GameState state, Player player, Func<CardInstance, bool> fits)
    {
        if (player.Stage.HasRoomFor(1) && Take(player.Deck, fits, Prompts.DeckCard) is { } found)
            player.Stage.Back.Add(VeskamemStack.Create(found, faceUp: true));
        Shuffle(player.Deck, state);
    }
}
