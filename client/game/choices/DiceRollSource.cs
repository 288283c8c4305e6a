using VeskaTcg.Engine.Abilities;
using VeskaTcg.Platform;

namespace VeskaTCG.Game;

/// <summary>Lets everyone see a die before the effect that rolled it goes on.</summary>
public sealed class DiceRollSource : IDiceObserver
{
    [ThreadStatic] static Action<Request>? operationObserved;

    readonly RequestSlot<Request> slot = new();

    /// <summary>Told about every roll of this thread, and takes it over into what the board will show.</summary>
    public static Action<Request>? OperationObserved
    {
        get => operationObserved;
        set => operationObserved = value;
    }

    /// <summary>Whether an effect waits until its die was seen.</summary>
    public bool Interactive
    {
        get => slot.IsOpen;
        set => slot.IsOpen = value;
    }

    /// <summary>How long an effect waits for somebody to take notice of its die.</summary>
    public int TimeoutMs { get; set; } = 5000;

    public void Rolled(int value, int natural)
    {
        var roll = new Request { Value = value, Natural = natural };
        // Recorded first: once the die lies there, the main thread may show everything up to it.
        Observe(roll);
        if (!slot.PostAndStandStill(roll))
        {
            slot.Post(roll);
            return;
        }
        if (roll.WaitUntilDone(TimeoutMs)) return;
        // Nobody has seen it: on with the effect. Whoever has taken it lets the effect go on, however long it is shown.
        if (slot.Withdraw(roll)) roll.Complete();
        else roll.WaitUntilDone(-1);
    }

    /// <summary>The roll that nobody has taken yet.</summary>
    public Request? PeekPending() => slot.Peek();

    public Request? TakePending() => slot.Take();

    public static void Done(Request? request) => request?.Complete();

    public void CancelPending() => slot.CancelAll();

    static void Observe(Request roll)
    {
        if (OperationObserved is not { } observe) return;
        roll.InPresentation = true;
        try
        {
            observe(roll);
        }
        catch (Exception failure)
        {
            Log.Warning("A die could not be put among what the board shows", failure);
            roll.InPresentation = false;
        }
    }

    /// <summary>One die.</summary>
    public sealed class Request : EffectRequest
    {
        public int Value { get; init; }

        /// <summary>What the die itself showed.</summary>
        public int Natural { get; init; }

        /// <summary>Whether an ability changed what the die showed.</summary>
        public bool Replaced => Value != Natural;

        /// <summary>The die comes with everything else that the effect did.</summary>
        public bool InPresentation { get; set; }
    }
}
