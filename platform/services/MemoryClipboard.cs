namespace VeskaTcg.Platform;

/// <summary>A clipboard of our own, for when no window gives one.</summary>
public sealed class MemoryClipboard : IClipboard
{
    public string Text { get; set; } = "";
}
