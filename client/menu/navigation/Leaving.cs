using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

/// <summary>Whatever takes the player away from where she is asks here first, so that she loses nothing unasked.</summary>
public static class Leaving
{
    static readonly MatchPlace Match = new();

    static IEnumerable<IPlace> Places => Scenes.FindAll<IPlace>().Prepend(Match);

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

    /// <summary>What to ask the player before she goes this way; none when she loses nothing.</summary>
    public static Hold? Question(WayOut way) => Holds(way).FirstOrDefault(static hold => hold != Hold.Closed);

    /// <summary>Goes at once when nothing is lost, and otherwise when the player says so.</summary>
    public static void Ask(WayOut way, Action go)
    {
        if (!IsOpen(way)) return;
        if (Question(way) is { } hold) LeaveQuestion.Open(way, hold, go);
        else go();
    }

    public static void Quit() => Ask(WayOut.Quit, static () => App.Quit());

    static IEnumerable<Hold> Holds(WayOut way) => Places.Select(place => place.HoldFor(way)).OfType<Hold>();
}
