using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Tells the player how the match ended.</summary>
public sealed class MatchResultView : Component
{
    /// <summary>Builds the overlay over a board layer of 1920 by 1080.</summary>
    public static MatchResultView Create(Node layer) => new Node("MatchResult", layer).Stretch().Add<MatchResultView>();

    public event Action? Closed;

    public bool IsShowing { get; private set; }

    public void Show(string heading, string reason, bool won) => IsShowing = true;

    public void Hide() => IsShowing = false;

    public void RaiseClosed()
    {
        IsShowing = false;
        Closed?.Invoke();
    }
}
