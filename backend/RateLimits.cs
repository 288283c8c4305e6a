namespace VeskaTcg.Backend;

/// <summary>Slows down whoever tries too often.</summary>
/// <param name="most">How often anybody may within ten minutes.</param>
sealed class RateLimits(int most = 10)
{
    const int Remembered = 10_000;

    static readonly TimeSpan Window = TimeSpan.FromMinutes(10);

    readonly Dictionary<string, (int Count, long Until)> attempts = [];
    int tidyAt = Remembered;

    /// <summary>Seconds to wait; 0 for whoever may try.</summary>
    public int RetryAfter(string key)
    {
        lock (attempts)
            return attempts.TryGetValue(key, out var made) && made.Count >= most && made.Until > Environment.TickCount64
                ? (int)((made.Until - Environment.TickCount64) / 1000) + 1
                : 0;
    }

    /// <summary>One more attempt.</summary>
    public void Count(string key)
    {
        var now = Environment.TickCount64;
        lock (attempts)
        {
            if (attempts.Count >= tidyAt)
            {
                foreach (var old in attempts.Where(entry => entry.Value.Until <= now).Select(entry => entry.Key).ToList()) attempts.Remove(old);
                tidyAt = Math.Max(Remembered, 2 * attempts.Count);
            }
            attempts[key] = attempts.TryGetValue(key, out var made) && made.Until > now
                ? (made.Count + 1, made.Until)
                : (1, now + (long)Window.TotalMilliseconds);
        }
    }

    /// <summary>Counts an attempt that may still be made; false for one too many.</summary>
    public bool Take(string key)
    {
        lock (attempts)
        {
            if (RetryAfter(key) > 0) return false;
            Count(key);
            return true;
        }
    }

    /// <summary>Takes back an attempt that was none.</summary>
    public void Forgive(string key)
    {
        lock (attempts)
            if (attempts.TryGetValue(key, out var made) && made.Count > 0) attempts[key] = (made.Count - 1, made.Until);
    }
}
