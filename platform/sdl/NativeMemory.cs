using System.Runtime.InteropServices;

namespace VeskaTcg.Platform;

/// <summary>How Linux gives back the memory that drawing no longer needs.</summary>
static class NativeMemory
{
    const int TrimThreshold = -1;
    const int MapThreshold = -3;
    const int Large = 128 << 10;

    /// <summary>More than a frame's drawing takes and sets free again. Given back each time, it would cost a software renderer half of its frames.</summary>
    const int Kept = 8 << 20;

    static bool isSet;

    /// <summary>Large blocks get pages of their own; else the first picture set free makes all later ones share a heap that never shrinks.</summary>
    public static void ReturnLargeBlocks()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _ = Set(MapThreshold, Large);
            _ = Set(TrimThreshold, Kept);
            // Also sees whether the other call is there.
            isSet = Trim(0) >= 0;
        }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException)
        {
            // Another C library, which has its own ways.
        }
    }

    /// <summary>Gives back what a scene's frames have kept. It takes some milliseconds, so it is for a change of scene.</summary>
    public static void ReturnKept()
    {
        if (isSet) _ = Trim(0);
    }

    [DllImport("libc", EntryPoint = "mallopt")]
    static extern int Set(int option, int value);

    [DllImport("libc", EntryPoint = "malloc_trim")]
    static extern int Trim(nuint left);
}
