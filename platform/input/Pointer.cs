using System.Numerics;

namespace VeskaTcg.Platform;

/// <summary>Where the mouse (or the first finger) is, what it did in this frame, and what lies under a point.</summary>
public static class Pointer
{
    /// <summary>The id of the mouse among the pointers; fingers count from 0.</summary>
    public const int Mouse = -1;

    static readonly List<PointerHit> Found = [];
    static int held, wentDown;

    /// <summary>In screen pixels from the lower-left corner.</summary>
    public static Vector2 Position { get; internal set; }

    public static bool IsDown(PointerButton button = PointerButton.Primary) => (held & Bit(button)) != 0;

    /// <summary>Whether the button went down since the last frame, even if it is up again.</summary>
    public static bool WentDown(PointerButton button = PointerButton.Primary) => (wentDown & Bit(button)) != 0;

    /// <summary>Everything under a screen point, topmost first.</summary>
    public static List<PointerHit> HitsAt(Vector2 screenPoint)
    {
        var hits = new List<PointerHit>();
        HitsAt(screenPoint, hits);
        return hits;
    }

    /// <summary>Fills a list that the caller reuses with everything under a screen point, topmost first.</summary>
    public static void HitsAt(Vector2 screenPoint, List<PointerHit> hits)
    {
        hits.Clear();
        HitTest.Collect(screenPoint, hits, topmostOnly: false);
    }

    /// <summary>The topmost node under a screen point, or none.</summary>
    public static Node? TopmostAt(Vector2 screenPoint)
    {
        Found.Clear();
        HitTest.Collect(screenPoint, Found, topmostOnly: true);
        return Found.Count > 0 ? Found[0].Node : null;
    }

    internal static void BeginFrame() => wentDown = 0;

    internal static void NoteDown(PointerButton button)
    {
        held |= Bit(button);
        wentDown |= Bit(button);
    }

    internal static void NoteUp(PointerButton button) => held &= ~Bit(button);

    internal static void Clear()
    {
        held = wentDown = 0;
        Position = default;
    }

    static int Bit(PointerButton button) => 1 << (int)button;
}
