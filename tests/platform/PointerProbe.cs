/*
 * Turns pointer callbacks into lines of text such as "Card press", so a test can compare a whole
 * sequence at once. As it overrides the callbacks, its node counts as one that answers.
 */
using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Platform;

/// <summary>Writes down what the pointer does to its node.</summary>
public sealed class PointerProbe : Component
{
    /// <summary>
    /// Can be replaced, so that several probes write to one list and the order between nodes shows.
    /// </summary>
    public List<string> Calls { get; set; } = [];

    protected override void OnPointerEnter(PointerEvent pointer) => Calls.Add($"{Node.Name} enter");
    protected override void OnPointerExit(PointerEvent pointer) => Calls.Add($"{Node.Name} exit");
    protected override void OnPress(PointerEvent pointer) => Calls.Add($"{Node.Name} press");
    protected override void OnRelease(PointerEvent pointer) => Calls.Add($"{Node.Name} release");
    protected override void OnClick(PointerEvent pointer) => Calls.Add($"{Node.Name} click {pointer.ClickCount}");
    protected override void OnDragBegin(PointerEvent pointer) => Calls.Add($"{Node.Name} begin");
    /// <summary>
    /// Notes the horizontal part alone: from x = 12 to 300 gives "drag 288".
    /// </summary>
    protected override void OnDrag(PointerEvent pointer) => Calls.Add($"{Node.Name} drag {pointer.Delta.X}");
    protected override void OnDragEnd(PointerEvent pointer) => Calls.Add($"{Node.Name} end");
}
