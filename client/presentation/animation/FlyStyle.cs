using System.Numerics;

namespace VeskaTCG.View;

/// <summary>How a card flies.</summary>
public readonly record struct FlyStyle
{
    /// <summary>How high it rises above the straight way; below zero it dips.</summary>
    public float Arc { get; init; }

    /// <summary>How many times larger it is halfway, when it is nearest to the eye; 0 means 1.</summary>
    public float Bulge { get; init; }

    /// <summary>Its size at the end; nothing keeps the size it started with.</summary>
    public Vector2 ToSize { get; init; }

    /// <summary>How it lies at the start, in degrees.</summary>
    public float Angle { get; init; }

    /// <summary>Degrees that it turns on the way, seen from above.</summary>
    public float Spin { get; init; }
    public bool FadeOut { get; init; }

    /// <summary>The share of the way after which it shows its other side.</summary>
    public float FlipAt { get; init; }

    /// <summary>Binds the other side, while the card is seen edge-on. Without it the card doesn't turn over.</summary>
    public Action? OnFlip { get; init; }

    /// <summary>Seconds of the small jolt when it has landed.</summary>
    public float Settle { get; init; }

    /// <summary>Told in every frame how far the card has come.</summary>
    public Action<float>? OnProgress { get; init; }
}
