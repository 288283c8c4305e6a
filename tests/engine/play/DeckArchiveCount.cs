using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Play;

/// <summary>Watches cards go from a deck to the archive while an ability resolves, and whether the game has counted as many.</summary>
sealed class DeckArchiveCount(GameState state)
{
    readonly Player[] players = [state.Player1, state.Player2];
    HashSet<CardInstance> inDecks = [];
    int abilities;
    int expected;

    public void Opened()
    {
        if (abilities++ > 0) return;
        inDecks = [.. players.SelectMany(player => player.Deck.Cards)];
        expected = Counted;
        ZoneObservation.Placed = (zone, card, _) =>
        {
            // From the deck to the hand and then to the archive is something else.
            if (card is CardInstance moved && zone != moved.Owner.Deck && inDecks.Remove(moved) && zone == moved.Owner.Archive) expected++;
        };
    }

    /// <summary>False when the last of the open abilities has ended, and the count is wrong.</summary>
    public bool Closed() => --abilities > 0 || Counted == expected;

    int Counted => players.Sum(player => player.DeckCardsArchivedThisTurn);
}
