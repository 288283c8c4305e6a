namespace VeskaTcg.Platform;

/// <summary>Does something when it is clicked.</summary>
public sealed class Button : Control
{
    /// <summary>What a click does. Add to it with +=, or set it to replace everything.</summary>
    public Action? Click { get; set; }

    protected internal override void OnClick(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Primary && IsUsable)
            Click?.Invoke();
    }
}
