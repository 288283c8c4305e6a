using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Shows the phase and whose turn it is, and keeps the turn's clock.</summary>
public sealed class PhaseHudView : Component
{
    public event Action? TimedOut;

    public static string LabelFor(Phase phase) => phase.ToString();

    public void Set(Phase phase, bool isMyTurn, int turnNumber) { }

    public void BeginTurn() { }

    public void StopClock() { }

    public IDisposable BeginRefundableWait() => new Ticket();

    internal void EndTurnByClock() => TimedOut?.Invoke();

    sealed class Ticket : IDisposable
    {
        public void Dispose() { }
    }
}
