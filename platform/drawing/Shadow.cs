using System.Numerics;

namespace VeskaTcg.Platform;

/// <summary>Draws what is on this node once more behind it, moved and in another colour.</summary>
public class Shadow : Component
{
    public Color Color { get; set; } = Color.Black.WithAlpha(0.5f);

    /// <summary>How far the copy lies from the original; y up.</summary>
    public Vector2 Offset { get; set; } = new(1, -1);
}
