using VeskaTCG.Menu;

namespace VeskaTCG.Decks;

/// <summary>Decks that the disk has refused: wherever the player is, they end with the program.</summary>
sealed class RefusedDecks : IPlace
{
    public Hold? HoldFor(WayOut way) => way is WayOut.Quit or WayOut.Update && DeckStorage.WouldLose() ? new("leave.deck_refused", "leave.deck_go") : null;
}
