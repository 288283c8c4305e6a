namespace VeskaTcg.Platform;

/// <summary>A key that went down or came up.</summary>
public readonly record struct KeyEvent(Key Key, bool Down = true, KeyModifiers Modifiers = KeyModifiers.None, bool Repeat = false)
{
    public bool Shift => (Modifiers & KeyModifiers.Shift) != 0;

    /// <summary>The key for commands: Control, or Command on a Mac.</summary>
    public bool Command => (Modifiers & KeyModifiers.Command) != 0;
}
