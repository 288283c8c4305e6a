using System.Collections.Concurrent;

namespace VeskaTcg.Platform;

/// <summary>
/// What lives in the graphics card's memory may only be freed on the thread that draws, and not by the garbage
/// collector's own. So it is held here until its owner lets go, and freed at the next frame.
/// </summary>
static class GpuResources
{
    static readonly ConcurrentDictionary<IDisposable, bool> Held = new(ReferenceEqualityComparer.Instance as IEqualityComparer<IDisposable>);
    static readonly ConcurrentQueue<IDisposable> Retired = new();

    /// <summary>Whether there is a graphics card's context at all. Plain memory may be freed anywhere.</summary>
    public static bool InUse { get; set; }

    public static T Hold<T>(T resource) where T : IDisposable
    {
        Held[resource] = true;
        return resource;
    }

    public static void Retire(IDisposable? resource)
    {
        if (resource is null) return;
        if (InUse) Retired.Enqueue(resource);
        else Free(resource);
    }

    /// <summary>Frees what has been let go. Called by whoever draws, before a frame.</summary>
    public static void Collect()
    {
        while (Retired.TryDequeue(out var resource)) Free(resource);
    }

    static void Free(IDisposable resource)
    {
        Held.TryRemove(resource, out _);
        resource.Dispose();
    }
}
