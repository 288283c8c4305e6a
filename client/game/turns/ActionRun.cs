using System.Collections;
using VeskaTcg.Platform;

namespace VeskaTCG.Game;

/// <summary>One long step of the match, with the routines it is made of.</summary>
sealed class ActionRun
{
    public Routine? Handle { get; set; }
    public bool Cancelled { get; set; }
    public Stack<IEnumerator> Stack { get; } = [];

    /// <summary>One of its routines is in the middle of a step.</summary>
    public bool IsStepping { get; set; }

    /// <summary>Lets every routine put things in order, the innermost first.</summary>
    public void Dispose()
    {
        while (Stack.TryPop(out var routine))
        {
            try
            {
                (routine as IDisposable)?.Dispose();
            }
            catch (Exception failure)
            {
                Log.Error("[TurnController] The clean-up of an action failed", failure);
            }
        }
    }
}
