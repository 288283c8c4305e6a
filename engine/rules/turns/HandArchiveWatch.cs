/*
 * Finds the cards that went from a player's hand to the archive by comparing two moments: Snapshot
 * has to run before the change, and Report then checks its lists against the live zones and queues
 * one event per affected player.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Turns;

/// <summary>Notices the hand cards that went to the archive while something resolved.</summary>
public static class HandArchiveWatch
{
    /// <summary>
    /// The spreads copy each hand, so cards that leave later stay in the snapshot.
    /// </summary>
    public static IReadOnlyList<(Player Player, List<CardInstance> Hand)> Snapshot(GameState state) =>
        [(state.Player1, [.. state.Player1.Hand.Cards]), (state.Player2, [.. state.Player2.Hand.Cards])];

    public static void Report(GameState state, IReadOnlyList<(Player Player, List<CardInstance> Hand)> before, CardInstance? source)
    {
        foreach (var (player, hand) in before)
        {
            // Being gone from the hand is not enough: a card that was played or returned to the
            // deck is left out.
            var archived = hand.FindAll(card => !player.Hand.Cards.Contains(card) && player.Archive.Cards.Contains(card));
            if (archived.Count == 0) continue;
            state.QueuedEvents.Add(new GameEvent
            {
                Type = GameEventType.HandCardsArchived,
                ActingPlayer = player,
                Card = source,
                MovedCards = archived,
                Amount = archived.Count,
            });
        }
    }
}
