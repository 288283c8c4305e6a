using System.Collections;
using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Everything the board still has to show. What touches the same card or pile comes one after the other, the rest side by side.</summary>
public sealed class PresentationSequence
{
    const int MostHistory = 256;

    readonly List<Job> jobs = [];
    readonly Queue<PresentationOccurrence> history = [];
    long next;
    int epoch;

    public event Action<PresentationOccurrence>? Started;
    public event Action<PresentationOccurrence>? Completed;

    /// <summary>What waits to be shown, or is being shown.</summary>
    public int PendingCount => jobs.Count;

    /// <summary>What was shown last, oldest first.</summary>
    public PresentationOccurrence[] History => history.Select(VisibleOccurrence).ToArray();

    /// <summary>The occurrence as anybody may know it.</summary>
    public static PresentationOccurrence VisibleOccurrence(PresentationOccurrence occurrence) =>
        occurrence.Visibility == PresentationVisibility.Hidden ? occurrence with { Source = "", Instance = 0 } : occurrence;

    public PresentationOccurrence Capture(
        string action, string source, int instance, string origin, string destination, int amount, Vector2 from, Vector2 to,
        PresentationVisibility visibility) =>
        new(++next, action, source, instance, origin, destination, amount, from, to, visibility);

    /// <summary>Shows something as soon as nothing before it has to do with the same cards or piles.</summary>
    /// <param name="occurrence">What is shown.</param>
    /// <param name="resources">The names of those cards and piles.</param>
    /// <param name="render">Makes the routine that shows it.</param>
    /// <param name="cleanup">Called once, however it ends.</param>
    public IEnumerator Run(PresentationOccurrence occurrence, IEnumerable<string>? resources, Func<IEnumerator?>? render, Action? cleanup)
    {
        var generation = epoch;
        var job = new Job(occurrence, resources, cleanup);
        var nest = new Stack<IEnumerator>();
        jobs.Add(job);
        try
        {
            while (generation == epoch && IsHeldBack(job)) yield return null;
            if (generation != epoch) yield break;
            Start(job);
            Begin(nest, render);
            while (generation == epoch && nest.TryPeek(out var top))
                if (Advance(nest, top)) yield return top.Current;
        }
        finally
        {
            Unwind(nest);
            job.Clean();
            jobs.Remove(job);
            if (job.HasStarted && generation == epoch) Notify(Completed, occurrence);
        }
    }

    public void CancelAll()
    {
        epoch++;
        foreach (var job in jobs.ToArray()) job.Clean();
        jobs.Clear();
    }

    bool IsHeldBack(Job job)
    {
        if (job.Resources.Count == 0) return false;
        foreach (var earlier in jobs)
        {
            if (earlier == job) return false;
            if (earlier.Resources.Overlaps(job.Resources)) return true;
        }
        return false;
    }

    void Start(Job job)
    {
        job.HasStarted = true;
        history.Enqueue(job.Event);
        if (history.Count > MostHistory) history.Dequeue();
        Notify(Started, job.Event);
    }

    static void Begin(Stack<IEnumerator> nest, Func<IEnumerator?>? render)
    {
        try
        {
            if (render?.Invoke() is { } routine) nest.Push(routine);
        }
        catch (Exception failure)
        {
            Log.Warning($"[Presentation] Renderer failed: {failure.Message}");
        }
    }

    /// <summary>True when the routine hands out something to wait for.</summary>
    static bool Advance(Stack<IEnumerator> nest, IEnumerator top)
    {
        try
        {
            if (top.MoveNext())
            {
                if (top.Current is not IEnumerator inner) return true;
                nest.Push(inner);
                return false;
            }
            nest.Pop();
            (top as IDisposable)?.Dispose();
        }
        catch (Exception failure)
        {
            Log.Warning($"[Presentation] Skipping failed effect: {failure.Message}");
            Unwind(nest);
        }
        return false;
    }

    static void Unwind(Stack<IEnumerator> nest)
    {
        while (nest.TryPop(out var routine))
        {
            try
            {
                (routine as IDisposable)?.Dispose();
            }
            catch (Exception failure)
            {
                Log.Warning(failure.Message);
            }
        }
    }

    static void Notify(Action<PresentationOccurrence>? observers, PresentationOccurrence occurrence)
    {
        if (observers is null) return;
        var visible = VisibleOccurrence(occurrence);
        foreach (var observer in observers.GetInvocationList().Cast<Action<PresentationOccurrence>>())
        {
            try
            {
                observer(visible);
            }
            catch (Exception failure)
            {
                Log.Warning($"[Presentation] Observer: {failure.Message}");
            }
        }
    }

    sealed class Job(PresentationOccurrence occurrence, IEnumerable<string>? resources, Action? cleanup)
    {
        bool isClean;

        public PresentationOccurrence Event { get; } = occurrence;
        public HashSet<string> Resources { get; } = new(resources ?? [], StringComparer.Ordinal);
        public bool HasStarted { get; set; }

        public void Clean()
        {
            if (isClean) return;
            isClean = true;
            try
            {
                cleanup?.Invoke();
            }
            catch (Exception failure)
            {
                Log.Warning($"[Presentation] Cleanup: {failure.Message}");
            }
        }
    }
}
