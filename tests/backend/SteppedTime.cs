namespace VeskaTcg.Tests.Backend;

/// <summary>Time that passes second by second, when the test says so. Only its timers run by themselves, and faster than real ones.</summary>
sealed class SteppedTime : TimeProvider
{
    const int Hurry = 100;

    long now = 1;

    public override long TimestampFrequency => 1;

    public override long GetTimestamp() => Interlocked.Read(ref now);

    public void Pass(int seconds) => Interlocked.Add(ref now, seconds);

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) =>
        base.CreateTimer(callback, state, dueTime / Hurry, period / Hurry);
}
