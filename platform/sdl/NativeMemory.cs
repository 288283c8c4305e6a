using System.Runtime.InteropServices;

namespace VeskaTcg.Platform;

/// <summary>How Linux gives back the memory of pictures that are gone.</summary>
static class NativeMemory
{
    const int TrimThreshold = -1;
    const int MapThreshold = -3;
    const int Large = 128 << 10;

    /// <summary>More than a frame's drawing takes and sets free again. Given back each time, it would cost a software renderer half of its frames.</summary>
    const int Kept = 16 << 20;

    /// <summary>Large blocks get pages of their own; else the first picture set free makes all later ones share a heap that never shrinks.</summary>
    public static void ReturnLargeBlocks()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _ = Set(MapThreshold, Large);
            _ = Set(TrimThreshold, Kept);
        }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException)
        {
            // Another C library, which has its own ways.
        }
    }

    [DllImport("libc", EntryPoint = "mallopt")]
    static extern int Set(int option, int value);
}
