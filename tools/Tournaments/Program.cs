/*
 * Plays three computer tournaments in one shared venue and writes their results to the file named
 * by the only argument. The league goes first, because its standings choose the decks of the
 * masters. Exit codes are 0 when written, 1 for a failure caught below and 2 for wrong arguments.
 */
using System.Globalization;
using VeskaTcg.Tools.Tournaments;
using VeskaTCG.Decks;

const int MastersSeats = 8;

if (args is not [var file] || file.StartsWith('-'))
{
    Console.Error.WriteLine("""
        Lets the computer play three tournaments with the built-in decks, and writes down how they went. It takes a few minutes.

          dotnet run --project tools/Tournaments -c Release -- content/meta_decks.json
        """);
    return 2;
}

try
{
    using var venue = new Venue();
    var decks = DeckRecipes.BuildAll();
    var league = Play("LEAGUE", "Computer League", "all built-in decks", decks, matchesAPair: 2);
    // Only the decks carry over; wins start again from zero. Eight decks make 56 ordered pairs,
    // played in two rounds: 112 matches.
    var masters = Play("MASTER", "Computer Masters", $"the league's best {MastersSeats}", league.Standings.Take(MastersSeats).Select(entry => entry.Deck), matchesAPair: 4);
    var cup = Play("CUP", "Computer Start Deck Cup", "the decks of start deck oshis", decks.Where(IsLedByStarter), matchesAPair: 4);
    // Written only after all three have ended, so a failed match leaves an existing file as it
    // was.
    File.WriteAllText(file, Chronicle.Write([league, masters, cup], DateTime.UtcNow));
    return 0;

    Tournament Play(string id, string name, string field, IEnumerable<SavedDeck> entered, int matchesAPair)
    {
        Console.WriteLine(name);
        var tournament = new Tournament(id, name, field, entered, matchesAPair);
        tournament.Play(venue);
        foreach (var entry in tournament.Standings)
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  {entry.Wins,3}-{entry.Losses}-{entry.Draws}  {entry.Deck.Name}"));
        return tournament;
    }
}
catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or InvalidOperationException or TimeoutException)
{
    Console.Error.WriteLine(failure.Message);
    return 1;
}

// A deck without an oshi number gives null here, which counts as false.
static bool IsLedByStarter(SavedDeck deck) => deck.OshiCardNumber?.StartsWith("qSD", StringComparison.Ordinal) == true;
