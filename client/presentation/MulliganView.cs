/*
 * Holds the status text and the two choices open to the player, and turns Keep and Redraw into
 * events for whoever runs the opening hand. The animation methods share one empty routine, so a
 * caller can wait for them like for any other.
 */
using System.Collections;
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Where the player decides on the opening hand.</summary>
public sealed class MulliganView : Component
{
    /// <summary>Builds the overlay over a board layer of 1920 by 1080.</summary>
    public static MulliganView Create(Node layer) => new Node("Mulligan", layer).Stretch().Add<MulliganView>();

    public event Action? KeepClicked;
    public event Action? RedrawClicked;

    public string Status { get; private set; } = "";
    public bool CanKeep { get; private set; }
    public bool CanRedraw { get; private set; }

    public void SetStatus(string text) => Status = text;

    /// <summary>
    /// Both flags are set in one go, so a choice left over from an earlier call can't stay open
    /// beside the new one.
    /// </summary>
    public void ShowChoice(bool canKeep, bool canRedraw) => (CanKeep, CanRedraw) = (canKeep, canRedraw);

    public void HideChoice() => ShowChoice(false, false);

    public void Keep() => KeepClicked?.Invoke();

    public void Redraw() => RedrawClicked?.Invoke();

    public IEnumerator AnimateDraw(IReadOnlyList<CardInstance> cards, Vector2 deckCenter) => Nothing();

    public IEnumerator AnimateReturnToDeck(Vector2 deckCenter) => Nothing();

    public IEnumerator AnimateToHand(Vector2 handCenter) => Nothing();

    public IEnumerator AnimateRevealToOpponent(IReadOnlyList<CardInstance> cards) => Nothing();

    public IEnumerator ShowRivalReveal(IReadOnlyList<CardInstance>? cards, bool bothInMulligan, Func<bool>? hideAfter) => Nothing();

    /// <summary>
    /// An iterator without a step: its first MoveNext returns false, and the waiting caller goes
    /// on.
    /// </summary>
    static IEnumerator Nothing()
    {
        yield break;
    }
}
