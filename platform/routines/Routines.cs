using System.Collections;

namespace VeskaTcg.Platform;

/// <summary>Everything that goes on step by step, from frame to frame.</summary>
public static class Routines
{
    static readonly List<Routine> Running = [];

    /// <summary>A routine that belongs to nobody and survives every change of scene.</summary>
    public static Routine Start(IEnumerator body) => Begin(new Routine(null, null, body));

    internal static Routine Start(Component component, IEnumerator body) => Begin(new Routine(component, component.Node, body));

    internal static Routine Start(Node node, IEnumerator body) => Begin(new Routine(null, node, body));

    internal static void StopOf(Component component)
    {
        for (var i = 0; i < Running.Count; i++)
            if (Running[i].Component == component)
                Running[i].Stop();
    }

    internal static void StopOf(Node node)
    {
        for (var i = 0; i < Running.Count; i++)
            if (Running[i].Owner == node)
                Running[i].Stop();
    }

    /// <summary>Resumes everyone who is due. Routines that start meanwhile have made their first step already.</summary>
    internal static void Run()
    {
        var count = Running.Count;
        for (var i = 0; i < count; i++)
            if (Running[i].IsRunning)
                Running[i].Resume();
        Running.RemoveAll(static routine => !routine.IsRunning);
    }

    internal static void Clear()
    {
        foreach (var routine in Running.ToArray())
            routine.Stop();
        Running.Clear();
    }

    static Routine Begin(Routine routine)
    {
        if (routine.Owner is { IsActive: false } owner)
        {
            Log.Warning($"\"{owner.Path}\" is not active and starts no routine");
            routine.Stop();
            return routine;
        }
        Running.Add(routine);
        routine.Resume();
        return routine;
    }
}
