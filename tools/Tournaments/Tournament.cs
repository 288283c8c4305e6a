using VeskaTcg.Engine.Core;
using VeskaTCG.Decks;

namespace VeskaTcg.Tools.Tournaments;

/// <summary>Every deck meets every other.</summary>
/// <param name="Id">Six letters at most: with a deck's place it makes its deck-site code.</param>
/// <param name="Field">Who takes part, in words.</param>
/// <param name="MatchesAPair">An even number, so that each deck has each seat, and starts, as often as the other.</param>
sealed record Tournament(string Id, string Name, string Field, IEnumerable<SavedDeck> Decks, int MatchesAPair)
{
    readonly Entry[] entries = [.. Decks.Select(deck => new Entry(deck))];

    /// <summary>By wins, and then by the life that was left at the end of the matches.</summary>
    public IReadOnlyList<Entry> Standings => [.. entries.OrderByDescending(entry => entry.Wins).ThenByDescending(entry => entry.LifeLeft)];

    public void Play(Venue venue)
    {
        // Each tournament has matches of its own, and the same ones every time.
        var chance = new Random(Id.Sum(letter => letter));
        for (var round = 0; round < MatchesAPair / 2; round++)
        {
            foreach (var (one, other) in entries.SelectMany(one => entries.Where(other => other != one), (one, other) => (one, other)))
            {
                var seed = 2 * chance.Next(1, int.MaxValue / 2) + round % 2;
                var ended = venue.Play(one.Deck, other.Deck, seed);
                one.Count(ended, ended.Player1, GameResult.Player1Wins);
                other.Count(ended, ended.Player2, GameResult.Player2Wins);
            }
        }
    }

    /// <summary>A deck, and how it has done.</summary>
    public sealed class Entry(SavedDeck deck)
    {
        public SavedDeck Deck => deck;
        public int Wins { get; private set; }
        public int Losses { get; private set; }
        public int Draws { get; private set; }
        public int LifeLeft { get; private set; }

        public void Count(GameState ended, Player seat, GameResult victory)
        {
            if (ended.Result == victory) Wins++;
            else if (ended.Result == GameResult.Draw) Draws++;
            else Losses++;
            LifeLeft += seat.Life.Count;
        }
    }
}
