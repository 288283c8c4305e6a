using System.Diagnostics.CodeAnalysis;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

/// <summary>
/// Lets effects ask the players where there is only one thread, as in a web browser. An effect that needs an answer
/// is broken off; once the answer is there, the match goes back to where the effect began, and it runs again.
/// </summary>
/// <remarks>What an effect tells others while it runs is kept back until it has come to its end, so that it is told once.</remarks>
public static partial class WebReplay
{
    static Run? active;
    static Run? waiting;

    public static bool Enabled => !EffectRuntime.Threaded;

    /// <summary>An effect runs here right now, and no thread may wait for an answer.</summary>
    public static bool Running => active is not null;

    /// <summary>The running effect is on its way out, and will come by here again.</summary>
    public static bool IsLeaving => active is { Waiting: not null };

    /// <summary>Where the cards lay that an effect had looked at: "power", "life", "cheer" or "deck". Only while that look is shown.</summary>
    public static string? AnnouncedLookOrigin { get; private set; }

    /// <summary>Runs an effect at once. The task is done when the effect needed no answer.</summary>
    /// <param name="prepare">What must be so whenever the effect begins.</param>
    public static Task<T> Start<T>(GameState state, Func<T> body, Action? prepare)
    {
        var completion = new TaskCompletionSource<T>();
        Attempt(new()
        {
            State = state,
            Memento = StateMemento.Capture(state),
            Body = () =>
            {
                var result = body();
                return () => completion.SetResult(result);
            },
            Prepare = prepare,
            Fail = failure =>
            {
                if (failure is OperationCanceledException) completion.SetCanceled();
                else completion.SetException(failure);
            },
        });
        return completion.Task;
    }

    /// <summary>The request that was answered when the effect came by here before.</summary>
    public static bool TryNext([NotNullWhen(true)] out EffectRequest? answered)
    {
        answered = active is { } run && run.Next < run.Answered.Count ? run.Answered[run.Next++] : null;
        return answered is not null;
    }

    /// <summary>Breaks the running effect off until the request is answered; throw what this returns.</summary>
    public static Exception Wait(EffectRequest request)
    {
        active!.Waiting = request;
        return new Suspend();
    }

    /// <summary>Runs the effect again that waits for this request; other requests change nothing.</summary>
    public static void Answered(EffectRequest request)
    {
        if (waiting is not { } run || run.Waiting != request) return;
        waiting = null;
        run.Waiting = null;
        run.Answered.Add(request);
        run.Memento.Restore();
        Attempt(run);
    }

    /// <summary>Gives up the effect of this match that waits for an answer; false without one.</summary>
    public static bool Cancel(GameState? state)
    {
        if (waiting is not { } run || run.State != state) return false;
        waiting = null;
        run.Waiting = null;
        run.Fail(new OperationCanceledException());
        return true;
    }

    /// <summary>No failure, but an effect on its way out: let it pass.</summary>
    public static bool IsSuspend(Exception? failure) =>
        failure is Suspend or AggregateException { InnerException: Suspend };

    static void Attempt(Run run)
    {
        CardChoice.ForgetAnnounced();
        run.Next = 0;
        run.Prepare?.Invoke();
        var held = new Held(run);
        active = run;
        Action finish;
        try
        {
            finish = run.Body();
        }
        catch (Exception signal) when (IsSuspend(signal))
        {
            active = null;
            waiting = run;
            held.Drop();
            return;
        }
        catch (Exception failure)
        {
            finish = () => run.Fail(failure);
        }
        active = null;
        held.Release();
        finish();
    }

    /// <summary>One effect, from its first attempt to the one that comes to an end.</summary>
    sealed class Run
    {
        public required GameState State { get; init; }
        public required StateMemento Memento { get; init; }

        /// <summary>Runs the effect, and returns how to hand on its result.</summary>
        public required Func<Action> Body { get; init; }
        public Action? Prepare { get; init; }
        public required Action<Exception> Fail { get; init; }

        /// <summary>Every question so far, with its answer, in the order in which the effect asks.</summary>
        public List<EffectRequest> Answered { get; } = [];

        /// <summary>Which of the answers this attempt takes next.</summary>
        public int Next { get; set; }
        public EffectRequest? Waiting { get; set; }

        /// <summary>How many looks at cards the players have seen; later attempts look at the same ones first.</summary>
        public int PresentedLooks { get; set; }
    }

    sealed class Suspend() : Exception("WebReplay: esperando una respuesta");
}
