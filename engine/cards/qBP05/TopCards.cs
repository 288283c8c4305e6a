using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Looks at the top of the deck.</summary>
static class TopCards
{
    /// <summary>One card that fits may go to the hand; the others go under the deck in reverse order.</summary>
    public static void TakeOne(Player player, int count, Func<CardInstance, bool> fits)
    {
        var looked = EffectOperations.LookTop(player.Deck, count);
        if (CardChoice.PickLooked(looked, fits) is { } card && looked.Remove(card)) player.Hand.PlaceOnTop(card);
        looked.Reverse();
        EffectOperations.Bottom(player.Deck, looked);
    }
}
