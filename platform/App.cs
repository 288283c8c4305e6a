namespace VeskaTcg.Platform;

/// <summary>The running program: what the machine gives it, and the frame that drives everything.</summary>
public static class App
{
    static Services services = new();
    static bool hasBegun;

    static App()
    {
        // A routine may wait for a task without looking at its result.
        TaskScheduler.UnobservedTaskException += (_, lost) => Log.Error("A task failed and nobody looked at it", lost.Exception);
        // Only when told does Skia look at the processor, and then it draws faster wherever no graphics card does.
        SkiaSharp.SKGraphics.Init();
    }

    public static Screen Screen => services.Screen;
    public static IWindow Window => services.Window;
    public static IPreferences Preferences => services.Preferences;
    public static ISecrets Secrets => services.Secrets;
    public static Folders Folders => services.Folders;
    public static IClipboard Clipboard => services.Clipboard;

    /// <summary>What all sound comes out of; its volume is that of everything together.</summary>
    public static ISoundDevice Sound => services.Sound;

    public static IPackageInstaller? Installer => services.Installer;

    public static Device Device => services.Device;

    /// <summary>Whether the machine has a network at all, now.</summary>
    public static bool HasNetwork => services.HasNetwork();

    /// <summary>What the program will tell the system when it ends; none while it goes on.</summary>
    public static int? ExitCode { get; private set; }

    /// <summary>Whether the player's keys go to the game's window.</summary>
    public static bool HasFocus
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            FocusChanged.Tell(value, "the focus");
        }
    } = true;

    public static event Action<bool>? FocusChanged;

    /// <summary>Raised once, before the program ends; the last chance to save.</summary>
    public static event Action? Quitting;

    /// <summary>What is still on its way to somebody else when the program ends. The window stays until then, and shows its last frame.</summary>
    public static Task LastWords { get; set; } = Task.CompletedTask;

    /// <summary>What closing the window does, in place of ending the program: there may be something to ask the player first.</summary>
    public static Action? Closing { get; set; }

    /// <summary>Begins anew with these services, or with those that need no window. Whatever was there before is ended.</summary>
    public static void Begin(Services? with = null)
    {
        Routines.Clear();
        Tree.Clear();
        Input.Clear();
        Layout.Clear();
        Scenes.Clear();
        Canvases.Clear();
        // What the services said while they were made for the first run belongs to that run.
        if (hasBegun)
            Log.Clear();
        hasBegun = true;
        ExitCode = null;
        HasFocus = true;
        FocusChanged = null;
        Quitting = null;
        Closing = null;
        LastWords = Task.CompletedTask;
        services = with ?? new();
        Clock.Start(services.Time);
    }

    /// <summary>Runs the start hooks around the first scene, each phase in the order of the list.</summary>
    public static void Start(IReadOnlyList<StartHook> hooks, string firstScene)
    {
        Run(hooks, StartPhase.First);
        Run(hooks, StartPhase.BeforeScene);
        Scenes.Load(firstScene);
        Scenes.Change();
        Run(hooks, StartPhase.AfterScene);
    }

    /// <summary>One frame: events, updates, routines, late updates, layout. Then everything stands where it is to be drawn.</summary>
    public static void Step(double seconds = 1 / 60d)
    {
        Clock.Advance(seconds);
        Input.Dispatch();
        Tree.Update();
        Routines.Run();
        Tree.LateUpdate();
        Tree.Bury();
        Scenes.Change();
        Layout.Update();
        Tree.AfterLayout();
        Canvases.AnnounceDrawing();
    }

    /// <summary>Opens a web page in the system's browser. Anything but a whole http or https address is refused.</summary>
    public static bool OpenLink(string? address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var link) && (link.Scheme == Uri.UriSchemeHttp || link.Scheme == Uri.UriSchemeHttps))
            return services.Links.Open(link);
        Log.Warning($"Not a web address: \"{address}\"");
        return false;
    }

    /// <summary>Shows a folder in the system's file viewer. Never a file, which the system might run.</summary>
    public static bool OpenFolder(string path) => Directory.Exists(path) && services.Links.Open(new UriBuilder(Uri.UriSchemeFile, "") { Path = Path.GetFullPath(path).Replace("%", "%25") }.Uri);

    /// <summary>The player has closed the window.</summary>
    public static void Close()
    {
        try
        {
            if (Closing is { } ask)
            {
                ask();
                return;
            }
        }
        catch (Exception failure)
        {
            Log.Error("The player could not be asked before the end", failure);
        }
        Quit();
    }

    /// <summary>Ends the program after this frame.</summary>
    public static void Quit(int exitCode = 0)
    {
        if (ExitCode is not null)
            return;
        ExitCode = exitCode;
        Quitting.Tell("the end of the program");
        Preferences.Save();
    }

    static void Run(IReadOnlyList<StartHook> hooks, StartPhase phase)
    {
        foreach (var hook in hooks)
        {
            if (hook.Phase != phase)
                continue;
            try
            {
                hook.Run();
            }
            catch (Exception failure)
            {
                Log.Error($"A start hook failed ({hook.Run.Method.DeclaringType?.Name}.{hook.Run.Method.Name})", failure);
            }
        }
    }
}
