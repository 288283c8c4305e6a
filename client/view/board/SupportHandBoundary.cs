using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Interaction;

/// <summary>A support card is only played once it has been dragged out of the hand, past a line that can be seen.</summary>
sealed class SupportHandBoundary : IDisposable
{
    public const float Margin = 24;

    static readonly Color Edge = new(0.45f, 0.8f, 1, 0.7f);

    readonly Node hand;
    readonly Node field;
    readonly PlayerSide side;
    readonly Vector2 start;
    readonly Vector2 screenSize = App.Screen.Size;
    readonly Node marker;
    readonly float fieldEdge;

    public SupportHandBoundary(CardSlot source, Node field, Vector2 press)
    {
        (hand, this.field, side) = (source.Node, field, source.Owner);
        hand.TryLocalPoint(press, out start);
        var bounds = Bounds();
        fieldEdge = side == PlayerSide.Player ? bounds.Max.Y + Margin : bounds.Y - Margin;
        marker = new("SupportActivationEdge", hand) { AnchorMin = hand.Pivot, AnchorMax = hand.Pivot, Position = new(bounds.Center.X, fieldEdge), Size = new(bounds.Width, 2) };
        marker.Add<LayoutElement>(element => element.Ignored = true);
        marker.Add<Picture>(line => (line.Color, line.PointerTarget) = (Edge, false));
    }

    public bool CanRelease(Vector2 point)
    {
        if (!hand.IsAlive() || !field.IsAlive() || App.Screen.Size != screenSize) return false;
        if (!field.ContainsScreenPoint(point) || !hand.TryLocalPoint(point, out var local)) return false;
        if (Vector2.DistanceSquared(local, start) < Margin * Margin) return false;
        return side == PlayerSide.Player ? local.Y > fieldEdge : local.Y < fieldEdge;
    }

    public void Dispose()
    {
        if (!marker.IsAlive()) return;
        marker.Active = false;
        marker.Destroy();
    }

    /// <summary>The hand with every card that stands out of it.</summary>
    Rect Bounds()
    {
        var bounds = hand.Rect;
        var cards = 0;
        Span<Vector3> corners = stackalloc Vector3[4];
        foreach (var child in hand.Children)
        {
            if (!child.IsActive || child.Get<CardView>() is null) continue;
            cards++;
            child.WorldCorners(corners);
            foreach (var corner in corners)
            {
                var local = hand.FromWorld(corner);
                bounds = bounds.Including(new(local.X, local.Y));
            }
        }
        return MobileUi.On && hand.Get<HandFanLayout>() is not null ? WithLargestFan(bounds, cards) : bounds;
    }

    /// <summary>On a phone the fan may still grow, and the line must not end up inside it.</summary>
    Rect WithLargestFan(Rect bounds, int cards)
    {
        const float Scale = HandFanLayout.FocusedScale;

        var half = new Vector2(BoardLayout.CardW, BoardLayout.CardH) * Scale / 2;
        for (var i = 0; i < cards; i++)
        {
            HandFanLayout.Pose(hand.Rect.Size, i, cards, out var position, out var angle, Scale);
            foreach (var corner in new Vector2[] { -half, half, new(-half.X, half.Y), new(half.X, -half.Y) })
                bounds = bounds.Including(hand.Rect.Center + position + Vector2.Transform(corner, Rotation.Z(angle)));
        }
        return bounds;
    }
}
