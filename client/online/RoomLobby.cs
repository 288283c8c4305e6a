using VeskaTCG.Decks;

namespace VeskaTCG.Online;

/// <summary>When a match in a room may begin.</summary>
public static class RoomLobby
{
    /// <summary>Why the player can't be ready yet: "no_deck", or what is wrong with the deck. Null when nothing is.</summary>
    public static string? CanReady(SavedDeck? deck) => deck is null ? "no_deck" : deck.PlayProblem();

    public static bool ShouldStart(RoomSeat? me, RoomSeat? peer) =>
        me is { Ready: true, Deck.Length: > 0 } && peer is { Ready: true, Deck.Length: > 0 };
}
