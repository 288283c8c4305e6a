using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

/// <summary>Lights a button from behind while it is pointed at, held, selected, chosen, or can be used to go on.</summary>
public sealed class ButtonSelectionFeedback : Component
{
    bool chosen;
    bool available;

    public static ButtonSelectionFeedback? Attach(Button? button) => button.IsAlive() ? button.Node.GetOrAdd<ButtonSelectionFeedback>() : null;

    /// <summary>Marks the button as the chosen one of a set.</summary>
    public static void SetChosen(Button? button, bool selected)
    {
        if (Attach(button) is { } feedback) feedback.chosen = selected;
    }

    /// <summary>Marks the button as something the player can do now.</summary>
    public static void SetAvailable(Button? button, bool on)
    {
        if (Attach(button) is { } feedback) feedback.available = on;
    }
}
