using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public static partial class Effects
{
    /// <summary>Every shuffle of a match; how it draws from the random source is the same on both devices.</summary>
    public static void Shuffle(List<CardInstance> cards, SubtractiveRandom rng)
    {
        Mix(cards, rng);
        ZoneObservation.Shuffle(cards);
    }

    internal static void Mix(List<CardInstance> cards, SubtractiveRandom rng)
    {
        for (var n = cards.Count; n >= 2; n--)
        {
            var i = rng.Next(n);
            (cards[i], cards[n - 1]) = (cards[n - 1], cards[i]);
        }
    }

    /// <summary>A search that both players see; the deck is shuffled also when nothing was taken.</summary>
    public static void SearchDeckToHand(GameState state, Player player, Func<CardInstance, bool>? filter)
    {
        CardInstance? card;
        using (ChoiceMetadata.Scope("deck", "hand"))
            card = CardChoice.PickOne(player.Deck.Cards, filter, Prompts.DeckCard);
        if (card is not null && player.Deck.Remove(card))
        {
            card.FaceUp = true;
            CardChoice.Announce([card], [card]);
            player.Hand.PlaceOnTop(card);
        }
        Shuffle(player.Deck.Cards, state.Rng);
    }

    /// <summary>Draws as far as the deck reaches; an empty deck is no loss here.</summary>
    public static void Draw(Player player, int count)
    {
        for (var i = 0; i < count && player.Deck.TakeFromTop() is { } card; i++) player.Hand.PlaceOnTop(card);
    }

    public static void LookTopTakeOneRestBottom(Player player, int count, Func<CardInstance, bool>? filter)
    {
        var looked = EffectOperations.LookTop(player.Deck, count);
        CardInstance? card;
        using (ChoiceMetadata.Scope("looked", "hand"))
            card = CardChoice.PickLooked(looked, filter);
        if (card is not null && looked.Remove(card)) player.Hand.PlaceOnTop(card);
        EffectOperations.Bottom(player.Deck, CardChoice.OrderForDeck(looked));
    }

    /// <summary>Counts the members among as many top cards as the stage has cheers, then shuffles.</summary>
    public static int RevealTopByCheersAndShuffle(GameState state, Player player)
    {
        var members = player.Deck.Cards.TakeLast(Count.Cheers(player)).Count(card => card.Definition.CardType == CardType.Veskamem);
        Shuffle(player.Deck.Cards, state.Rng);
        return members;
    }

    public static void HandToDeckBottom(Player player, int count)
    {
        IReadOnlyList<CardInstance> chosen;
        using (ChoiceMetadata.Scope("hand", "deck_bottom", ordered: true))
            chosen = CardChoice.PickMany(player.Hand.Cards, Math.Min(count, player.Hand.Count), count, null, "Elige cartas de tu mano para el fondo del mazo");
        foreach (var card in chosen)
        {
            if (!player.Hand.Remove(card)) continue;
            card.FaceUp = false;
            player.Deck.PlaceOnBottom(card);
        }
    }
}
