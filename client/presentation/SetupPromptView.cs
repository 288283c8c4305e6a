/*
 * Keeps the instruction, an optional pending text and whether the player may go on, and passes a
 * press on as ContinueClicked. ShowCancel is the same as Show with the button.
 */
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Tells the player what to do, and carries the button that goes on.</summary>
public sealed class SetupPromptView : Component
{
    public event Action? ContinueClicked;

    public string Text { get; private set; } = "";
    public string? Pending { get; private set; }
    public bool CanContinue { get; private set; }

    /// <summary>
    /// A new instruction also drops the pending text of the one before.
    /// </summary>
    public void Show(string text, bool withContinue) => (Text, Pending, CanContinue) = (text, null, withContinue);

    public void ShowCancel(string text) => Show(text, withContinue: true);

    public void SetPending(string text) => Pending = text;

    public void ClearPending() => Pending = null;

    public void SetResolving(bool on) { }

    /// <summary>
    /// Text stays as it was; only the pending text and the button go.
    /// </summary>
    public void Hide() => (Pending, CanContinue) = (null, false);

    public void Press() => ContinueClicked?.Invoke();
}
