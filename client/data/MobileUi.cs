using VeskaTCG.Data;

namespace VeskaTCG.Settings;

/// <summary>Whether the screens take the layout for phones, with larger texts and buttons.</summary>
public static class MobileUi
{
    /// <summary>Shows the phone's layout on any machine.</summary>
    public static bool Force { get; set; }

    public static bool On => Force || StreamingFiles.OnAndroid;
}
