namespace VeskaTcg.Platform;

public abstract partial class Component
{
    /// <summary>The pointer came over this node or something in it.</summary>
    protected internal virtual void OnPointerEnter(PointerEvent pointer) { }

    protected internal virtual void OnPointerExit(PointerEvent pointer) { }

    /// <summary>A button or finger went down here.</summary>
    protected internal virtual void OnPress(PointerEvent pointer) { }

    /// <summary>The button or finger that went down here came up, wherever it is now.</summary>
    protected internal virtual void OnRelease(PointerEvent pointer) { }

    /// <summary>Pressed and released here, without a drag between.</summary>
    protected internal virtual void OnClick(PointerEvent pointer) { }

    protected internal virtual void OnScroll(PointerEvent pointer) { }

    protected internal virtual void OnDragBegin(PointerEvent pointer) { }

    protected internal virtual void OnDrag(PointerEvent pointer) { }

    protected internal virtual void OnDragEnd(PointerEvent pointer) { }

    /// <summary>This node became the selected element.</summary>
    protected internal virtual void OnSelected() { }

    protected internal virtual void OnDeselected() { }

    /// <summary>A key went down (or repeats) while this node is the selected element.</summary>
    protected internal virtual void OnKey(KeyEvent key) { }

    /// <summary>Text was typed or composed while this node is the selected element.</summary>
    protected internal virtual void OnText(TextEvent text) { }
}
