using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>Tells somebody else when the pointer comes and goes.</summary>
public sealed class PointerRelay : Component
{
    public Action? Entered { get; set; }
    public Action? Exited { get; set; }

    protected override void OnPointerEnter(PointerEvent pointer) => Entered?.Invoke();

    protected override void OnPointerExit(PointerEvent pointer) => Exited?.Invoke();
}
