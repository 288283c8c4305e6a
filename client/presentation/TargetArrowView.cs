using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>The arrow from an attacker to the pointer.</summary>
public sealed class TargetArrowView : Component
{
    /// <summary>Builds the arrow on a board layer of 1920 by 1080.</summary>
    public static TargetArrowView Create(Node layer) => new Node("TargetArrow", layer).Stretch().Add<TargetArrowView>();

    public bool IsShown { get; private set; }

    public void Show(Vector2 from) => IsShown = true;

    public void Hide() => IsShown = false;
}
