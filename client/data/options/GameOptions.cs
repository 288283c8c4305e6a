/*
 * Reads and writes the player's options in the preferences, and passes changes on. A getter goes
 * to the store each time and brings what it finds into range, so an odd stored value does no harm
 * to its callers. A setter writes through Keep and then either applies the option to the machine
 * or raises an event for those who show or play it. ApplyAll does the applying for the stored
 * values at startup, without writing them.
 */
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.Settings;

/// <summary>The player's options. Each is kept, and takes effect, as soon as it is set.</summary>
public static partial class GameOptions
{
    public const string VolumeKey = "veskatcg.volume";
    public const string MusicVolumeKey = "veskatcg.musicVolume";
    public const string ModeKey = "veskatcg.windowMode";
    public const string WidthKey = "veskatcg.resWidth";
    public const string HeightKey = "veskatcg.resHeight";
    public const string FpsKey = "veskatcg.fpsCap";
    public const string VSyncKey = "veskatcg.vsync";
    public const string BackgroundPathKey = "veskatcg.background.path";

    /// <summary>
    /// The 0 stands for no limit, as in FpsCap.
    /// </summary>
    public static readonly int[] FpsChoices = [30, 60, 120, 144, 0];

    /// <summary>The pictures that a chosen background takes the place of.</summary>
    public static readonly IReadOnlyList<string> Themeable = ["ui/menu_bg.png"];

    public static event Action<float>? MusicVolumeChanged;
    public static event Action? BackgroundChanged;

    static IPreferences Kept => App.Preferences;

    /// <summary>Gives the stored options to the machine when the program starts.</summary>
    public static void ApplyAll()
    {
        App.Sound.Volume = Volume;
        // Android gets the full screen at its present size, whatever mode and resolution are
        // stored.
        if (StreamingFiles.OnAndroid) App.Window.SetMode(ScreenMode.FullScreenWindow, App.Screen.Width, App.Screen.Height);
        else ApplyScreen(Resolution, Mode);
        ApplyFrames(FpsCap, VSync);
    }

    public static float Volume
    {
        get => Math.Clamp(Kept.GetFloat(VolumeKey, 1), 0, 1);
        set
        {
            Keep(() => Kept.Set(VolumeKey, Math.Clamp(value, 0, 1)));
            // Read back through the getter, so the machine gets the clamped value.
            App.Sound.Volume = Volume;
        }
    }

    public static float MusicVolume
    {
        get => Math.Clamp(Kept.GetFloat(MusicVolumeKey, 0.25f), 0, 1);
        set
        {
            Keep(() => Kept.Set(MusicVolumeKey, Math.Clamp(value, 0, 1)));
            MusicVolumeChanged?.Invoke(MusicVolume);
        }
    }

    public static WindowMode Mode
    {
        // The stored number is cast straight to the enum, so the upper bound 2 must follow
        // WindowMode if a mode is added.
        get => (WindowMode)Math.Clamp(Kept.GetInt(ModeKey), 0, 2);
        set
        {
            Keep(() => Kept.Set(ModeKey, (int)value));
            ApplyScreen(Resolution, value);
        }
    }

    public static (int Width, int Height) Resolution
    {
        get
        {
            var size = (Width: Kept.GetInt(WidthKey), Height: Kept.GetInt(HeightKey));
            // A width or height below 1 counts as no choice yet, and the size is then worked out
            // afresh from the desktop.
            return size.Width < 1 || size.Height < 1 ? FirstRun() : size;
        }
        set
        {
            // Both numbers go into one Keep, so they are saved together. The wished size is
            // stored, not the fitted one; it can thus apply again on a larger desktop.
            Keep(() =>
            {
                Kept.Set(WidthKey, value.Width);
                Kept.Set(HeightKey, value.Height);
            });
            ApplyScreen(value, Mode);
        }
    }

    /// <summary>The most frames a second; 0 for no limit.</summary>
    public static int FpsCap
    {
        // Snaps to the nearest choice: a stored 100 reads as 120, which is 20 away, while 60 is 40
        // away.
        get => Nearest(FpsChoices, Kept.GetInt(FpsKey, 60));
        set
        {
            Keep(() => Kept.Set(FpsKey, value));
            ApplyFrames(value, VSync);
        }
    }

    public static bool VSync
    {
        get => Kept.GetInt(VSyncKey) != 0;
        set
        {
            Keep(() => Kept.Set(VSyncKey, value ? 1 : 0));
            ApplyFrames(FpsCap, value);
        }
    }

    /// <summary>The backgrounds to choose from; the first, null, is the scene's own.</summary>
    public static IReadOnlyList<string?> BackgroundImages => [null, .. Playmats.All.Select(playmat => playmat.Path)];

    public static int Background
    {
        get
        {
            var path = Kept.GetText(BackgroundPathKey);
            // The path is stored rather than the position, so the choice survives a change in the
            // list's order. A path no longer listed gives -1 from IndexOf, raised to 0, the
            // scene's own.
            return path == "" ? 0 : Math.Max(0, BackgroundImages.ToList().IndexOf(path));
        }
        set
        {
            var images = BackgroundImages;
            // Entry 0 is null and is stored as an empty text, which the getter turns back into 0.
            Keep(() => Kept.Set(BackgroundPathKey, images[Math.Clamp(value, 0, images.Count - 1)] ?? ""));
            BackgroundChanged?.Invoke();
        }
    }

    /// <summary>
    /// Only paths in Themeable are exchanged; with background 0 the list gives null and the path
    /// stays as it was.
    /// </summary>
    public static string BackgroundFor(string path) => Themeable.Contains(path) ? BackgroundImages[Background] ?? path : path;

    /// <summary>
    /// Saves once after all writes of the action, so options that belong together should share one
    /// call.
    /// </summary>
    static void Keep(Action set)
    {
        set();
        Kept.Save();
    }

    static void ApplyFrames(int cap, bool vsync)
    {
        App.Window.VSync = vsync;
        // VSync takes over the pacing, so the cap is lifted to 0 meanwhile; the stored cap remains
        // and returns when VSync is turned off.
        App.Window.FrameCap = vsync ? 0 : Math.Max(0, cap);
    }
}
