using System.Collections;
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Announces SP skills across the board, one after the other.</summary>
public sealed class SpSkillBannerView : Component
{
    const float Width = 820;
    const float Height = Width / SpOshiMarkers.Aspect;

    // How far the banner drifts while it can be read, and what stays free around it.
    const float Drift = 45;
    const float Margin = 48;

    readonly Queue<CardDefinition> pending = [];
    Node box = null!;
    Group group = null!;
    SpOshiMarkerView marker = null!;
    Routine? running;

    /// <summary>A layer over everything that the outermost canvas shows.</summary>
    public static SpSkillBannerView? Create(Canvas? canvas)
    {
        while (canvas?.Node.Parent?.GetInParents<Canvas>() is { } outer) canvas = outer;
        return canvas is null ? null : new Node("SpSkillAnnouncement", canvas.Node).Stretch().Add<SpSkillBannerView>(static view => view.Build());
    }

    public void Announce(CardDefinition? oshi)
    {
        if (oshi is null || !IsActive) return;
        pending.Enqueue(oshi);
        running ??= StartRoutine(ShowPending());
    }

    /// <summary>One announcement, from side to side.</summary>
    public IEnumerator Announced(CardDefinition oshi)
    {
        box.Active = true;
        marker.Bind(oshi);
        Node.SetAsLastChild();

        var room = Node.Parent!.Rect.Size;
        var (screen, safe) = (App.Screen.Size, App.Screen.SafeArea);
        var open = room * safe.Size / screen;
        var scale = Math.Max(0.01f, Math.Min(1, Math.Min((open.X - Margin - 2 * Drift) / Width, (open.Y - Margin) / Height)));
        box.Scale = new(scale);
        var center = room * (safe.Center / screen - new Vector2(0.5f));
        var hidden = scale * Width + room.X / 2;

        yield return Slide(hidden, center.X + Drift, center.Y, 0.45f, static share => share);
        yield return Slide(center.X + Drift, center.X - Drift, center.Y, 1, null);
        yield return Slide(center.X - Drift, -hidden, center.Y, 0.55f, static share => 1 - share);
        group.Alpha = 0;
        box.Active = false;
    }

    protected override void OnDisabled()
    {
        pending.Clear();
        running?.Stop();
        running = null;
        group.Alpha = 0;
        box.Active = false;
    }

    void Build()
    {
        group = Node.Add<Group>(layer => (layer.Alpha, layer.Interactable, layer.BlocksPointer) = (0, false, false));
        box = new Node("Announcement", Node).Place(Anchor.Center, default, new(Width, Height));
        marker = SpOshiMarkerView.Create(box);
        box.Active = false;
    }

    IEnumerator ShowPending()
    {
        while (pending.TryDequeue(out var oshi)) yield return Announced(oshi);
        running = null;
    }

    /// <param name="from">Where it begins, from the middle of the screen.</param>
    /// <param name="to">Where it ends.</param>
    /// <param name="y">Its height.</param>
    /// <param name="seconds">Of real time.</param>
    /// <param name="fade">How much is to be seen after a share of the time; unset: all, in even motion.</param>
    IEnumerator Slide(float from, float to, float y, float seconds, Func<float, float>? fade)
    {
        for (var elapsed = 0f; elapsed < seconds;)
        {
            elapsed += Clock.UnscaledDelta;
            var share = Math.Min(elapsed / seconds, 1);
            box.Position = new(float.Lerp(from, to, fade is null ? share : Motion.Smooth(share)), y);
            group.Alpha = fade?.Invoke(share) ?? 1;
            yield return null;
        }
    }
}
