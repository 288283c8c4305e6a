using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Board;

/// <summary>Fans out the local player's hand. On a phone the hand grows while a finger is on it.</summary>
public sealed class HandFanLayout : Component
{
    public const float FocusedScale = 1.2f;

    const float RestingPhoneScale = 0.9f;
    const float StillEnough = 1e-10f;

    readonly List<CardView> cards = [];
    Vector2 lastSize;
    bool focused;
    float scale = 1;

    /// <summary>While true, animations own the hand's size.</summary>
    public Func<bool>? PresentationLocked { get; set; }

    public float CurrentScale => MobileUi.On ? scale : 1;

    /// <summary>Where a card lies in a fan of this many, measured from the fan's middle, and its tilt in degrees.</summary>
    public static void Pose(Vector2 size, int index, int count, out Vector2 position, out float rotation, float scale)
    {
        const float EdgeRoom = 28, Overlap = 0.9f, Lift = 4;

        var gaps = count - 1;
        var width = BoardLayout.CardW * scale;
        var step = count < 2 ? 0 : MathF.Min(Overlap * width, MathF.Max(0, size.X - width - EdgeRoom) / gaps);
        var side = count < 2 ? 0 : 2f * index / gaps - 1;
        var arc = MathF.Min(2 * gaps, 10);
        position = new((index - gaps / 2f) * step, (scale - 1) * BoardLayout.CardH / 2 + (1 - side * side) * arc + Lift);
        rotation = -side * MathF.Min(1.5f * gaps, 7);
    }

    public void SetCards(IReadOnlyList<CardView> current)
    {
        cards.Clear();
        cards.AddRange(current);
        Relayout();
    }

    public void SetFocused(bool on)
    {
        if (MobileUi.On) focused = on;
    }

    public void Relayout()
    {
        lastSize = Node.Rect.Size;
        if (Get<RowLayout>() is { } row) row.Enabled = false;
        for (var i = 0; i < cards.Count; i++)
        {
            if (!LiesHere(cards[i])) continue;
            Pose(lastSize, i, cards.Count, out var position, out var rotation, CurrentScale);
            var card = cards[i].Node;
            card.Place(Anchor.Center, position, new Vector2(BoardLayout.CardW, BoardLayout.CardH) * CurrentScale);
            card.Rotation = Rotation.Z(rotation);
            card.Index = i;
        }
    }

    /// <summary>Whether the fan, or a card that stands out of it, is seen at this point.</summary>
    public bool ContainsScreenPoint(Vector2 point)
    {
        if (Node.ContainsScreenPoint(point)) return true;
        foreach (var card in cards)
            if (LiesHere(card) && card.Node.ContainsScreenPoint(point))
                return true;
        return false;
    }

    protected override void OnCreated()
    {
        if (MobileUi.On) scale = RestingPhoneScale;
    }

    protected override void OnLateUpdate()
    {
        var resized = Vector2.DistanceSquared(Node.Rect.Size, lastSize) >= StillEnough;
        if (MobileUi.On)
        {
            if (Pointer.IsDown() && !BattleCardInspector.IsOpen) focused = ContainsScreenPoint(Pointer.Position);
            if (PresentationLocked?.Invoke() != true) resized |= Grow();
        }
        if (resized) Relayout();
    }

    bool Grow()
    {
        const float Pace = 12, Reached = 0.001f;

        var (before, target) = (scale, focused ? FocusedScale : RestingPhoneScale);
        scale += (target - scale) * Math.Clamp(1 - MathF.Exp(-Pace * Clock.UnscaledDelta), 0, 1);
        if (MathF.Abs(target - scale) < Reached) scale = target;
        return scale != before;
    }

    bool LiesHere(CardView card) => card.IsAlive() && !card.IsPresentationBusy && card.Node.Parent == Node;
}
