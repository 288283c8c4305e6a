using System.Numerics;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace VeskaTcg.Platform;

/// <summary>The real window: shows every frame, and reports what the player does.</summary>
public sealed unsafe partial class SdlWindow : IWindow, IClipboard, ILinkOpener, IDisposable
{
    const long CacheBytes = 128L << 20;

    static readonly TimeSpan AnswerPause = TimeSpan.FromMilliseconds(50);

    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;
    readonly GRContext gpu;
    KeptFrame? frame;
    readonly LastingView view = new();
    bool isStale;
    readonly bool offscreen;
    bool closed;

    /// <summary>When the system has told the program to end, in milliseconds; 0 while it hasn't.</summary>
    ulong endAsked;

    /// <param name="title">What stands above the window.</param>
    /// <param name="width">In pixels.</param>
    /// <param name="height">In pixels.</param>
    /// <param name="offscreen">Draws into memory: needs OpenGL, but no display.</param>
    /// <exception cref="PlatformNotSupportedException">There is no display, or it can't draw; the message says why.</exception>
    public SdlWindow(string title, int width, int height, bool offscreen = false)
    {
        NativeMemory.ReturnLargeBlocks();
        this.offscreen = offscreen;
        if (offscreen) SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
        SDL_SetAppMetadata(title, null, null);
        // Touches arrive as touches; a made-up mouse beside them would click twice.
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
        // Text fields show what is being composed; the system adds its list of suggestions.
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition");
        // Closing the window may ask something first, so it isn't the end yet.
        SDL_SetHint(SDL_HINT_QUIT_ON_LAST_WINDOW_CLOSE, "0");
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw NoWindowHere("there is no display");
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        window = SDL_CreateWindow(title, width, height,
            SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        if (window is null) throw NoWindowHere("the window can't be opened");
        context = SDL_GL_CreateContext(window);
        if (context is null) throw NoWindowHere("the display has no OpenGL 3.3");
        // The plain way finds GLX, Windows and macOS by itself; only EGL has to be asked through the window.
        using var gl = GRGlInterface.Create() ?? GRGlInterface.CreateOpenGl(name => SDL_GL_GetProcAddress(name));
        gpu = (gl is null ? null : GRContext.CreateGl(gl)) ?? throw NoWindowHere("OpenGL does not answer");
        gpu.SetResourceCacheLimit(CacheBytes);
        GpuResources.InUse = true;
        DrawsInSoftware = SoftwareRenderers.Any(Graphics.Contains);
        SDL_SetWindowMinimumSize(window, 640, 360);
        Sound = offscreen ? new SilentDevice() : SdlSound.Open();
        VSync = true;
        FitScreen();
    }

    /// <summary>What the window shows. The program's services take it over.</summary>
    public Screen Screen { get; } = new();

    /// <summary>The computer's sound card, or silence when it has none.</summary>
    public ISoundDevice Sound { get; }

    /// <summary>Drives the game frame by frame until it ends, and returns its exit code.</summary>
    public int Run()
    {
        // Ctrl+C, the end of the player's session, and a terminal that is closed.
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, EndInOrder);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, EndInOrder);
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, EndInOrder);
        while (App.ExitCode is null) RunFrame();
        // The system takes a window that answers nothing for frozen.
        while (!App.LastWords.Wait(AnswerPause))
        {
            ReadEvents();
            Present();
        }
        return App.ExitCode.Value;
    }

    /// <summary>The next frame ends the program. Where none comes, a later signal does so on the spot.</summary>
    void EndInOrder(PosixSignalContext signal)
    {
        const ulong Patience = 10_000;
        var now = SDL_GetTicks();
        var first = Interlocked.CompareExchange(ref endAsked, now, 0);
        signal.Cancel = first == 0 || now < first + Patience;
    }

    /// <summary>Waits until a frame is due, lets the game take its step, and shows it.</summary>
    public void RunFrame()
    {
        var passed = WaitForFrame();
        if (Interlocked.Read(ref endAsked) != 0) App.Quit();
        ReadEvents();
        App.Step(passed);
        if (IsHidden) return;
        Draw();
        Present();
    }

    /// <summary>Draws what has changed in the tree, behind what is still shown.</summary>
    public void Draw()
    {
        if (!view.Refresh(frame!.Surface.Canvas, gpu)) return;
        isStale = true;
        gpu.Flush();
    }

    /// <summary>Shows what was drawn last, once it is finished; a window that shows it already stays as it is.</summary>
    public void Present()
    {
        if (!isStale) return;
        isStale = false;
        // What the window held is lost once it was shown, so it gets the whole picture again.
        frame!.Show();
        SDL_GL_SwapWindow(window);
        // A display waits for the picture; without one, the next frame would pay for this one.
        if (offscreen) gpu.Submit(synchronous: true);
    }

    public void Dispose()
    {
        if (closed) return;
        closed = true;
        (Sound as SdlSound)?.Close();
        frame?.Dispose();
        gpu.Dispose();
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_Quit();
    }

    static PlatformNotSupportedException NoWindowHere(string reason)
    {
        var detail = SDL_GetError();
        SDL_Quit();
        return new($"The game can't open its window: {reason}{(string.IsNullOrEmpty(detail) ? "" : $" ({detail})")}.");
    }

    /// <summary>Makes the frame and the screen as large as the window.</summary>
    void FitScreen()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        SDL_Rect safe;
        SDL_GetWindowSafeArea(window, &safe);
        var density = Density;
        frame?.Dispose();
        frame = new(gpu, Math.Max(1, width), Math.Max(1, height));
        view.Forget();
        Screen.Resize(width, height,
            new Rect(safe.x * density, height - (safe.y + safe.h) * density, safe.w * density, safe.h * density));
    }

    /// <summary>Pixels for one unit in which the system measures windows.</summary>
    float Density => SDL_GetWindowPixelDensity(window) is > 0 and var density ? density : 1;

    Vector2 ToScreen(float x, float y) => new(x * Density, Screen.Height - y * Density);
}
