namespace VeskaTcg.Platform;

/// <summary>What the keys did in this frame, and whether somebody wants to be typed to.</summary>
public static class Keyboard
{
    static readonly HashSet<Key> Held = [];
    static readonly HashSet<Key> Fresh = [];

    /// <summary>Whether the input method should be open.</summary>
    public static bool IsTyping { get; internal set; }

    /// <summary>Where the typed text appears, in screen pixels from the lower-left corner, so that suggestions can stand beside it.</summary>
    public static Rect TypingArea { get; internal set; }

    public static bool IsDown(Key key) => Held.Contains(key);

    /// <summary>Whether the key went down since the last frame; holding it does not repeat this.</summary>
    public static bool WentDown(Key key) => Fresh.Contains(key);

    internal static void BeginFrame() => Fresh.Clear();

    internal static void Note(KeyEvent key)
    {
        if (!key.Down)
            Held.Remove(key.Key);
        else if (Held.Add(key.Key) || !key.Repeat)
            Fresh.Add(key.Key);
    }

    internal static void Clear()
    {
        Held.Clear();
        Fresh.Clear();
        IsTyping = false;
    }
}
