using System.Numerics;

namespace VeskaTcg.Platform;

/// <summary>Where the pointer is and what lies under it.</summary>
public static class Pointer
{
    /// <summary>The id of the mouse among the pointers.</summary>
    public const int Mouse = -1;
}
