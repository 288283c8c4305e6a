using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTCG.Game;

namespace VeskaTCG.Qa;

/// <summary>Lets a tester pick the hand with which a match begins.</summary>
public static class QaOpeningHand
{
    public const int HandSize = MulliganFlow.InitialHandSize;

    /// <summary>The cards to pick from: the hand, then the deck.</summary>
    public static List<CardInstance> Pool(Player? player) => player is null ? [] : [.. player.Hand.Cards, .. player.Deck.Cards];

    public static bool InHand(Player? player, CardInstance? card) => card is not null && player?.Hand.Cards.Contains(card) == true;

    /// <summary>Moves a card from the hand to the deck or back. False when the hand is full, or the card elsewhere.</summary>
    public static bool Toggle(Player? player, CardInstance? card)
    {
        if (player is null || card is null) return false;
        if (player.Hand.Remove(card))
        {
            QaFieldEdit.ReturnToDeck(player, card);
            return true;
        }
        if (player.Hand.Count >= HandSize || !player.Deck.Remove(card)) return false;
        card.FaceUp = true;
        player.Hand.PlaceOnTop(card);
        return true;
    }

    /// <summary>Ends when the tester has chosen seven cards.</summary>
    public static IEnumerator Choose(Player? player)
    {
        if (player is null || player.Hand.Count + player.Deck.Count < HandSize) yield break;
        var panel = QaDeckPanel.Create();
        panel.ShowForOpeningHand(player);
        while (panel.IsShowing) yield return null;
    }
}
