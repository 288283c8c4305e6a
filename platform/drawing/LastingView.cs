using System.Runtime.InteropServices;
using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>A surface that keeps what was drawn on it, so that a frame draws only what has changed since the last one.</summary>
/// <remarks>The game lies still most of the time, and a processor without a graphics card pays for every pixel.</remarks>
public sealed class LastingView
{
    readonly record struct Trace(int Look, SKRectI Pixels, int Order, int Frame);

    readonly Scenery now = new();
    readonly Dictionary<Drawable, Trace> last = [];
    readonly ChangedArea changed = new();
    Color background;
    int frame;

    /// <summary>Draws everything anew next time: the surface holds nothing of ours.</summary>
    public void Forget()
    {
        frame = 0;
        last.Clear();
    }

    /// <summary>Brings the surface up to date; false when it was already.</summary>
    /// <param name="target">As large as the screen, and always the same one.</param>
    /// <param name="gpu">The graphics card's context when the surface lives there.</param>
    public bool Refresh(SKCanvas target, GRContext? gpu = null)
    {
        GpuResources.Collect();
        now.Look();
        Compare();
        Brush.Gpu = gpu;
        foreach (var area in changed.Parts) now.Paint(target, area);
        Brush.Gpu = null;
        return changed.Parts.Count > 0;
    }

    void Compare()
    {
        changed.Clear();
        if (frame++ == 0 || background != Renderer.Background) changed.Add(new(0, 0, App.Screen.Width, App.Screen.Height));
        background = Renderer.Background;
        var (order, highest) = (0, -1);
        foreach (ref readonly var sight in now.Sights)
        {
            ref var trace = ref CollectionsMarshal.GetValueRefOrAddDefault(last, sight.Drawable, out var isKnown);
            // Whoever has come to the front of another was further back than someone drawn before.
            if (!isKnown || trace.Look != sight.Look || trace.Order < highest)
            {
                if (isKnown) changed.Add(trace.Pixels);
                changed.Add(sight.Pixels);
            }
            if (isKnown) highest = Math.Max(highest, trace.Order);
            trace = new(sight.Look, sight.Pixels, order++, frame);
        }
        if (last.Count == order) return;
        foreach (var (drawable, trace) in last)
            if (trace.Frame != frame)
            {
                changed.Add(trace.Pixels);
                last.Remove(drawable);
            }
    }
}
