using System.Collections;
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;

namespace VeskaTCG.View;

/// <summary>Moves the cards of the board.</summary>
public sealed class SetupAnimator : Component
{
    public BoardPresenter? Presenter { get; set; }
    public Node? AnimationLayer { get; set; }
    public PresentationSequence Sequences { get; } = new();

    public void CancelPresentation() => Sequences.CancelAll();

    public IEnumerator AnimateUnrest(IReadOnlyList<CardView> views) => Nothing();

    public IEnumerator AnimateCardTo(CardView? view, Vector2 from, Vector2 to, Vector2 size, bool restingAtEnd) => Nothing();

    public IEnumerator AnimateDraw(CardInstance card, Vector2 from, Vector2 to, bool reveal, string? source = null, int sourceCardId = 0) => Nothing();

    public IEnumerator AnimateCheerTo(CardInstance card, Vector2 from, Vector2 to) => Nothing();

    public IEnumerator AnimateBloomOnto(CardInstance card, Vector2 from, Vector2 to, Vector2 size, string? source = null, int sourceCardId = 0) => Nothing();

    public IEnumerator AnimateFlyingCard(CardInstance? card, Vector2 from, Vector2 to, bool faceDown, string? source = null, int sourceCardId = 0) => Nothing();

    public IEnumerator AnimateActivation(CardView? widget, Vector2 center, bool gift, string title) => Nothing();

    public IEnumerator AnimateArtsDeclare(CardView? widget, Color color) => Nothing();

    public IEnumerator AnimateBattleSignal(CardView? attacker, Vector2 target, Color color, string artName) => Nothing();

    public IEnumerator AnimateDamageDrop(Vector2 center, Vector2 size, int amount, CardView? target, string? source = null, int sourceCardId = 0) => Nothing();

    public IEnumerator AnimateAttachmentCue(CardInstance? card, Vector2 center, bool detach) => Nothing();

    public IEnumerator AnimateToArchive(CardInstance? card, Vector2 from, Vector2 to, Vector2 size) => Nothing();

    public IEnumerator AnimateDeckInsertion(CardInstance? card, Vector2 from, Vector2 center, bool bottom, bool visible, bool alreadyLanded) => Nothing();

    public IEnumerator AnimateShufflePile(Vector2 center, int count, bool cheerBack, string resource, Player owner) => Nothing();

    public IEnumerator AnimateLifeDeal(PlayerSide side, IReadOnlyList<CardInstance> cards, Vector2 center) => Nothing();

    public IEnumerator AnimateFlip(IReadOnlyList<CardView> views, Action reveal)
    {
        reveal();
        yield break;
    }

    static IEnumerator Nothing()
    {
        yield break;
    }
}
