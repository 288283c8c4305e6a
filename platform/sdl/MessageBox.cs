using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace VeskaTcg.Platform;

/// <summary>Tells the player something where there is no window of the game's own.</summary>
public static unsafe class MessageBox
{
    /// <summary>Returns when she has read it, or at once where there is no display.</summary>
    public static void Show(string title, string text)
    {
        // Without this library, which few systems lack, SDL crashes in looking for the middle of the screen.
        if (OperatingSystem.IsLinux() && !NativeLibrary.TryLoad("libXrandr.so.2", out _)) return;
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION, title, text, null);
    }
}
