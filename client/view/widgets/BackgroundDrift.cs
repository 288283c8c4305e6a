using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Lets a background wander and breathe, slowly, and never so far that its edge shows.</summary>
public sealed class BackgroundDrift : Component
{
    Vector2 restAt;
    double time;

    /// <summary>What moves; its own node unless set.</summary>
    public Node? Target { get; set; }

    public float TravelX { get; set; } = 22;
    public float TravelY { get; set; } = 11;
    public float Zoom { get; set; } = 0.06f;

    /// <summary>How long one way there and back takes.</summary>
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
        var angle = (float)(Math.Tau * time / Math.Max(Seconds, 0.01));
        var reach = Vector2.Min(new(TravelX, TravelY), new Vector2(Target.Width, Target.Height) * Zoom * 0.35f);
        Target.Position = restAt + reach * new Vector2(MathF.Sin(angle), MathF.Sin(0.61f * angle));
        Target.Scale = new(1 + Zoom * (0.85f + 0.15f * MathF.Cos(0.37f * angle)));
    }
}
