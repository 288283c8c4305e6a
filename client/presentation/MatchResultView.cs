/*
 * Keeps a flag for whether the result is up. Close lowers it before it raises Closed, so a handler
 * already reads IsShowing as false; Hide raises nothing.
 */
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Tells the player how the match ended.</summary>
public sealed class MatchResultView : Component
{
    public event Action? Closed;

    public bool IsShowing { get; private set; }

    public void Show(string heading, string reason, bool won) => IsShowing = true;

    public void Hide() => IsShowing = false;

    public void Close()
    {
        IsShowing = false;
        Closed?.Invoke();
    }
}
