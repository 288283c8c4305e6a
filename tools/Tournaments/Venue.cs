using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Qa;
using VeskaTCG.View;

namespace VeskaTcg.Tools.Tournaments;

/// <summary>Where the computer plays one match after the other: the game's own board, with a data folder that nobody else has.</summary>
public sealed class Venue : IDisposable
{
    readonly Folders folders = new(Directory.CreateTempSubdirectory("veska-venue-").FullName, Path.Combine(AppContext.BaseDirectory, "content"));

    public Venue()
    {
        App.Begin(new() { Folders = folders });
        StreamingFiles.Capture();
    }

    /// <summary>The match as it has ended. The first deck is the first player's.</summary>
    /// <param name="prepare">Sees the match before anything is dealt.</param>
    /// <exception cref="InvalidOperationException">Something failed in the match, so that its result says nothing.</exception>
    public GameState Play(SavedDeck deck, SavedDeck rivalDeck, int seed, Action<UnattendedMatch>? prepare = null)
    {
        App.Begin(new() { Folders = folders });
        UnattendedMatch.ForgetHistory();
        var match = UnattendedMatch.Between(deck, rivalDeck, seed);
        prepare?.Invoke(match);
        match.Play(_ => MatchReplayRecorder.Current?.Stop());
        if (Log.Lines.Where(line => line.Level == LogLevel.Error).Select(line => line.Text).FirstOrDefault() is { } failure)
            throw new InvalidOperationException($"{deck.Name} against {rivalDeck.Name}, seed {seed}: {failure}");
        return match.Turns.State;
    }

    public void Dispose() => Directory.Delete(folders.Data, recursive: true);
}
