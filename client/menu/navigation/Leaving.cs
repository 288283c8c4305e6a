using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;

namespace VeskaTCG.Menu;

/// <summary>Whatever takes the player away from where she is asks here first, so that she loses nothing unasked.</summary>
public static class Leaving
{
    static readonly List<IPlace> Places = [new MatchPlace(), new RefusedDecks()];

    public static void Add(IPlace place) => Places.Add(place);

    public static void Remove(IPlace place) => Places.Remove(place);

    /// <summary>A start hook, after the first scene.</summary>
    public static void Boot()
    {
        App.Closing = Quit;
        App.Quitting += static () =>
        {
            foreach (var place in Places) place.EndHere();
        };
    }

    /// <summary>Whether this way leads anywhere at all now.</summary>
    public static bool IsOpen(WayOut way) => !Holds(way).Contains(Hold.Closed);

    /// <summary>What to tell the player before she goes this way: all that she would lose. None when that is nothing.</summary>
    public static string? Question(WayOut way) => Losses(way) is { Count: > 0 } losses ? string.Join('\n', losses.Select(static loss => Loc.T(loss.QuestionKey))) : null;

    /// <summary>Goes at once when nothing is lost, and otherwise when the player says so.</summary>
    public static void Ask(WayOut way, Action go)
    {
        if (!IsOpen(way)) return;
        if (Losses(way) is { Count: > 0 } losses) LeaveQuestion.Open(way, losses is [{ GoKey: { } only }] ? only : "leave.seat_go", go);
        else go();
    }

    public static void Quit() => Ask(WayOut.Quit, static () => App.Quit());

    static List<Hold> Losses(WayOut way) => [.. Holds(way).Where(static hold => hold != Hold.Closed).Distinct()];

    static IEnumerable<Hold> Holds(WayOut way) => Places.Select(place => place.HoldFor(way)).OfType<Hold>();
}
