using System.Collections;
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;

namespace VeskaTCG.View;

// Cards that change place.
public sealed partial class SetupAnimator
{
    const float Across = -90;

    static readonly Vector2 ArchivedSize = new(80, 112);

    public IEnumerator AnimateDraw(CardInstance card, Vector2 from, Vector2 to, bool reveal, string? source = null, int sourceCardId = 0) =>
        Sequence("draw", "flight", card, "deck", "hand", from, to, 1, reveal ? PresentationVisibility.Owner : PresentationVisibility.Hidden,
            style =>
            {
                Presenter?.ShowDrawDeparture(card);
                return IntoHand(card, from, to, visible: false, reveal, style);
            }, source: source, sourceCardId: sourceCardId);

    public IEnumerator AnimateCardTo(CardView? view, Vector2 from, Vector2 to, Vector2 size, bool restingAtEnd) =>
        Sequence("move", "flight", view?.Instance, "field", "field", from, to, 1, Seen(view is { IsFaceUp: true }),
            style => Glide(view, from, to, size, restingAtEnd, style), [view]);

    /// <param name="across">Whether the card lies on its side where it comes from, and where it lands.</param>
    public IEnumerator AnimateFlyingCard(
        CardInstance? card, Vector2 from, Vector2 to, bool faceDown, string? source = null, int sourceCardId = 0, (bool First, bool Last) across = default) =>
        Sequence("fly", "flight", card, "zone", "zone", from, to, 1, Seen(!faceDown),
            style => Transfer(card, from, to, !faceDown, style, across), source: source, sourceCardId: sourceCardId);

    public IEnumerator AnimateLifeDeal(PlayerSide side, IReadOnlyList<CardInstance>? cards, Vector2 center) =>
        Sequence("life", "flight", null, "cheer-deck", "life", center, center, cards?.Count ?? 0, PresentationVisibility.Hidden,
            style => DealLife(side, cards ?? [], center, style), resources: [$"life:{side}"]);

    /// <summary>Turns the cards over; halfway, when nobody sees their faces, they are changed.</summary>
    public IEnumerator AnimateFlip(IReadOnlyList<CardView> views, Action? reveal) =>
        Sequence("flip", "turn", null, "field", "field", default, default, 0, PresentationVisibility.Public, style => Flip(views, reveal, style), views);

    public IEnumerator AnimateUnrest(IReadOnlyList<CardView> views) =>
        Sequence("unrest", "turn", null, "field", "field", default, default, 0, PresentationVisibility.Public, style => Unrest(views, style), views);

    /// <param name="upright">It is held up for the local player to read, whoever owns it.</param>
    public IEnumerator AnimateToArchive(CardInstance? card, Vector2 from, Vector2 to, Vector2 size, bool upright = false) =>
        Sequence("archive", "flight", card, "field", "archive", from, to, 1, PresentationVisibility.Public, style => Archive(card, from, to, size, upright, style));

    public IEnumerator AnimateBloomOnto(CardInstance card, Vector2 from, Vector2 to, Vector2 size, string? source = null, int sourceCardId = 0) =>
        Sequence("bloom", "flight", card, "hand", "field", from, to, 1, PresentationVisibility.Public,
            style => Bloom(card, from, to, size, style), source: source, sourceCardId: sourceCardId);

    /// <param name="heldUp">How large it is held up for the local player to read; nothing when it isn't.</param>
    public IEnumerator AnimateCheerTo(CardInstance card, Vector2 from, Vector2 to, Vector2 heldUp = default) =>
        AnimateAttachment(card, from, to, detach: false, host: 0, heldUp);

    /// <summary>The flight of a card for those who present it themselves.</summary>
    public IEnumerator Transfer(
        CardInstance? card, Vector2 from, Vector2 to, bool visible, PresentationManifest.Style style, (bool First, bool Last) across = default)
    {
        Presenter?.HideDeparture(card);
        if (Spawn(card, from, Standing) is not { } copy) yield break;
        if (visible && card is not null) copy.BindCard(card, faceDown: false);
        try
        {
            var angle = across.First ? Across : 0;
            yield return Move(copy, from, to, style.Seconds(0.3f), (across.Last ? Across : 0) - angle, angle);
        }
        finally
        {
            LeaveInPlace(copy.Node, card);
        }
    }

    static PresentationVisibility Seen(bool visible) => visible ? PresentationVisibility.Public : PresentationVisibility.Hidden;

    /// <summary>The flight of a card that lies in a hand by now.</summary>
    /// <param name="card">The card.</param>
    /// <param name="from">Where it is seen.</param>
    /// <param name="to">Where it lands when the board shows no hand.</param>
    /// <param name="visible">Whether its face is seen there.</param>
    /// <param name="reveal">Whether its face will be seen in the hand.</param>
    /// <param name="style">How fast it goes.</param>
    public IEnumerator IntoHand(CardInstance card, Vector2 from, Vector2 to, bool visible, bool reveal, PresentationManifest.Style style)
    {
        const float Bulge = 1.45f;

        if (visible) Presenter?.HideDeparture(card);
        var (center, size, angle) = (to, Standing, 0f);
        // Into a hand the card flies as the very widget that will lie there.
        var hand = Presenter is { } board && board.TryHandDestination(card, AnimationLayer, out center, out size, out angle) ? board : null;
        if (hand is null) (center, size, angle) = (to, Standing, 0);
        if ((hand?.BeginHandArrival(card, AnimationLayer!) ?? Spawn(card, from, Standing)) is not { } view) yield break;
        view.BindCard(card, faceDown: !visible);
        LayAt(view.Node, from, Standing);
        // A face that is seen doesn't rise above the edge of the board, and the rival's looks at the rival from the start.
        var arc = 150 * style.Intensity;
        if (visible) arc = Math.Min(arc, BoardLayout.CanvasH - Bulge * Standing.Y / 2 - Math.Max(from.Y, center.Y));
        var lies = visible && IsRivals(card.Owner) ? angle : 0;
        // Its face is there when it turns over.
        if (reveal) ArtCache.Prefetch([card.Definition], small: false);
        var pointer = view.Node.GetOrAdd<Group>();
        var blocked = pointer.BlocksPointer;
        pointer.BlocksPointer = false;
        try
        {
            yield return Fly(view, from, center, Standing, style.Seconds(FlightSeconds), new()
            {
                Arc = arc,
                Bulge = Bulge,
                ToSize = size,
                Angle = lies,
                Spin = angle - lies,
                FlipAt = 0.5f,
                OnFlip = reveal != visible ? () => view.BindCard(card, faceDown: !reveal) : null,
                OnProgress = hand?.HandArrivalReflow(card),
            });
        }
        finally
        {
            if (pointer.IsAlive()) pointer.BlocksPointer = blocked;
            if (hand is not null) hand.CompleteHandArrival(card, view);
            else ReleaseTemporary(view.Node);
        }
    }

    IEnumerator Glide(CardView? view, Vector2 from, Vector2 to, Vector2 size, bool restingAtEnd, PresentationManifest.Style style)
    {
        if (!view.IsAlive() || AnimationLayer is null) yield break;
        var card = view.Node;
        // A resting card is laid out across its place. In flight all are measured upright, so that none jumps.
        var place = card.Rect.Size;
        var rested = place.X > place.Y;
        if (rested) place = new(place.Y, place.X);
        var angle = BoardPresenter.AngleOf(card.Rotation);
        var turn = BoardPresenter.ShortestTurn(angle, (restingAtEnd ? -90 : 0) + (LooksAtRival(angle) ? 180 : 0));
        var scale = rested ? CardView.RestingScale(place) : card.Scale.X;
        var toScale = restingAtEnd ? CardView.RestingScale(size) : 1;
        card.SetParent(AnimationLayer);
        card.SetAsLastChild();
        LayAt(card, from, place);
        yield return Motion.Play(style.Seconds(0.32f), share =>
        {
            var way = Motion.Smooth(share);
            card.Size = Vector2.Lerp(place, size, way);
            card.Position = Vector2.Lerp(from, to, way);
            card.Scale = new(scale + (toScale - scale) * way);
            view.Turn(Rotation.Z(angle + turn * way));
            view.Surface.SetHeight(0.25f * Motion.Swell(way));
        }, view);
    }

    /// <summary>The rival's cards lie the other way round, whether they rest or not.</summary>
    static bool LooksAtRival(float angle) => MathF.Abs(BoardPresenter.ShortestTurn(-45, angle)) > 90;

    IEnumerator DealLife(PlayerSide side, IReadOnlyList<CardInstance> cards, Vector2 center, PresentationManifest.Style style)
    {
        if (cards.Count == 0) yield break;
        var dealt = new List<(CardView Copy, CardInstance Card)>();
        try
        {
            foreach (var (card, place) in cards.Zip(BoardLayout.LifeCardRects(cards.Count)))
            {
                if (Spawn(card, center, Standing) is { } copy)
                {
                    dealt.Add((copy, card));
                    StartRoutine(Move(copy, center, BoardLayout.ForSide(place, side).Center, style.Seconds(0.28f), spin: -90));
                }
                yield return Wait.Seconds(style.Seconds(0.07f));
            }
            yield return Wait.Seconds(style.Seconds(0.3f));
        }
        finally
        {
            foreach (var (copy, card) in dealt) LeaveInPlace(copy.Node, card);
        }
    }

    static IEnumerator Flip(IReadOnlyList<CardView> views, Action? reveal, PresentationManifest.Style style)
    {
        if (views.Count > 0) yield return RotateAll(views, 0, 90, style.Seconds(0.16f));
        reveal?.Invoke();
        if (views.Count > 0) yield return RotateAll(views, -90, 0, style.Seconds(0.16f));
    }

    static IEnumerator Unrest(IReadOnlyList<CardView> views, PresentationManifest.Style style)
    {
        if (views.Count == 0) yield break;
        yield return Motion.Play(style.Seconds(0.28f), share =>
        {
            var way = Motion.Smooth(share);
            foreach (var view in views)
            {
                if (!view.IsAlive()) continue;
                view.Turn(Rotation.Z(90 * (way - 1) + (LooksAtRival(BoardPresenter.AngleOf(view.Node.Rotation)) ? 180 : 0)));
                // It grows to the size at which it will stand.
                view.Node.Scale = new(1 + (1 / view.Body.Scale.X - 1) * way);
            }
        });
    }

    IEnumerator Archive(CardInstance? card, Vector2 from, Vector2 to, Vector2 size, bool upright, PresentationManifest.Style style)
    {
        Presenter?.HideDeparture(card);
        if (Spawn(card, from, size, upright) is not { } copy) yield break;
        if (card is not null) copy.BindCard(card, faceDown: false);
        // From the hand it doesn't sink below the edge of the board.
        var arc = Math.Max(-70 * style.Intensity, ArchivedSize.Y / 2 - Math.Min(from.Y, to.Y));
        try
        {
            yield return Fly(copy, from, to, size, style.Seconds(FlightSeconds),
                new() { Arc = arc, Bulge = 1.1f, ToSize = ArchivedSize, Spin = 380 * style.Intensity, FadeOut = true });
        }
        finally
        {
            ReleaseTemporary(copy.Node);
        }
    }

    IEnumerator Bloom(CardInstance card, Vector2 from, Vector2 to, Vector2 size, PresentationManifest.Style style)
    {
        if (AnimationLayer is { } layer && Presenter?.TryCardPosition(card, layer, out var seen) == true) from = seen;
        Presenter?.HideDeparture(card);
        if (Spawn(card, from, Standing) is not { } copy) yield break;
        copy.BindCard(card, faceDown: false);
        try
        {
            yield return Fly(copy, from, to, Standing, style.Seconds(FlightSeconds),
                new() { Arc = 90 * style.Intensity, Bulge = 1.35f, ToSize = size, Settle = 0.12f });
        }
        finally
        {
            LeaveInPlace(copy.Node, card);
        }
    }
}
