namespace VeskaTCG.Game;

/// <summary>
/// Who may touch the match now. An effect computes on a thread of its own and changes the match as it goes;
/// when it asks something, or has ended, the match stands still and everyone else may look at it.
/// </summary>
public static class EffectWorker
{
    static readonly ManualResetEventSlim News = new();
    static int running;
    static object? question;
    static int handOvers;

    /// <summary>An effect is changing the match at this moment: read nothing, draw nothing, let no time pass.</summary>
    public static bool IsComputing => Volatile.Read(ref running) > 0 && Volatile.Read(ref question) is null;

    /// <summary>The match stands still and may be read: no effect runs, or it waits for an answer.</summary>
    public static bool StateIsReadable => !IsComputing;

    /// <summary>How often the match has gone to an effect's thread since the program began, for measuring.</summary>
    internal static int HandOvers => Volatile.Read(ref handOvers);

    /// <summary>Waits until the effect asks something or has ended, but no longer than this. False when it still computes.</summary>
    public static bool WaitForNews(int milliseconds = 5)
    {
        if (!IsComputing) return true;
        News.Reset();
        return !IsComputing || News.Wait(milliseconds);
    }

    /// <summary>The worker is about to wait for the answer to this request.</summary>
    internal static void Asks(object request)
    {
        Volatile.Write(ref question, request);
        News.Set();
    }

    /// <summary>The request is answered or given up. Call it before the worker is woken, and it holds the match again.</summary>
    internal static void GoesOn(object request)
    {
        if (Interlocked.CompareExchange(ref question, null, request) == request) Interlocked.Increment(ref handOvers);
    }

    internal static void Watch(Task body)
    {
        Interlocked.Increment(ref running);
        Interlocked.Increment(ref handOvers);
        body.ContinueWith(static _ =>
        {
            Interlocked.Decrement(ref running);
            News.Set();
        }, CancellationToken.None, TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);
    }
}
