namespace VeskaTCG.Game;

/// <summary>Where an effect leaves its one request, and the main thread finds it.</summary>
sealed class RequestSlot<T> where T : EffectRequest
{
    readonly Lock gate = new();
    T? pending;
    T? displayed;
    volatile bool isOpen;

    /// <summary>Whether anybody takes requests. Otherwise no effect waits here.</summary>
    public bool IsOpen
    {
        get => isOpen;
        set => isOpen = value;
    }

    public T? Peek()
    {
        lock (gate) return pending;
    }

    public T? Take()
    {
        lock (gate)
        {
            if (pending is not { } taken) return null;
            pending = null;
            taken.IsClaimed = true;
            return displayed = taken;
        }
    }

    /// <summary>Leaves a request for which nobody waits here.</summary>
    public void Post(T request)
    {
        lock (gate) pending = request;
    }

    /// <summary>Leaves a request for which this thread is about to wait: the match stands still from now on. False when nobody would ever answer.</summary>
    public bool PostAndStandStill(T request)
    {
        lock (gate)
        {
            if (!isOpen) return false;
            pending = request;
            EffectWorker.Asks(request);
            return true;
        }
    }

    /// <summary>False when the main thread has it already.</summary>
    public bool Withdraw(T request)
    {
        lock (gate)
        {
            if (pending == request) pending = null;
            return !request.IsClaimed;
        }
    }

    /// <summary>Closes the slot. Whoever waits here is thrown out, and nobody begins to wait any more.</summary>
    public void CancelAll()
    {
        T? untaken, taken;
        lock (gate)
        {
            isOpen = false;
            (untaken, taken) = (pending, displayed);
            pending = displayed = null;
        }
        untaken?.Cancel();
        taken?.Cancel();
    }

    /// <summary>Asks and waits. Returns the answered request, or none when no answer came in time; throws when the match ended meanwhile.</summary>
    public T? Ask(T request, int timeoutMs)
    {
        if (WebReplay.Running) return AskAgain(request);
        if (!PostAndStandStill(request)) return null;
        if (!request.WaitUntilDone(timeoutMs) && request.Expire())
        {
            Withdraw(request);
            return null;
        }
        return request.Cancelled ? throw new OperationCanceledException() : request;
    }

    T AskAgain(T request)
    {
        if (WebReplay.TryNext(out var answered)) return (T)answered;
        Post(request);
        throw WebReplay.Wait(request);
    }
}
