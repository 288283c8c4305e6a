/*
 * Moves entries of the cache from queued to reading to finished, driven by Tick. StartRead hands
 * the file read to a worker task, or reads on the spot on the web; Finish decodes the bytes inside
 * Tick, and Complete stores the result and calls the waiters. An entry is queued while Pending is
 * set alone, and being read once ReadStarted is set too.
 */
using VeskaTcg.Platform;

namespace VeskaTCG.Data;

public static partial class ArtCache
{
    /// <summary>Each frame: forget what nobody waits for, start the next reads, and finish at most one picture.</summary>
    internal static void Tick()
    {
        foreach (var entry in entries.Values)
            if (entry is { Pending: true, Pins: 0, Waiters.Count: 0 }) Abandon(entry);
        var inFlight = entries.Values.Count(entry => entry is { Pending: true, ReadStarted: true });
        // With four reads allowed and three running, one more starts; the most urgent go first,
        // and among equals the one asked for last.
        foreach (var entry in InOrder(started: false).Take(Math.Max(0, MostReads - inFlight))) StartRead(entry);
        foreach (var entry in InOrder(started: true))
        {
            if (entry.Read is { IsCompleted: false }) continue;
            Complete(entry, Finish(entry));
            break;
        }
        foreach (var entry in entries.Values)
            if (entry is { Pending: false, Sprite: null, Pins: > 0 } && Now >= entry.RetryAt) Queue(entry);
    }

    /// <summary>
    /// Copied into a list because finishing an entry runs callbacks and Trim, which can add or
    /// remove entries during the caller's loop.
    /// </summary>
    static List<Entry> InOrder(bool started) =>
        entries.Values.Where(entry => entry.Pending && entry.ReadStarted == started)
            .OrderByDescending(entry => entry.Priority).ThenByDescending(entry => entry.Touch).ToList();

    static void Queue(Entry entry)
    {
        entry.Pending = true;
        entry.ReadStarted = false;
    }

    static void Abandon(Entry entry)
    {
        // A read that fails with nobody waiting is nobody's error.
        entry.Read?.ContinueWith(static read => read.Exception, TaskContinuationOptions.OnlyOnFaulted);
        ClearLoad(entry);
    }

    static void ClearLoad(Entry entry)
    {
        entry.Pending = entry.ReadStarted = false;
        entry.Read = null;
        entry.WebBytes = null;
    }

    static void StartRead(Entry entry)
    {
        entry.ReadStarted = true;
        try
        {
            if (CardArtLibrary.Resolve(entry.Path) is { } file)
            {
                ReadCount++;
                if (StreamingFiles.OnWeb) entry.WebBytes = StreamingFiles.ReadAllBytes(file);
                else entry.Read = Task.Run(() => StreamingFiles.ReadAllBytes(file));
                return;
            }
        }
        catch (Exception error)
        {
            Log.Warning($"[Arte] {entry.Path}: {error.Message}");
        }
        Complete(entry, null);
    }

    static Sprite? Finish(Entry entry)
    {
        if (entry.Read is { IsCompletedSuccessfully: false }) return null;
        try
        {
            return Decode(entry.Read?.Result ?? entry.WebBytes, entry);
        }
        catch (Exception error)
        {
            Log.Warning($"[Arte] {entry.Path}: {error.Message}");
            return null;
        }
    }

    static void Complete(Entry entry, Sprite? sprite)
    {
        // Cleared before the callbacks run, so they see the entry as no longer pending, and Trim,
        // which passes over pending entries, can consider it.
        ClearLoad(entry);
        Store(entry, sprite);
        if (sprite is null) Fail(entry);
        // A copy, since a callback may dispose its lease and so take itself out of Waiters.
        var waiting = entry.Waiters.ToArray();
        // Whoever got nothing is told again when a later attempt succeeds.
        if (sprite is not null) entry.Waiters.Clear();
        foreach (var callback in waiting)
        {
            try { callback(sprite); }
            catch (Exception error) { Log.Error($"[Arte] {entry.Path}", error); }
        }
        Trim(force: true);
    }
}
