using System.Diagnostics;
using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Client;

/// <summary>Lets frames pass while other threads, or other programs, do their part.</summary>
public static class Frames
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    /// <param name="seconds">How long each frame takes for the game.</param>
    public static void Until(Func<bool> done, double seconds = 1 / 60d)
    {
        for (var waited = Stopwatch.StartNew(); !done(); Thread.Sleep(1))
        {
            Assert.True(waited.Elapsed < Patience, "It was waited for in vain.");
            App.Step(seconds);
        }
    }
}
