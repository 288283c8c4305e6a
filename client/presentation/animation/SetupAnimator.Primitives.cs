using System.Collections;
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;

namespace VeskaTCG.View;

// What every animation is made of. Points are measured from the animation layer's lower-left corner, and name the middle of a card.
public sealed partial class SetupAnimator
{
    const float FlightSeconds = 0.55f;

    static readonly Vector2 Standing = new(BoardLayout.CardW, BoardLayout.CardH);

    /// <summary>A face-down copy of a card above everything that flies already; without a card, only a back.</summary>
    CardView? Spawn(CardInstance? card, Vector2 center, Vector2 size, bool upright = false)
    {
        if (AnimationLayer is null) return null;
        var copy = CardTemplate.Create(AnimationLayer);
        TrackTemporary(copy.Node);
        copy.Node.Add<Group>(group => group.BlocksPointer = false);
        if (card is null) copy.BindBack(cheerBack: false, owner: null);
        else copy.BindCard(card, faceDown: true);
        LayAt(copy.Node, center, size);
        copy.ApplyResting(false);
        // The rival's cards look at the rival, also in flight.
        if (!upright && IsRivals(card?.Owner)) copy.Body.Rotation = Rotation.Z(180);
        return copy;
    }

    bool IsRivals(Player? owner) => owner is not null && Presenter?.LocalPlayer is { } local && owner != local;

    static void LayAt(Node card, Vector2 center, Vector2 size)
    {
        card.Place(Anchor.BottomLeft, default, size);
        (card.Pivot, card.Position) = (Anchor.Center, center);
    }

    IEnumerator Fly(CardView card, Vector2 from, Vector2 to, Vector2 fromSize, float duration, FlyStyle style)
    {
        var node = card.Node;
        var toSize = style.ToSize == default ? fromSize : style.ToSize;
        var bulge = style.Bulge > 0 ? style.Bulge : 1;
        var group = node.Get<Group>();
        var turned = style.OnFlip is null;
        try
        {
            yield return Motion.Play(duration, share =>
            {
                var way = Motion.Smooth(share);
                var height = Motion.Swell(way);
                style.OnProgress?.Invoke(way);
                if (!turned && share >= style.FlipAt)
                {
                    turned = true;
                    style.OnFlip!();
                }
                if (style.OnFlip is not null) card.SetPresentationFlip(FlipAngle(share, style.FlipAt));
                node.Size = Vector2.Lerp(fromSize, toSize, way) * (1 + (bulge - 1) * height);
                node.Position = Vector2.Lerp(from, to, way) + new Vector2(0, style.Arc * height);
                node.Rotation = Rotation.Z(style.Angle + way * style.Spin);
                card.Surface.SetHeight(height * (bulge - 1));
                if (style.FadeOut && group is not null) group.Alpha = 1 - way * way;
            }, card);
            if (card.IsAlive() && style.Settle > 0) yield return Settle(card, toSize, style.Settle);
        }
        finally
        {
            if (card.IsAlive())
            {
                card.SetPresentationFlip(0);
                card.Surface.SetHeight(0);
            }
        }
    }

    /// <summary>Until the turning point towards the edge, from there on back from the other side.</summary>
    internal static float FlipAngle(float share, float at)
    {
        const float Least = 0.001f;
        return share < at
            ? 90 * Math.Clamp(share / Math.Max(at, Least), 0, 1)
            : 90 * (Math.Clamp((share - at) / Math.Max(1 - at, Least), 0, 1) - 1);
    }

    static IEnumerator Move(CardView card, Vector2 from, Vector2 to, float duration, float spin = 0, float angle = 0) =>
        Motion.Play(duration, share =>
        {
            var way = Motion.Smooth(share);
            card.Node.Position = Vector2.Lerp(from, to, way);
            card.Node.Rotation = Rotation.Z(angle + way * spin);
        }, card);

    /// <summary>The jolt of a card that has been put down.</summary>
    static IEnumerator Settle(CardView card, Vector2 size, float duration) =>
        Motion.Play(duration, share => card.Node.Size = size * (1 + 0.18f * Motion.Swell(share)), card);

    static IEnumerator RotateAll(IReadOnlyList<CardView> cards, float from, float to, float duration) =>
        Motion.Play(duration, share =>
        {
            foreach (var card in cards)
                if (card.IsAlive()) card.SetPresentationFlip(from + (to - from) * Motion.Smooth(share));
        });
}
