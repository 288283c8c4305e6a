using VeskaTcg.Engine.Abilities;

namespace VeskaTCG.Game;

/// <summary>Lets everyone see a die before the effect that rolled it goes on.</summary>
public sealed class DiceRollSource : IDiceObserver
{
    public bool Interactive { get; set; }
    public int TimeoutMs { get; set; } = 5000;

    public void Rolled(int value, int natural) { }

    public Request? PeekPending() => null;

    public Request? TakePending() => null;

    public static void Done(Request request) { }

    public void CancelPending() => Interactive = false;

    /// <summary>One die.</summary>
    public sealed class Request
    {
        public int Value { get; init; }
        public int Natural { get; init; }

        /// <summary>Whether an ability changed what the die showed.</summary>
        public bool Replaced => Value != Natural;
        public bool InPresentation { get; set; }
    }
}
