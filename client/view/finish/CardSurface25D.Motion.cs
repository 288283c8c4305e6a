using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

public sealed partial class CardSurface25D
{
    public const float HoverTiltDegrees = 9;
    public const float LargeHoverTiltDegrees = 12;

    // Below this many degrees nobody sees a difference, and a card at rest costs nothing.
    const float StillDegrees = 0.004f;

    static CardSurface25D? hoveredHand;

    bool hand;
    bool hovered;
    bool large;
    bool playable;
    float height;
    bool ambientMotion;
    bool hoverAllowed = true;
    Vector2 tilt;
    double visualTime;
    double handSweepTime;

    /// <summary>The card is in the local player's hand, where only one is lifted at a time.</summary>
    public void SetHand(bool on)
    {
        hand = on;
        frontMaterial?.Set("_HandSweep", HandSweepVector);
        if (on && hovered) SetHovered(true);
        if (!on && hoveredHand == this) hoveredHand = null;
    }

    public void SetHovered(bool on)
    {
        if (on && hoverAllowed && hand)
        {
            if (hoveredHand is { } other && other != this) other.hovered = false;
            hoveredHand = this;
            hovered = true;
            return;
        }
        if (hoveredHand == this) hoveredHand = null;
        hovered = on && hoverAllowed;
    }

    public void SetHoverAllowed(bool on)
    {
        hoverAllowed = on;
        if (!on) SetHovered(false);
    }

    /// <summary>Lights the card: it can be used now.</summary>
    public void SetPlayable(bool on)
    {
        if (playable == on) return;
        playable = on;
        RefreshLayers();
    }

    /// <summary>How far the card is above the table: 0 lies on it. Its shadow tells.</summary>
    public void SetHeight(float above) => height = above;

    /// <summary>The card is shown large, to be looked at.</summary>
    public void SetLarge(bool on) => large = on;

    /// <summary>Lets the card sway by itself.</summary>
    public void SetAmbientMotion(bool on)
    {
        ambientMotion = on;
        if (!on && !hovered) tilt = default;
    }

    protected override void OnPointerEnter(PointerEvent pointer) => SetHovered(true);

    protected override void OnPointerExit(PointerEvent pointer) => SetHovered(false);

    protected override void OnLateUpdate()
    {
        if (front is null) return;
        var delta = Clock.UnscaledDelta;
        if (!hand || hovered) visualTime += delta;
        if (hand && !faceDown && hasFoil) handSweepTime += delta;
        var target = Target((float)visualTime);
        tilt += (target - tilt) * Math.Clamp(1 - MathF.Exp(-9 * delta), 0, 1);
        if (Vector2.DistanceSquared(tilt, target) < StillDegrees * StillDegrees) tilt = target;
        RefreshLayers();
    }

    /// <summary>The tilt, in degrees about the level and the upright axis, for a pointer at this place: 0 is the middle, 1 an edge.</summary>
    internal static Vector2 PointerTilt(Vector2 point, bool isLarge)
    {
        var length = point.Length();
        if (length == 0) return default;
        return new Vector2(-point.Y, point.X) / length * Math.Min(1, length) * (isLarge ? LargeHoverTiltDegrees : HoverTiltDegrees);
    }

    Vector2 Target(float time)
    {
        if (hovered && front!.Node.TryLocalPoint(Pointer.Position, out var pointer))
        {
            var room = front.Node.Rect;
            return PointerTilt((pointer - room.Center) / Vector2.Max(Vector2.One, room.Size / 2), large);
        }
        if (!hovered && ambientMotion) return new(4 * MathF.Sin(0.55f * time + 6 * phase), 6 * MathF.Cos(0.43f * time + 6 * phase));
        return large ? new(2 * MathF.Sin(0.65f * time + 6 * phase), 3.2f * MathF.Cos(0.5f * time + 6 * phase)) : default;
    }
}
