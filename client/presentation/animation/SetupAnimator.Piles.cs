using System.Collections;
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

// Cards that are attached to members, and cards that go into piles.
public sealed partial class SetupAnimator
{
    /// <param name="host">The id of the card that the other is attached to; 0 when it doesn't matter.</param>
    /// <param name="heldUp">How large it is held up for the local player to read; nothing when it isn't.</param>
    public IEnumerator AnimateAttachment(CardInstance? card, Vector2 from, Vector2 to, bool detach, int host, Vector2 heldUp = default) =>
        Sequence(detach ? "detach" : "attach", "flight", card, detach ? "attached" : "zone", detach ? "zone" : "attached", from, to, 1,
            PresentationVisibility.Public, style => Attach(card, from, to, detach, heldUp, style), resources: [$"card:{host}"]);

    public IEnumerator AnimateAttachmentCue(CardInstance? card, Vector2 center, bool detach) =>
        Sequence(detach ? "detach" : "attach", "flight", card, "zone", "attached", center, center, 1, PresentationVisibility.Public,
            style => AttachmentCue(card, center, detach, style));

    public IEnumerator AnimateDeckInsertion(CardInstance? card, Vector2 from, Vector2 center, bool bottom, bool visible, bool alreadyLanded) =>
        Sequence(bottom ? "bottom" : "top", "flight", card, "zone", "deck", from, center, 1, Seen(visible),
            style => InsertIntoDeck(card, from, center, bottom, visible, alreadyLanded, style));

    public IEnumerator AnimateShufflePile(Vector2 center, int count, bool cheerBack, string resource, Player owner) =>
        Sequence("shuffle", "flight", null, "deck", "deck", center, center, count, PresentationVisibility.Hidden,
            style => ShufflePile(center, count, cheerBack, owner, style), resources: [resource]);

    /// <summary>The sign of a card that lands on a member, for those who present the card themselves.</summary>
    public IEnumerator AttachmentLanding(CardInstance? card, Vector2 center, PresentationManifest.Style style) =>
        AttachmentCue(card, center, detach: false, style);

    IEnumerator Attach(CardInstance? card, Vector2 from, Vector2 to, bool detach, Vector2 heldUp, PresentationManifest.Style style)
    {
        const float AttachedShare = 0.35f;

        Presenter?.HideDeparture(card);
        var size = heldUp == default ? Standing : heldUp;
        if (Spawn(card, from, size, upright: heldUp != default) is not { } copy) yield break;
        if (card is not null) copy.BindCard(card, faceDown: false);
        try
        {
            if (detach) yield return AttachmentCue(card, from, detach, style);
            yield return Fly(copy, from, to, size, style.Seconds(0.42f), new()
            {
                Arc = (detach ? 60 : 95) * style.Intensity,
                Bulge = detach ? 1.08f : 1.22f,
                ToSize = detach ? Standing : Standing * AttachedShare,
                Spin = detach ? -12 : 0,
            });
            if (!detach) yield return AttachmentCue(card, to, detach, style);
        }
        finally
        {
            ReleaseTemporary(copy.Node);
        }
    }

    IEnumerator AttachmentCue(CardInstance? card, Vector2 center, bool detach, PresentationManifest.Style style)
    {
        if (card is null || Decorate(detach ? "DetachSymbol" : "AttachSymbol", new(110, 110)) is not { } node) yield break;
        node.Position = center;
        var cue = node.Add<AttachmentCueGraphic>(graphic => graphic.Configure(card.Definition, detach));
        try
        {
            yield return Motion.PlayReal(style.Seconds(0.28f), cue.Frame, cue);
        }
        finally
        {
            ReleaseTemporary(node);
        }
    }

    IEnumerator InsertIntoDeck(CardInstance? card, Vector2 from, Vector2 center, bool bottom, bool visible, bool alreadyLanded, PresentationManifest.Style style)
    {
        var pulse = SpawnPulse(center + new Vector2(0, bottom ? -12 : 12), new(150, 150), ActionPulseKind.Charge,
            bottom ? new(0.42f, 0.74f, 1) : new(1, 0.77f, 0.34f));
        CardView? copy = null;
        try
        {
            if (alreadyLanded)
            {
                yield return Motion.PlayReal(0.2f, share => pulse?.Frame(share, 1 - share));
                yield break;
            }
            Presenter?.HideDeparture(card);
            if ((copy = Spawn(card, from, Standing)) is null) yield break;
            if (visible && card is not null) copy.BindCard(card, faceDown: false);
            pulse?.Frame(0, 0);
            var edge = center + new Vector2(0, bottom ? -14 : 10);
            yield return Fly(copy, from, edge, Standing, style.Seconds(0.4f), new()
            {
                Arc = (bottom ? -25 : 70) * style.Intensity,
                Bulge = 1.06f,
                FlipAt = 0.55f,
                OnFlip = visible ? () => copy.BindCard(card, faceDown: true) : null,
            });
            yield return Motion.PlayReal(0.16f, share =>
            {
                copy.Node.Position = Vector2.Lerp(edge, center, share);
                copy.Node.Rotation = Rotation.Z((bottom ? 3 : -3) * (1 - share));
                copy.Node.Get<Group>()!.Alpha = 1 - share;
                pulse?.Frame(share, 1 - 0.5f * share);
            }, copy);
        }
        finally
        {
            ReleasePulse(pulse);
            ReleaseTemporary(copy?.Node);
        }
    }

    /// <summary>The pile parts into two halves, which riffle into each other and gather again.</summary>
    IEnumerator ShufflePile(Vector2 center, int count, bool cheerBack, Player owner, PresentationManifest.Style style)
    {
        const int MostCopies = 8;

        if (AnimationLayer is null || count <= 1) yield break;
        var copies = new List<CardView>();
        for (var i = 0; i < Math.Min(count, MostCopies); i++)
        {
            if (Spawn(null, center, Standing) is not { } copy) continue;
            copy.BindBack(cheerBack, owner);
            copies.Add(copy);
        }
        try
        {
            yield return Motion.PlayReal(style.Seconds(0.78f), share =>
            {
                for (var i = 0; i < copies.Count; i++)
                    if (copies[i].IsAlive()) Riffle(copies[i].Node, center, i, share);
            });
        }
        finally
        {
            foreach (var copy in copies) ReleaseTemporary(copy.Node);
        }
    }

    static void Riffle(Node card, Vector2 center, int index, float share)
    {
        const float Apart = 0.32f, Together = 0.72f;

        var spread = share < Apart ? Motion.Smooth(share / Apart) : 1 - Motion.Smooth((share - Together) / (1 - Together));
        var riffle = share is > Apart and < Together ? 11 * MathF.Sin(5 * MathF.PI * (share - Apart) + 0.65f * index) : 0;
        var side = index % 2 == 0 ? -1 : 1;
        card.Position = center + spread * new Vector2(44 * side, 0.8f * index + riffle);
        card.Rotation = Rotation.Z(side * spread * (12 + 0.25f * riffle));
        card.Scale = new(1 + 0.04f * spread);
    }
}
