using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Lets a background wander and breathe so slowly that nobody notices it move.</summary>
public sealed class BackgroundDrift : Component
{
    Vector2 restAt;
    double time;

    /// <summary>What moves; this very node as a rule.</summary>
    public Node? Target { get; set; }
    public float TravelX { get; set; } = 22;
    public float TravelY { get; set; } = 11;
    public float Zoom { get; set; } = 0.06f;
    public float Seconds { get; set; } = 52;

    protected override void OnCreated()
    {
        Target ??= Node;
        restAt = Target.Position;
        Apply();
    }

    protected override void OnUpdate()
    {
        time += Clock.UnscaledDelta;
        Apply();
    }

    void Apply()
    {
        if (!Target.IsAlive()) return;
        var angle = (float)(Math.Tau * time / Math.Max(Seconds, 0.01f));
        // Never further than the enlarged picture still covers.
        var room = Target.Rect.Size * Zoom * 0.35f;
        Target.Position = restAt + new Vector2(
            MathF.Sin(angle) * Math.Min(TravelX, room.X),
            MathF.Sin(0.61f * angle) * Math.Min(TravelY, room.Y));
        Target.Scale = new(1 + Zoom * (0.85f + 0.15f * MathF.Cos(0.37f * angle)));
    }
}
