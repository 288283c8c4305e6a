using VeskaTcg.Platform;

namespace VeskaTCG.Game;

/// <summary>Something that an effect wants of the main thread, and waits for.</summary>
public abstract class EffectRequest
{
    const int GlanceMs = 10;

    readonly ManualResetEventSlim done = new();

    // Counted from here, so that no time passes unseen before its thread begins to wait.
    // In frames: while the computer sleeps nobody can answer.
    readonly double asked = Clock.UnscaledTime;
    volatile bool expired;
    volatile bool cancelled;

    /// <summary>It takes no answer any more: nobody gave one in time, or the match ended.</summary>
    public bool Expired => expired;

    internal bool Cancelled => cancelled;
    internal bool IsDone => done.IsSet;

    /// <summary>The main thread has taken it.</summary>
    internal bool IsClaimed { get; set; }

    /// <summary>Closes the request and lets the effect go on. False, with nothing stored, when it was closed before.</summary>
    internal bool Complete(Action? store = null)
    {
        lock (done)
        {
            if (expired || done.IsSet) return false;
            store?.Invoke();
            // Before the effect wakes: from that moment on the match is its own again.
            EffectWorker.GoesOn(this);
            done.Set();
        }
        WebReplay.Answered(this);
        return true;
    }

    internal void Cancel()
    {
        lock (done)
        {
            if (done.IsSet) return;
            expired = cancelled = true;
            EffectWorker.GoesOn(this);
            done.Set();
        }
    }

    /// <summary>Gives the request up. False when it was answered at the last moment.</summary>
    internal bool Expire()
    {
        lock (done)
        {
            if (done.IsSet) return false;
            EffectWorker.GoesOn(this);
            return expired = true;
        }
    }

    /// <summary>False when the time is over first; less than 0 waits for ever. The time is the game's own, which a test steps.</summary>
    internal bool WaitUntilDone(int timeoutMs)
    {
        if (timeoutMs < 0)
        {
            done.Wait();
            return true;
        }
        var end = asked + timeoutMs / 1000.0;
        while (!done.Wait(GlanceMs))
            if (Clock.UnscaledTime >= end)
                return false;
        return true;
    }
}
