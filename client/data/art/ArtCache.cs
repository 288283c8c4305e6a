/*
 * Holds decoded pictures in one table, keyed by size kind, image quality and path. Request pins an
 * entry through a Lease and answers by callback, at once or after the per-frame loader has read
 * the file; Get reads and decodes on the spot and pins nothing. Both go through Find, which
 * creates the entry and the loader, and both respect the delay after a failure. Store and Release
 * keep the byte count in step with the picture, since trimming relies on it. The table has no
 * lock: only the raw file read goes to a worker task.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Settings;

namespace VeskaTCG.Data;

/// <summary>Keeps the pictures that are shown, and as many others as the memory allows.</summary>
public static partial class ArtCache
{
    const float RetryDelay = 10;
    const int MostPrefetched = 24;
    const long Mebibyte = 1 << 20;

    static readonly Dictionary<string, Entry> entries = [];
    /// <summary>
    /// A counter, not a time: Find raises it at each request, so a higher Touch means more recently
    /// asked for.
    /// </summary>
    static long clock;
    static ArtLoader? runner;

    internal static IArtDevice Device { get; set; } = new ArtDevice();

    public static long FullBudget { get; private set; } = 128 * Mebibyte;
    public static long ThumbnailBudget { get; private set; } = 48 * Mebibyte;
    public static int ThumbnailCapacity { get; internal set; } = 240;
    public static int DecodeCount { get; private set; }
    public static long ReadCount { get; private set; }
    public static double DecodeMilliseconds { get; private set; }
    public static double LongestDecodeMilliseconds { get; private set; }
    public static long Hits { get; private set; }
    public static long Failures { get; private set; }
    public static long PinnedBytes => entries.Values.Where(entry => entry.Pins > 0).Sum(entry => entry.Bytes);

    /// <summary>
    /// On the web StartRead reads on the calling thread, so one at a time spreads the work over
    /// frames.
    /// </summary>
    static int MostReads => StreamingFiles.OnWeb ? 1 : 4;

    static float Now => (float)Clock.RealTime;

    /// <summary>Empties the cache when the program starts.</summary>
    public static void Reset()
    {
        // Frees the textures first; once the table is empty the cache can't find them any more.
        foreach (var entry in entries.Values) Release(entry);
        entries.Clear();
        runner = null;
        clock = ReadCount = Hits = Failures = DecodeCount = 0;
        DecodeMilliseconds = LongestDecodeMilliseconds = 0;
        var small = StreamingFiles.OnAndroid || StreamingFiles.OnWeb;
        FullBudget = (small ? 64 : 128) * Mebibyte;
        ThumbnailBudget = (small ? 24 : 48) * Mebibyte;
        // Taken off first, so that a second Reset doesn't leave the handler subscribed twice.
        GameOptions.ImageQualityChanged -= OnImageQualityChanged;
        GameOptions.ImageQualityChanged += OnImageQualityChanged;
    }

    /// <summary>Asks for a picture. The answer comes at once when it is in memory, and never after the lease has ended.</summary>
    public static Lease Request(string? path, bool small, int priority, Action<Sprite?> ready)
    {
        if (string.IsNullOrEmpty(path))
        {
            ready(null);
            return new(null, ready);
        }
        var entry = Find(path, small);
        var lease = new Lease(entry, ready);
        // Pinned before the callback runs, so a trim set off from inside it leaves this entry
        // alone.
        entry.Pins++;
        if (entry.Sprite is { } sprite)
        {
            Hits++;
            ready(sprite);
            return lease;
        }
        // Added even during the delay after a failure; Tick queues the entry when the delay is
        // over, because it is pinned.
        entry.Waiters.Add(ready);
        // Only ever raised, so a later prefetch at 0 doesn't push back a picture that was asked
        // for at 2.
        entry.Priority = Math.Max(entry.Priority, priority);
        if (!entry.Pending && Now >= entry.RetryAt) Queue(entry);
        return lease;
    }

    /// <summary>The picture now: from memory, else read at once. None while it is already on its way.</summary>
    public static Sprite? Get(string? path, bool small)
    {
        if (string.IsNullOrEmpty(path)) return null;
        var entry = Find(path, small);
        if (entry.Sprite is not null)
        {
            Hits++;
            return entry.Sprite;
        }
        // Null can also mean not yet: a second read would double the one under way, and after a
        // failure nothing is tried before RetryAt.
        if (entry.Pending || Now < entry.RetryAt) return null;
        try
        {
            if (CardArtLibrary.Resolve(path) is not { } file)
            {
                Fail(entry);
                return null;
            }
            ReadCount++;
            Store(entry, Decode(StreamingFiles.ReadAllBytes(file), entry));
            if (entry.Sprite is null) Fail(entry);
        }
        catch (Exception error)
        {
            Log.Warning($"[Arte] {path}: {error.Message}");
            Fail(entry);
        }
        return entry.Sprite;
    }

    /// <summary>Loads the art of cards that will be shown soon.</summary>
    public static void Prefetch(IEnumerable<CardDefinition> cards, bool small)
    {
        foreach (var card in cards.Take(MostPrefetched))
        {
            // When the picture is in memory or the path is empty, the callback runs inside
            // Request, before lease is assigned. The flag then lets the line after Request dispose
            // it; otherwise the callback does, on success and on failure alike. Until then the pin
            // keeps Tick from abandoning the read.
            Lease? lease = null;
            var answered = false;
            lease = Request(CardArtLibrary.PathFor(card), small, 0, _ =>
            {
                answered = true;
                lease?.Dispose();
            });
            if (answered) lease.Dispose();
        }
    }

    public static int Count(bool thumbnail) => Loaded(thumbnail).Count();

    public static long Bytes(bool thumbnail) => Loaded(thumbnail).Sum(entry => entry.Bytes);

    public static string? ArtworkPath(Sprite? sprite) =>
        sprite is null ? null : entries.Values.FirstOrDefault(entry => entry.Sprite == sprite)?.Path;

    internal static bool IsLoaded(string path, bool small) => entries.TryGetValue(Key(path, small), out var entry) && entry.Sprite is not null;

    public static bool IsPending(string? path, bool small) =>
        !string.IsNullOrEmpty(path) && entries.TryGetValue(Key(path, small), out var entry) && entry.Pending;

    static IEnumerable<Entry> Loaded(bool thumbnail) => entries.Values.Where(entry => entry.Thumbnail == thumbnail && entry.Sprite is not null);

    /// <summary>
    /// A thumbnail and a full picture of the same path are separate entries, and a change of
    /// quality leads to new ones.
    /// </summary>
    static string Key(string path, bool small) => $"{(small ? "thumb" : "full")}:{GameOptions.ImageQuality}:{path}";

    static Entry Find(string path, bool small)
    {
        // Without a living loader nobody calls Tick, and queued entries would wait forever.
        if (!runner.IsAlive())
        {
            var node = new Node("CardArtLoader");
            Scenes.Keep(node);
            runner = node.Add<ArtLoader>();
        }
        var key = Key(path, small);
        if (!entries.TryGetValue(key, out var entry)) entries[key] = entry = new() { Key = key, Path = path, Thumbnail = small };
        entry.Touch = ++clock;
        return entry;
    }

    static void Fail(Entry entry)
    {
        entry.RetryAt = Now + RetryDelay;
        Failures++;
    }

    /// <summary>
    /// Doesn't dispose the sprite it replaces; Release does that before it stores null.
    /// </summary>
    static void Store(Entry entry, Sprite? sprite)
    {
        entry.Sprite = sprite;
        entry.Bytes = sprite is null ? 0 : Device.MemoryOf(sprite);
    }

    static Sprite? Decode(byte[]? bytes, Entry entry)
    {
        if (bytes is null) return null;
        var started = Clock.RealTime;
        try
        {
            var name = System.IO.Path.GetFileNameWithoutExtension(entry.Path);
            var sprite = entry.Thumbnail
                ? Device.Decode(bytes, "thumb:" + name, GameOptions.ThumbnailMaxDimension)
                : Device.Decode(bytes, name, GameOptions.TextureMaxDimension);
            if (sprite is not null) DecodeCount++;
            return sprite;
        }
        finally
        {
            // Runs for failed decodes too, so the times can cover more tries than DecodeCount,
            // which counts successes.
            var milliseconds = (Clock.RealTime - started) * 1000;
            DecodeMilliseconds += milliseconds;
            LongestDecodeMilliseconds = Math.Max(LongestDecodeMilliseconds, milliseconds);
        }
    }

    static void Release(Entry entry)
    {
        if (entry.Sprite is { } sprite) Device.Release(sprite);
        Store(entry, null);
    }

    /// <summary>One picture of the cache.</summary>
    internal sealed class Entry
    {
        public required string Key { get; init; }
        public required string Path { get; init; }
        public required bool Thumbnail { get; init; }
        public bool Stale { get; set; }
        public Sprite? Sprite { get; set; }
        public long Bytes { get; set; }
        public long Touch { get; set; }
        public int Pins { get; set; }
        public int Priority { get; set; }
        public float RetryAt { get; set; }
        public Task<byte[]>? Read { get; set; }
        public byte[]? WebBytes { get; set; }
        public bool Pending { get; set; }
        public bool ReadStarted { get; set; }
        public List<Action<Sprite?>> Waiters { get; } = [];
    }

    /// <summary>Keeps a picture in memory until it is disposed.</summary>
    public sealed class Lease : IDisposable
    {
        readonly Action<Sprite?> callback;
        Entry? entry;

        internal Lease(Entry? entry, Action<Sprite?> callback) => (this.entry, this.callback) = (entry, callback);

        public void Dispose()
        {
            // A second Dispose does nothing; otherwise Pins would drop twice and could free a
            // picture that another lease holds.
            if (entry is null) return;
            entry.Waiters.Remove(callback);
            entry.Pins--;
            entry = null;
        }
    }
}
