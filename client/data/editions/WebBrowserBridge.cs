using VeskaTcg.Platform;

namespace VeskaTCG.Settings;

/// <summary>The game's side of a web page that holds it: the clipboard, and picking a file. This program has no such page.</summary>
public sealed class WebBrowserBridge : Component
{
    /// <summary>The node to which a page sends its messages.</summary>
    public const string ObjectName = "QrxBrowserBridge";

    public static bool InBrowser => false;

    /// <summary>Who waits for the text of a file that the page lets the player pick.</summary>
    internal Action<string>? PendingFile { get; set; }

    /// <summary>A start hook, after the first scene. Without a page nobody would speak to the bridge, so none is made.</summary>
    public static void Boot()
    {
    }

    public static void Copy(string? text) => App.Clipboard.Text = text ?? "";

    /// <summary>Whether the page shows its file picker; only then is the file's text told later.</summary>
    public static bool PickTextFile(Action<string> done) => false;

    /// <summary>The player has pasted something in the page.</summary>
    public void OnBrowserPaste(string? text)
    {
        if (string.IsNullOrEmpty(text)) return;
        Copy(text);
        if (Selection.Current?.Get<TextField>() is not { IsEditing: true } field) return;
        if (!field.Multiline) Copy(text.Replace("\r\n", " ").Replace('\n', ' ').Replace('\r', ' '));
        Input.Send(new KeyEvent(Key.V, Modifiers: KeyModifiers.Command));
        Input.Send(new KeyEvent(Key.V, Down: false));
    }

    /// <summary>The player has picked a file in the page.</summary>
    public void OnBrowserFile(string text)
    {
        (var waiting, PendingFile) = (PendingFile, null);
        waiting?.Invoke(text);
    }
}
