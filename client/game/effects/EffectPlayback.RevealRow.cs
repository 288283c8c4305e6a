using System.Collections;
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// The row in which cards are shown that an effect looked at.
sealed partial class EffectPlayback
{
    const float RevealLift = 24, RevealDim = 0.55f, RevealGap = 14;
    const float RevealHoldMine = 3, RevealHoldRival = 2;

    static readonly Vector2 RevealCardSize = new(120, 168);

    /// <param name="look">The cards, and who sees them.</param>
    /// <param name="ends">Where each of them is now.</param>
    /// <param name="style">How fast it goes.</param>
    IEnumerator PlayRevealCore(CardReveal look, Vector2[] ends, PresentationManifest.Style style)
    {
        if (CardPrefab is null || FloatLayer is null) yield break;
        var first = look.Looked[0];
        var row = new Vector2(BoardLayout.CanvasW / 2, first.Owner == places.Local ? 430 : 790);
        var pile = places.SlotCenter(places.SideOf(first.Owner), look.Origin, 0);
        using (presenter.Information?.Reveal(look.ViewerLooked ? look.Looked : look.Chosen))
        {
            var shade = SpawnRowShade(row, PlaceInRow(look.Looked.Count - 1).X - PlaceInRow(0).X);
            var cards = look.Looked.Select((card, i) => new RevealedCard(card, SpawnRevealed(look, card), PlaceInRow(i), ends[i])).ToList();
            // A lost life card has left its pile, which is drawn anew only after all that follows.
            foreach (var card in look.Looked.Where(card => look.Origin == ZoneId.Life && LiesFaceUp(card))) presenter.HideDeparture(card);
            try
            {
                yield return Motion.Play(style.Seconds(0.35f), share =>
                {
                    shade.Alpha = share;
                    foreach (var card in cards) card.MoveTo(Vector2.Lerp(pile, card.Start, Motion.Smooth(share)));
                });
                yield return ShowRevealed(look, cards, style);
                yield return LandRevealed(cards, shade, row, style);
                foreach (var card in look.Chosen.Where(card => card.Owner.Stage.All().Any(stack => stack.Attached.Contains(card))))
                    yield return animator.AttachmentLanding(card, WhereIsNow(card.Owner, card), style);
            }
            finally
            {
                foreach (var card in cards) LeaveRevealed(card);
                animator.ReleaseTemporary(shade.Node);
            }
        }
        presenter.RenderAll();
        Revealed?.Invoke();

        Vector2 PlaceInRow(int index)
        {
            // So many cards that they don't fit beside each other lie closer together.
            var step = Math.Min(RevealCardSize.X + RevealGap, (BoardLayout.CanvasW - 2 * RevealCardSize.X) / Math.Max(1, look.Looked.Count - 1));
            return row + new Vector2((index - (look.Looked.Count - 1) / 2f) * step, 0);
        }
    }

    CardView SpawnRevealed(CardReveal look, CardInstance card)
    {
        var view = CardPrefab!(FloatLayer!);
        animator.TrackTemporary(view.Node);
        view.Node.Place(Anchor.BottomLeft, default, RevealCardSize).Pivot = Anchor.Center;
        view.Node.GetOrAdd<Group>().BlocksPointer = false;
        if (look.ViewerLooked) view.BindProjected(card, presenter.Information!);
        else view.BindCard(card, faceDown: true, look.Origin is ZoneId.Life or ZoneId.CheerDeck);
        return view;
    }

    /// <summary>Who looked sees the chosen cards stand out; the other player sees them turned over.</summary>
    IEnumerator ShowRevealed(CardReveal look, List<RevealedCard> cards, PresentationManifest.Style style)
    {
        var chosen = cards.Where(card => look.Chosen.Contains(card.Card)).ToList();
        if (look.ViewerLooked)
        {
            foreach (var card in chosen) card.View.SetHighlighted(true);
            yield return Motion.Play(style.Seconds(0.12f), share =>
            {
                foreach (var card in chosen) card.MoveTo(card.Start + new Vector2(0, RevealLift * Motion.Smooth(share)));
                foreach (var card in cards.Except(chosen)) card.Fade(1 - (1 - RevealDim) * share);
            });
            yield return Wait.Seconds(style.Seconds(chosen.Count > 0 ? RevealHoldMine : 0.8f));
        }
        else if (chosen.Count == 0)
            yield return Wait.Seconds(style.Seconds(0.6f));
        else
        {
            yield return Wait.Seconds(style.Seconds(0.3f));
            yield return FlipAll(chosen, faceUp: true, look.Origin);
            yield return Wait.Seconds(style.Seconds(RevealHoldRival));
            if (look.Origin != ZoneId.Life) yield return FlipAll(chosen.FindAll(card => !LiesFaceUp(card.Card)), faceUp: false, look.Origin);
        }
    }

    IEnumerator FlipAll(List<RevealedCard> cards, bool faceUp, ZoneId origin)
    {
        const float Half = 0.14f;

        yield return Motion.Play(Half, share => Turn(90 * Motion.Smooth(share)));
        var cheerBack = origin is ZoneId.Life or ZoneId.CheerDeck;
        foreach (var (card, view) in cards.Where(card => card.View.IsAlive()).Select(card => (card.Card, card.View)))
        {
            if (faceUp) view.BindProjected(card, presenter.Information!, cheerBack);
            else view.BindCard(card, faceDown: true, cheerBack);
        }
        yield return Motion.Play(Half, share => Turn(90 * (Motion.Smooth(share) - 1)));

        void Turn(float angle)
        {
            foreach (var card in cards)
                if (card.View.IsAlive()) card.View.SetPresentationFlip(angle);
        }
    }

    /// <summary>Every card flies to where it is now; into a hand as the very card that will lie there.</summary>
    IEnumerator LandRevealed(List<RevealedCard> cards, Group shade, Vector2 row, PresentationManifest.Style style)
    {
        const float Arc = 60, HalfWay = 0.5f;

        var reflows = new List<Action<float>>();
        foreach (var card in cards)
        {
            card.Start = card.View.IsAlive() ? card.View.Node.Position : row;
            // A lost life card is the rival's, and faces her until she has chosen who gets it.
            if (card.Card.FaceUp && PileOf(card.Card) == ZoneId.Life) card.Angle = 180;
            if (!card.View.IsAlive() || !presenter.TryHandDestination(card.Card, FloatLayer, out var center, out var size, out var angle)) continue;
            (card.End, card.EndSize, card.Angle, card.Arrives) = (center, size, angle, true);
            presenter.AdoptHandArrival(card.Card, card.View);
            animator.KeepTemporary(card.View.Node);
            if (presenter.HandArrivalReflow(card.Card) is { } reflow) reflows.Add(reflow);
        }
        var turning = cards.Where(card => card.View.IsAlive() && card.View.IsFaceUp != LiesFaceUp(card.Card)).ToList();
        yield return Motion.Play(style.Seconds(0.45f), share =>
        {
            var way = Motion.Smooth(share);
            shade.Alpha = 1 - share;
            foreach (var reflow in reflows) reflow(way);
            if (share >= HalfWay) ShowOtherSide(turning);
            foreach (var card in turning)
                if (card.View.IsAlive()) card.View.SetPresentationFlip(SetupAnimator.FlipAngle(share, HalfWay));
            foreach (var card in cards)
            {
                if (!card.View.IsAlive()) continue;
                card.View.Node.Size = Vector2.Lerp(RevealCardSize, card.EndSize, way);
                card.View.Node.Rotation = Rotation.Z(card.Angle * way);
                card.Fade(Math.Max(card.View.Node.Get<Group>()!.Alpha, way));
                card.MoveTo(Vector2.Lerp(card.Start, card.End, way) + new Vector2(0, Arc * Motion.Swell(way)));
            }
        });
    }

    /// <summary>What the local player sees of a card once it has landed.</summary>
    bool LiesFaceUp(CardInstance card)
    {
        var owner = card.Owner;
        if (presenter.Information?.CanSee(card) != true) return false;
        if (owner.Hand.Cards.Contains(card)) return owner == places.Local;
        // A lost life card is on its way to a member.
        if (owner.Life.Cards.Contains(card)) return card.FaceUp;
        return !new[] { owner.Deck, owner.CheerDeck, owner.VeskaPower }.Any(pile => pile.Cards.Contains(card));
    }

    static void ShowOtherSide(List<RevealedCard> cards)
    {
        foreach (var card in cards)
        {
            if (card.Turned || !card.View.IsAlive()) continue;
            card.Turned = true;
            card.View.BindCard(card.Card, faceDown: card.View.IsFaceUp);
        }
    }

    /// <summary>Darkens the board behind the row, so that only the row is read.</summary>
    Group SpawnRowShade(Vector2 middle, float width)
    {
        const float Margin = 56, Soft = 28;

        var shade = new Node("RevealShade", FloatLayer).Place(Anchor.BottomLeft, default, RevealCardSize + new Vector2(width + 2 * Margin, 2 * Margin));
        (shade.Pivot, shade.Position) = (Anchor.Center, middle);
        shade.Add<Picture>(picture =>
            (picture.Sprite, picture.Type, picture.Color, picture.PointerTarget) = (SoftShape.Rectangle(Soft, Soft), PictureType.Sliced, Style.Night.WithAlpha(0.82f), false));
        animator.TrackTemporary(shade);
        return shade.Add<Group>(group => (group.Alpha, group.BlocksPointer) = (0, false));
    }

    void LeaveRevealed(RevealedCard card)
    {
        if (!card.Arrives || !card.View.IsAlive())
        {
            animator.ReleaseTemporary(card.View.Node);
            return;
        }
        var group = card.View.Node.GetOrAdd<Group>();
        (group.Alpha, group.BlocksPointer) = (1, true);
        presenter.CompleteHandArrival(card.Card, card.View);
    }

    /// <summary>One card of the row, and where it goes from there.</summary>
    sealed class RevealedCard(CardInstance card, CardView view, Vector2 start, Vector2 end)
    {
        public CardInstance Card { get; } = card;
        public CardView View { get; } = view;
        public Vector2 Start { get; set; } = start;
        public Vector2 End { get; set; } = end;
        public Vector2 EndSize { get; set; } = new(BoardLayout.CardW, BoardLayout.CardH);
        public float Angle { get; set; }

        /// <summary>It lands in a hand and stays there.</summary>
        public bool Arrives { get; set; }

        /// <summary>On its way it has shown its other side.</summary>
        public bool Turned { get; set; }

        public void MoveTo(Vector2 center)
        {
            if (View.IsAlive()) View.Node.Position = center;
        }

        public void Fade(float alpha)
        {
            if (View.IsAlive()) View.Node.Get<Group>()!.Alpha = alpha;
        }
    }
}
