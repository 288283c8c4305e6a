namespace VeskaTCG.View;

/// <summary>Reminds the player of what the game waits for.</summary>
public static class PendingActionView
{
    static readonly Dictionary<object, string> Waiting = [];

    public static void Show(object owner, string text, int priority = 0) => Waiting[owner] = text;

    public static void Hide(object owner) => Waiting.Remove(owner);

    public static bool Flash() => Waiting.Count > 0;
}
