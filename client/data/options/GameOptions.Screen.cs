/*
 * Works out which window sizes to offer and which one the window gets. The stored size and mode
 * come in through ApplyScreen, which passes them to Fit with the desktop size and the offered
 * list, and hands the result to the platform. Most helpers take their sizes as arguments and touch
 * no state, so they can be tried without a window.
 */
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.Settings;

public static partial class GameOptions
{
    const int LeastWidth = 1280;
    const int LeastHeight = 720;

    public static (int Width, int Height) Desktop()
    {
        var desktop = App.Window.Desktop;
        // When the platform reports no desktop size, the largest by area of the current screen and
        // the listed resolutions stands in.
        if (desktop.Width > 0 && desktop.Height > 0) return desktop;
        var best = (App.Screen.Width, App.Screen.Height);
        foreach (var size in App.Window.Resolutions)
            if (Area(size) > Area(best)) best = size;
        return best;
    }

    public static List<(int Width, int Height)> Choices()
    {
        var desktop = Desktop();
        // Without a usable desktop size there is no upper limit. The result is never empty: the
        // current screen size fills in when nothing passes.
        var choices = desktop.Width < 1 || desktop.Height < 1 ? Choices(App.Window.Resolutions) : Choices(App.Window.Resolutions, desktop);
        return choices.Count > 0 ? choices : [(App.Screen.Width, App.Screen.Height)];
    }

    public static List<(int Width, int Height)> Choices(IEnumerable<(int Width, int Height)> available) =>
        Choices(available, (int.MaxValue, int.MaxValue));

    /// <summary>
    /// Both bounds are inclusive. The order, widest first and then tallest, is what FirstRun relies
    /// on.
    /// </summary>
    public static List<(int Width, int Height)> Choices(IEnumerable<(int Width, int Height)> available, (int Width, int Height) max) =>
        available.Where(size => size.Width >= LeastWidth && size.Height >= LeastHeight && size.Width <= max.Width && size.Height <= max.Height)
            .Distinct().OrderByDescending(size => size.Width).ThenByDescending(size => size.Height).ToList();

    /// <summary>The size of the window until the player chooses one.</summary>
    public static (int Width, int Height) FirstRun() => FirstRun(Desktop(), Choices());

    public static (int Width, int Height) FirstRun((int Width, int Height) desktop, IReadOnlyList<(int Width, int Height)>? offered)
    {
        if (offered is null || offered.Count == 0) return desktop;
        // A 1920 x 1080 desktop gives a target of 1632 x 918, so of 1920 x 1080, 1600 x 900 and
        // 1280 x 720 the second is taken.
        var target = Share(desktop, 0.85f, 0.85f);
        foreach (var size in offered)
            if (Within(size, target)) return size;
        // Nothing fits the target, so the last entry, the smallest in a list from Choices, is
        // used.
        return offered[^1];
    }

    /// <summary>The size that the window really gets.</summary>
    public static (int Width, int Height) Fit((int Width, int Height) size, WindowMode mode, (int Width, int Height) desktop, IReadOnlyList<(int Width, int Height)>? offered)
    {
        // With no desktop to measure against, the size goes through unchanged, even one below 1;
        // ApplyScreen checks for that afterwards.
        if (desktop.Width < 1 || desktop.Height < 1) return size;
        var real = size.Width >= 1 && size.Height >= 1;
        // Borderless ignores the wished size. A window must leave room around it: on 1920 x 1080
        // the limit is 1824 x 994, and anything larger falls back to FirstRun.
        return mode switch
        {
            WindowMode.Borderless => desktop,
            WindowMode.Fullscreen => real && Within(size, desktop) ? size : desktop,
            _ => real && Within(size, Share(desktop, 0.95f, 0.92f)) ? size : FirstRun(desktop, offered),
        };
    }

    public static ScreenMode FullScreenOf(WindowMode mode) => mode switch
    {
        WindowMode.Borderless => ScreenMode.FullScreenWindow,
        WindowMode.Fullscreen => ScreenMode.ExclusiveFullScreen,
        _ => ScreenMode.Windowed,
    };

    public static bool FollowsDesktop(WindowMode mode) => mode == WindowMode.Borderless;

    /// <summary>Where a size stands in a list, or the one that comes nearest to it.</summary>
    public static int IndexOf(IReadOnlyList<(int Width, int Height)>? list, (int Width, int Height) wanted)
    {
        if (list is null || list.Count == 0) return 0;
        var exact = list.ToList().IndexOf(wanted);
        // Nearness is the difference in area, not in shape; on a tie the earlier entry wins.
        return exact >= 0 ? exact : Enumerable.Range(0, list.Count).MinBy(index => Math.Abs(Area(list[index]) - Area(wanted)));
    }

    /// <summary>
    /// An empty list gives the value back. The subtraction is done in long so that extreme values
    /// cannot overflow.
    /// </summary>
    public static int Nearest(int[]? choices, int value) =>
        choices is null || choices.Length == 0 ? value : choices.MinBy(choice => Math.Abs((long)choice - value));

    static void ApplyScreen((int Width, int Height) size, WindowMode mode)
    {
        // In a browser the window is left alone.
        if (StreamingFiles.OnWeb) return;
        var fitted = Fit(size, mode, Desktop(), Choices());
        if (fitted.Width >= 1 && fitted.Height >= 1) App.Window.SetMode(FullScreenOf(mode), fitted.Width, fitted.Height);
    }

    /// <summary>
    /// Widened before multiplying, since the product of two large ints may not fit in an int.
    /// </summary>
    static long Area((int Width, int Height) size) => (long)size.Width * size.Height;

    static bool Within((int Width, int Height) size, (int Width, int Height) limit) => size.Width <= limit.Width && size.Height <= limit.Height;

    static (int Width, int Height) Share((int Width, int Height) size, float width, float height) =>
        ((int)MathF.Round(size.Width * width), (int)MathF.Round(size.Height * height));
}
