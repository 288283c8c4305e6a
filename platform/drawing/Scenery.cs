/*
 * Turns the tree of nodes into a flat list of what can be seen and draws that list from back to
 * front. Look must come first: it walks the active canvases and sets the projection and screen
 * area that the sights are built from. Paint then works from the finished list without visiting
 * the tree, so it shows a change in the nodes' layout only after another Look. A drawable that
 * throws in either pass is reported and passed over, while the rest still appear.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>Everything that can be seen, from the back to the front.</summary>
sealed class Scenery
{
    /// <summary>
    /// Weak keys let a failed drawable be collected although it is remembered here.
    /// </summary>
    static readonly ConditionalWeakTable<Drawable, Exception> Broken = [];

    readonly List<Sight> sights = [];
    Matrix4x4 toPixels;
    SKRectI screen;

    /// <summary>
    /// A view into the list's own storage, so it must not be held across the next Look, which
    /// refills the list.
    /// </summary>
    public ReadOnlySpan<Sight> Sights => CollectionsMarshal.AsSpan(sights);

    /// <summary>Looks at the tree as it stands after the last step.</summary>
    public void Look()
    {
        sights.Clear();
        screen = new(0, 0, App.Screen.Width, App.Screen.Height);
        // The drawing library counts from the top, we from the bottom.
        var flip = Matrix4x4.CreateScale(1, -1, 1);
        // This term is multiplied by w, so after the division y becomes height - y: on a screen
        // 1080 high, 0 turns into 1080 and 1080 into 0.
        flip.M42 = App.Screen.Size.Y;
        toPixels = App.Screen.Perspective * flip;
        var canvases = Canvases.InOrder;
        for (var i = 0; i < canvases.Count; i++)
            if (canvases[i].IsActive)
                Add(canvases[i].Node, OpacityAbove(canvases[i].Node), clip: null, isTop: true);
    }

    /// <summary>Draws everything that reaches into an area, and nothing outside of it.</summary>
    public void Paint(SKCanvas target, SKRectI area)
    {
        target.Save();
        target.ResetMatrix();
        target.ClipRect(area);
        // What lies behind an opaque picture need not be drawn.
        var first = sights.Count - 1;
        while (first >= 0 && !sights[first].Covered.Contains(area)) first--;
        // Here first is -1 when no single sight covers the area; otherwise drawing starts at the
        // frontmost one that does, and no background could show.
        if (first < 0) target.Clear((SKColor)Renderer.Background);
        Clip? clip = null;
        foreach (ref readonly var sight in Sights[Math.Max(0, first)..])
        {
            if (!sight.Pixels.IntersectsWith(area)) continue;
            // Neighbours with the same clip share one saved state. A clip can only narrow the
            // canvas, so the old one is undone before another applies.
            if (sight.Clip != clip)
            {
                if (clip is not null) target.Restore();
                clip = sight.Clip;
                if (clip is not null)
                {
                    target.Save();
                    clip.Apply(target);
                }
            }
            try
            {
                Paint(target, sight);
            }
            catch (Exception failure)
            {
                Report(sight.Drawable, failure);
            }
        }
        if (clip is not null) target.Restore();
        target.Restore();
    }

    /// <summary>
    /// Depth first, a node's own drawables before its children, which therefore lie in front. The
    /// node's clip cuts only the children, not its own drawables.
    /// </summary>
    void Add(Node node, float opacity, Clip? clip, bool isTop)
    {
        // A canvas further down has its own turn.
        if (!node.IsActive || !isTop && node.Canvas is { IsActive: true }) return;

        var components = node.Components;
        Clip? own = null;
        var hasEchoes = false;
        for (var i = 0; i < components.Count; i++)
            switch (components[i])
            {
                case Group { IsActive: true } group:
                    // Groups multiply: 0.5 within 0.5 gives 0.25. All components are read before
                    // any drawable is added, so their order on the node does not matter here.
                    opacity *= group.Alpha;
                    break;
                case Clip { IsActive: true } found:
                    own = found;
                    break;
                case Shadow { IsActive: true }:
                    hasEchoes = true;
                    break;
            }
        if (opacity <= 0) return;

        for (var i = 0; i < components.Count; i++)
            if (components[i] is Drawable { IsActive: true } drawable)
                Add(drawable, opacity, clip, hasEchoes);

        if (own is not null)
        {
            // Must precede the children, whose sights read this clip's reach as they are built.
            own.See(node.World * toPixels, clip, screen);
            clip = own;
        }
        var children = node.Children;
        for (var i = 0; i < children.Count; i++) Add(children[i], opacity, clip, isTop: false);
    }

    void Add(Drawable drawable, float opacity, Clip? clip, bool hasEchoes)
    {
        try
        {
            var sight = new Sight(drawable, drawable.Node.World * toPixels, opacity, clip, hasEchoes, screen);
            if (!sight.Pixels.IsEmpty) sights.Add(sight);
        }
        catch (Exception failure)
        {
            Report(drawable, failure);
        }
    }

    static void Paint(SKCanvas target, in Sight sight)
    {
        // Shared by all drawing, hence set anew for each sight, before its echoes.
        Brush.Perspective = PixelsPerUnit(sight.ToPixels);
        if (sight.HasEchoes && sight.Drawable is ISilhouette silhouette) PaintEchoes(target, sight, silhouette);
        target.SetMatrix((SKMatrix44)sight.ToPixels);
        sight.Drawable.Draw(target, sight.Opacity);
    }

    static void PaintEchoes(SKCanvas target, in Sight sight, ISilhouette silhouette)
    {
        foreach (var component in sight.Drawable.Node.Components)
        {
            if (component is not Shadow { IsActive: true } shadow) continue;
            var (x, y) = (shadow.Offset.X, shadow.Offset.Y);
            PaintEcho(target, sight, silhouette, shadow.Color, x, y);
            if (shadow is not Outline) continue;
            // An outline is four copies: offset (1, -1) also gives (1, 1), (-1, -1) and (-1, 1).
            PaintEcho(target, sight, silhouette, shadow.Color, x, -y);
            PaintEcho(target, sight, silhouette, shadow.Color, -x, y);
            PaintEcho(target, sight, silhouette, shadow.Color, -x, -y);
        }
    }

    static void PaintEcho(SKCanvas target, in Sight sight, ISilhouette silhouette, Color color, float x, float y)
    {
        // The shift comes first in the product, so it is in the node's own units and turns and
        // scales with it.
        target.SetMatrix((SKMatrix44)(Matrix4x4.CreateTranslation(x, y, 0) * sight.ToPixels));
        silhouette.DrawCopy(target, sight.Opacity, color);
    }

    /// <summary>How many pixels a unit covers at the pivot of what is seen in perspective; 0 for what lies flat.</summary>
    static float PixelsPerUnit(in Matrix4x4 place)
    {
        if (place.M14 == 0 && place.M24 == 0) return 0;
        var (x, y, w) = (place.M41 / place.M44, place.M42 / place.M44, place.M44);
        // The determinant of the projection's derivatives at the pivot, times w squared. With the
        // pivot at pixel (0, 0), M11 = 4, M22 = -9, M12 = M21 = 0 and w = 2, the result is √36 / 2
        // = 3.
        var turn = (place.M11 - x * place.M14) * (place.M22 - y * place.M24) - (place.M12 - y * place.M14) * (place.M21 - x * place.M24);
        return MathF.Sqrt(MathF.Abs(turn)) / MathF.Abs(w);
    }

    /// <summary>It will fail in every frame from now on; saying so once is enough.</summary>
    static void Report(Drawable drawable, Exception failure)
    {
        if (Broken.TryAdd(drawable, failure))
            Log.Error($"{drawable.GetType().Name} on \"{drawable.Node.Path}\" could not be drawn", failure);
    }

    /// <summary>
    /// Starts at the parent because Add counts the node's own group itself.
    /// </summary>
    static float OpacityAbove(Node node)
    {
        var opacity = 1f;
        for (var above = node.Parent; above is not null; above = above.Parent)
            if (above.Get<Group>() is { IsActive: true } group)
                opacity *= group.Alpha;
        return opacity;
    }
}
