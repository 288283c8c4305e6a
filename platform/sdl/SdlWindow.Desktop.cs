using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace VeskaTcg.Platform;

public sealed unsafe partial class SdlWindow
{
    /// <summary>Frames a second that are enough to follow a game from the corner of the eye.</summary>
    const int UnfocusedRate = 30;

    static readonly string[] SoftwareRenderers = ["llvmpipe", "softpipe", "Software", "Basic Render"];

    long lastFrame;

    public (int Width, int Height) Desktop
    {
        get
        {
            var mode = SDL_GetDesktopDisplayMode(SDL_GetDisplayForWindow(window));
            return mode is null ? (0, 0) : ((int)(mode->w * mode->pixel_density), (int)(mode->h * mode->pixel_density));
        }
    }

    public IReadOnlyList<(int Width, int Height)> Resolutions
    {
        get
        {
            using var modes = SDL_GetFullscreenDisplayModes(SDL_GetDisplayForWindow(window));
            var found = new List<(int, int)>();
            for (var i = 0; i < (modes?.Count ?? 0); i++) found.Add((modes![i].w, modes[i].h));
            return [.. found.Distinct().OrderDescending()];
        }
    }

    public ScreenMode Mode { get; private set; }

    public int FrameCap { get; set; }

    public bool VSync
    {
        get;
        set
        {
            field = value;
            SDL_GL_SetSwapInterval(value ? 1 : 0);
        }
    }

    public string Title
    {
        get => SDL_GetWindowTitle(window) ?? "";
        set => SDL_SetWindowTitle(window, value);
    }

    public string Graphics
    {
        get
        {
            const uint Renderer = 0x1F01;
            var getString = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString");
            return getString is null ? "" : Marshal.PtrToStringUTF8((nint)getString(Renderer)) ?? "";
        }
    }

    public bool DrawsInSoftware { get; }

    string IClipboard.Text
    {
        get => SDL_GetClipboardText() ?? "";
        set
        {
            if (!SDL_SetClipboardText(value)) Log.Warning($"The clipboard does not take the text: {SDL_GetError()}");
        }
    }

    public void SetMode(ScreenMode mode, int width, int height)
    {
        Mode = mode;
        if (mode == ScreenMode.ExclusiveFullScreen)
        {
            SDL_DisplayMode closest;
            var found = SDL_GetClosestFullscreenDisplayMode(SDL_GetDisplayForWindow(window), width, height, 0, true, &closest);
            SDL_SetWindowFullscreenMode(window, found ? &closest : null);
        }
        else SDL_SetWindowFullscreenMode(window, null);
        SDL_SetWindowFullscreen(window, mode is ScreenMode.ExclusiveFullScreen or ScreenMode.FullScreenWindow);
        if (mode == ScreenMode.MaximizedWindow) SDL_MaximizeWindow(window);
        if (mode == ScreenMode.Windowed)
        {
            SDL_RestoreWindow(window);
            SDL_SyncWindow(window);
            PlaceInTheMiddle(width / Density, height / Density);
        }
        SDL_SyncWindow(window);
    }

    /// <summary>The window and its frame stay within the part of the display that task bars leave free, if need be a little smaller.</summary>
    void PlaceInTheMiddle(float width, float height)
    {
        SDL_Rect free;
        if (!SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window), &free))
        {
            SDL_SetWindowSize(window, (int)width, (int)height);
            return;
        }
        int top = 0, left = 0, bottom = 0, right = 0;
        SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right);
        var (roomWidth, roomHeight) = (free.w - left - right, free.h - top - bottom);
        var scale = Math.Min(1, Math.Min(roomWidth / width, roomHeight / height));
        var (w, h) = ((int)(width * scale), (int)(height * scale));
        SDL_SetWindowSize(window, w, h);
        SDL_SetWindowPosition(window, free.x + left + (roomWidth - w) / 2, free.y + top + (roomHeight - h) / 2);
    }

    bool ILinkOpener.Open(Uri address)
    {
        if (SDL_OpenURL(address.AbsoluteUri)) return true;
        Log.Warning($"The browser does not open {address.Host}: {SDL_GetError()}");
        return false;
    }

    bool IsHidden => (SDL_GetWindowFlags(window) & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_HIDDEN)) != 0;

    int RefreshRate
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
            return mode is not null && mode->refresh_rate >= 1 ? (int)mode->refresh_rate : 60;
        }
    }

    /// <summary>Sleeps until the next frame is due, and says how many seconds have passed since the last one.</summary>
    double WaitForFrame()
    {
        const long Second = 1_000_000_000;
        const double Longest = 0.25;
        // A hidden window needs no speed. And some displays don't wait, whatever they are told.
        var cap = IsHidden ? 15 : VSync ? RefreshRate * 5 / 4 : FrameCap;
        if (!App.HasFocus && cap is 0 or > UnfocusedRate) cap = UnfocusedRate;
        var now = (long)SDL_GetTicksNS();
        if (lastFrame == 0) lastFrame = now - Second / 60;
        if (cap > 0 && now < lastFrame + Second / cap)
        {
            SDL_DelayPrecise((ulong)(lastFrame + Second / cap - now));
            now = (long)SDL_GetTicksNS();
        }
        var passed = (now - lastFrame) / (double)Second;
        lastFrame = now;
        // After a long pause the game goes on where it was, instead of jumping ahead.
        return Math.Min(passed, Longest);
    }
}
