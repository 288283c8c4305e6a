using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>Draws every canvas in order, onto a window's surface or into a picture.</summary>
public static class Renderer
{
    /// <summary>What is seen where nothing is drawn.</summary>
    public static Color Background { get; set; } = Color.Black;

    static readonly SKRoundRect Rounded = new();
    static readonly ConditionalWeakTable<Drawable, Exception> Broken = [];
    static Matrix4x4 toPixels;

    /// <summary>Draws the tree as it stands after the last step.</summary>
    /// <param name="target">As large as the screen.</param>
    /// <param name="gpu">The graphics card's context when the surface lives there.</param>
    public static void Draw(SKCanvas target, GRContext? gpu = null)
    {
        GpuResources.Collect();
        Brush.Gpu = gpu;
        // Skia counts from the top, we from the bottom.
        var flip = Matrix4x4.CreateScale(1, -1, 1);
        flip.M42 = App.Screen.Size.Y;
        toPixels = App.Screen.Perspective * flip;

        target.ResetMatrix();
        target.Clear((SKColor)Background);
        var canvases = Canvases.InOrder;
        for (var i = 0; i < canvases.Count; i++)
            if (canvases[i].IsActive)
                DrawNode(target, canvases[i].Node, OpacityAbove(canvases[i].Node), isTop: true);
        target.ResetMatrix();
        Brush.Gpu = null;
    }

    /// <summary>The screen as it is now, drawn without any window.</summary>
    public static Texture Capture() => Texture.Paint(App.Screen.Width, App.Screen.Height, canvas => Draw(canvas), "screen");

    /// <summary>The screen once nothing moves any more, or after a few seconds of game time if something always does.</summary>
    public static Texture CaptureSettled()
    {
        const int Frames = 15, Attempts = 20;
        Texture? last = null;
        for (var attempt = 0; ; attempt++)
        {
            for (var i = 0; i < Frames; i++) App.Step();
            var now = Capture();
            if (attempt == Attempts || last is not null && now.Shows(last)) return now;
            last?.Dispose();
            last = now;
        }
    }

    static void DrawNode(SKCanvas target, Node node, float opacity, bool isTop)
    {
        // A canvas further down has its own turn.
        if (!node.IsActive || !isTop && node.Canvas is { IsActive: true }) return;

        var components = node.Components;
        Clip? clip = null;
        var echoes = false;
        for (var i = 0; i < components.Count; i++)
            switch (components[i])
            {
                case Group { IsActive: true } group:
                    opacity *= group.Alpha;
                    break;
                case Clip { IsActive: true } found:
                    clip = found;
                    break;
                case Shadow { IsActive: true }:
                    echoes = true;
                    break;
            }

        var matrix = default(SKMatrix44);
        var placed = false;
        for (var i = 0; i < components.Count && opacity > 0; i++)
            if (components[i] is Drawable { IsActive: true } drawable)
            {
                if (!placed)
                {
                    var place = node.World * toPixels;
                    Brush.Perspective = PixelsPerUnit(place);
                    matrix = place;
                }
                placed = true;
                if (echoes && drawable is ISilhouette silhouette) DrawEchoes(target, node, silhouette, opacity);
                target.SetMatrix(matrix);
                Draw(target, drawable, opacity);
            }

        if (clip is not null)
        {
            target.Save();
            target.SetMatrix((SKMatrix44)(node.World * toPixels));
            var room = node.Rect;
            var edges = new SKRect(room.X, room.Y, room.Max.X, room.Max.Y);
            if (clip.Corner > 0)
            {
                Rounded.SetRect(edges, clip.Corner, clip.Corner);
                target.ClipRoundRect(Rounded, SKClipOperation.Intersect, antialias: true);
            }
            else target.ClipRect(edges, SKClipOperation.Intersect, antialias: true);
        }
        var children = node.Children;
        for (var i = 0; i < children.Count; i++) DrawNode(target, children[i], opacity, isTop: false);
        if (clip is not null) target.Restore();
    }

    /// <summary>How many pixels a unit covers at the pivot of what is seen in perspective; 0 for what lies flat.</summary>
    static float PixelsPerUnit(in Matrix4x4 place)
    {
        if (place.M14 == 0 && place.M24 == 0) return 0;
        var (x, y, w) = (place.M41 / place.M44, place.M42 / place.M44, place.M44);
        var turn = (place.M11 - x * place.M14) * (place.M22 - y * place.M24) - (place.M12 - y * place.M14) * (place.M21 - x * place.M24);
        return MathF.Sqrt(MathF.Abs(turn)) / MathF.Abs(w);
    }

    static void Draw(SKCanvas target, Drawable drawable, float opacity)
    {
        try
        {
            drawable.Draw(target, opacity);
        }
        catch (Exception failure)
        {
            // It will fail in every frame from now on; saying so once is enough.
            if (Broken.TryAdd(drawable, failure))
                Log.Error($"{drawable.GetType().Name} on \"{drawable.Node.Path}\" could not be drawn", failure);
        }
    }

    static void DrawEchoes(SKCanvas target, Node node, ISilhouette silhouette, float opacity)
    {
        foreach (var component in node.Components)
        {
            if (component is not Shadow { IsActive: true } shadow) continue;
            var (x, y) = (shadow.Offset.X, shadow.Offset.Y);
            DrawEcho(target, node, silhouette, opacity, shadow.Color, x, y);
            if (shadow is not Outline) continue;
            DrawEcho(target, node, silhouette, opacity, shadow.Color, x, -y);
            DrawEcho(target, node, silhouette, opacity, shadow.Color, -x, y);
            DrawEcho(target, node, silhouette, opacity, shadow.Color, -x, -y);
        }
    }

    static void DrawEcho(SKCanvas target, Node node, ISilhouette silhouette, float opacity, Color color, float x, float y)
    {
        target.SetMatrix((SKMatrix44)(Matrix4x4.CreateTranslation(x, y, 0) * node.World * toPixels));
        silhouette.DrawCopy(target, opacity, color);
    }

    static float OpacityAbove(Node node)
    {
        var opacity = 1f;
        for (var above = node.Parent; above is not null; above = above.Parent)
            if (above.Get<Group>() is { IsActive: true } group)
                opacity *= group.Alpha;
        return opacity;
    }
}
