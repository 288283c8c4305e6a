using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Says again what the match waits for, when somebody clicks where nothing can be done.</summary>
public sealed class PendingActionReminder : Component
{
    /// <summary>While this button can be used, a click on it needs no reminder.</summary>
    public Button? BlockedButton { get; set; }

    protected override void OnClick(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Primary && BlockedButton is not { Interactable: true }) PendingActionView.Flash();
    }
}
