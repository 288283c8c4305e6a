namespace VeskaTcg.Platform;

/// <summary>How the window sits on the desktop.</summary>
public enum ScreenMode
{
    Windowed,
    MaximizedWindow,

    /// <summary>A window without borders over the whole desktop.</summary>
    FullScreenWindow,

    /// <summary>The screen is switched to the game's own resolution.</summary>
    ExclusiveFullScreen,
}
