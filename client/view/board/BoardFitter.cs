using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Settings;

namespace VeskaTCG.Board;

/// <summary>Fits the whole board into the screen, and on phones spreads its backgrounds over what is left beside it.</summary>
public sealed partial class BoardFitter : Component
{
    const float SameSize = 1e-10f;

    Fit? last;

    /// <summary>Raised after the board has been fitted anew.</summary>
    public event Action? ViewportChanged;

    public Vector2 DesignSize { get; set; } = new(BoardLayout.CanvasW, BoardLayout.CanvasH);

    /// <summary>What can be seen, in the board's own units.</summary>
    public Rect ViewportDesignRect { get; private set; }

    /// <summary>What no notch covers, in the board's own units.</summary>
    public Rect SafeAreaDesignRect { get; private set; }

    public bool HasResponsiveMobileLayout => MobileUi.On && !App.Screen.IsPortrait && App.Screen.Width > App.Screen.Height;

    /// <summary>Fits the board if anything has changed since the last time.</summary>
    public void RefreshViewportLayout()
    {
        if (Node.Parent is not { } parent) return;
        var room = parent.Rect.Size;
        if (room.X <= 0 || room.Y <= 0) return;
        var now = new Fit(room, App.Screen.SafeArea, App.Screen.Width, App.Screen.Height, HasResponsiveMobileLayout);
        if (last is { } known && Vector2.DistanceSquared(known.Parent, room) < SameSize && known with { Parent = room } == now) return;
        last = now;

        Node.Place(Anchor.Center, default, DesignSize);
        var scale = MathF.Min(room.X / DesignSize.X, room.Y / DesignSize.Y);
        if (!(scale > 0)) return;
        Node.Scale = new(scale, scale, 1);
        var visible = room / scale;
        ViewportDesignRect = new((DesignSize - visible) / 2, visible);
        SafeAreaDesignRect = SafeArea(visible);
        CoverViewport();
        ViewportChanged?.Invoke();
    }

    public void ForceFit()
    {
        last = null;
        RefreshViewportLayout();
    }

    protected override void OnEnabled() => ForceFit();

    protected override void OnUpdate() => RefreshViewportLayout();

    protected override void OnResized() => RefreshViewportLayout();

    Rect SafeArea(Vector2 visible)
    {
        var screen = App.Screen.Size;
        if (!HasResponsiveMobileLayout || screen.X <= 0 || screen.Y <= 0) return new(Vector2.Zero, DesignSize);
        var unit = visible / screen;
        var safe = App.Screen.SafeArea;
        return new(ViewportDesignRect.Min + safe.Min * unit, safe.Size * unit);
    }

    /// <summary>All that a fit depends on.</summary>
    readonly record struct Fit(Vector2 Parent, Rect SafeArea, int Width, int Height, bool PhoneLandscape);
}
