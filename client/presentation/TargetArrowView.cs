using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>The arrow from an attacker to the pointer.</summary>
public sealed class TargetArrowView : Component
{
    public bool IsShown { get; private set; }

    public void Show(Vector2 from) => IsShown = true;

    public void Hide() => IsShown = false;
}
