using VeskaTcg.Platform;

namespace VeskaTCG.Qa;

/// <summary>Says when the pointer comes and goes.</summary>
sealed class QaHover : Component
{
    public Action? Entered { get; set; }
    public Action? Exited { get; set; }

    protected override void OnPointerEnter(PointerEvent pointer) => Entered?.Invoke();

    protected override void OnPointerExit(PointerEvent pointer) => Exited?.Invoke();
}
