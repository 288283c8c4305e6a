using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

/// <summary>Moves a line of text into the middle once everything around it has gone.</summary>
public sealed class ResultSpotlight : Component
{
    const float Quickness = 9;
    const float Enlarged = 1.5f;

    Vector2 rest;
    float amount;

    /// <summary>What stands around the text.</summary>
    public Group? Surroundings { get; set; }

    public Vector2 Middle { get; set; }

    protected override void OnCreated() => rest = Node.Position;

    protected override void OnUpdate()
    {
        var target = Surroundings is { Alpha: < 0.5f } ? 1 : 0;
        amount += (target - amount) * Math.Clamp(Quickness * Clock.UnscaledDelta, 0, 1);
        Node.Position = Vector2.Lerp(rest, Middle, amount);
        Node.Scale = new(float.Lerp(1, Enlarged, amount));
    }
}
