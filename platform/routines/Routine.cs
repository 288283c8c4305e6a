using System.Collections;

namespace VeskaTcg.Platform;

/// <summary>A running step routine: the handle to stop it or to wait for it.</summary>
public sealed class Routine
{
    readonly Stack<IEnumerator> nest = [];
    readonly Node? owner;
    object? awaited;
    long handedOut;
    bool waiting;
    bool stepping;

    internal Routine(Component? component, Node? owner, IEnumerator body)
    {
        Component = component;
        this.owner = owner;
        nest.Push(body);
    }

    /// <summary>Whether it has neither ended nor been stopped.</summary>
    public bool IsRunning { get; private set; } = true;

    internal Component? Component { get; }
    internal Node? Owner => owner;

    /// <summary>Ends it here. Its clean-up steps run, those of the routines inside it first.</summary>
    public void Stop()
    {
        IsRunning = false;
        if (!stepping)
            Dispose();
    }

    /// <summary>Goes on if what it waits for has come.</summary>
    internal void Resume()
    {
        if (stepping || owner is { Gone: true } || Component is { Gone: true })
            return;
        stepping = true;
        try
        {
            while (IsRunning && IsReady())
                Step();
        }
        catch (Exception failure)
        {
            Log.Error($"A routine of \"{owner?.Path ?? "the program"}\" failed", failure);
            IsRunning = false;
        }
        finally
        {
            stepping = false;
            if (!IsRunning)
                Dispose();
        }
    }

    void Step()
    {
        waiting = false;
        var top = nest.Peek();
        if (!top.MoveNext())
        {
            nest.Pop();
            (top as IDisposable)?.Dispose();
            IsRunning &= nest.Count > 0;
            return;
        }
        if (top.Current is IEnumerator inner)
        {
            nest.Push(inner);
            return;
        }
        awaited = top.Current;
        waiting = true;
        handedOut = Clock.Frame;
    }

    // Even a wait that is over at once takes a frame: a loop of such waits must not stop the game.
    bool IsReady() => !waiting || Clock.Frame > handedOut && awaited switch
    {
        null => true,
        Wait wait => wait.IsOver,
        Task task => task.IsCompleted,
        Routine routine => !routine.IsRunning,
        _ => throw new InvalidOperationException($"A routine cannot wait for {awaited.GetType()}"),
    };

    void Dispose()
    {
        while (nest.TryPop(out var inner))
        {
            try
            {
                (inner as IDisposable)?.Dispose();
            }
            catch (Exception failure)
            {
                Log.Error($"The clean-up of a routine of \"{owner?.Path ?? "the program"}\" failed", failure);
            }
        }
    }
}
