/*
 * Describes each change of place as one call to Sequence, with the zones it leads from and to and
 * who may see the card. Most pass Still, which adds no routine of its own; the flip passes Turn,
 * which swaps the faces. Hiding a card affects only how its style is chosen, since its key and
 * instance id are used either way.
 */
using System.Collections;
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTCG.Board;

namespace VeskaTCG.View;

// Cards that change place.
public sealed partial class SetupAnimator
{
    /// <summary>
    /// A revealed draw is for the owner and keeps the card's definition id for the style; a hidden
    /// one passes 0 unless sourceCardId is at least 1.
    /// </summary>
    public IEnumerator AnimateDraw(CardInstance card, Vector2 from, Vector2 to, bool reveal, string? source = null, int sourceCardId = 0) =>
        Sequence("draw", "flight", card, "deck", "hand", from, to, 1, reveal ? PresentationVisibility.Owner : PresentationVisibility.Hidden,
            Still, source: source, sourceCardId: sourceCardId);

    /// <summary>
    /// A null view fails the pattern and counts as face down, so the move is hidden.
    /// </summary>
    public IEnumerator AnimateCardTo(CardView? view, Vector2 from, Vector2 to, Vector2 size, bool restingAtEnd) =>
        Sequence("move", "flight", view?.Instance, "field", "field", from, to, 1, Seen(view is { IsFaceUp: true }), Still, [view]);

    public IEnumerator AnimateFlyingCard(CardInstance? card, Vector2 from, Vector2 to, bool faceDown, string? source = null, int sourceCardId = 0) =>
        Sequence("fly", "flight", card, "zone", "zone", from, to, 1, Seen(!faceDown), Still, source: source, sourceCardId: sourceCardId);

    /// <summary>
    /// The cards only give the count, 0 for a null list. The key is the side's, so the deals of two
    /// sides don't wait for each other.
    /// </summary>
    public IEnumerator AnimateLifeDeal(PlayerSide side, IReadOnlyList<CardInstance>? cards, Vector2 center) =>
        Sequence("life", "flight", null, "cheer-deck", "life", center, center, cards?.Count ?? 0, PresentationVisibility.Hidden, Still, resources: [$"life:{side}"]);

    /// <summary>Turns the cards over; halfway, when nobody sees their faces, they are changed.</summary>
    public IEnumerator AnimateFlip(IReadOnlyList<CardView> views, Action? reveal) =>
        Sequence("flip", "turn", null, "field", "field", default, default, 0, PresentationVisibility.Public, _ => Turn(reveal), views);

    /// <summary>
    /// Each view adds its own key, so the turn waits for earlier presentations of any of these
    /// cards.
    /// </summary>
    public IEnumerator AnimateUnrest(IReadOnlyList<CardView> views) =>
        Sequence("unrest", "turn", null, "field", "field", default, default, 0, PresentationVisibility.Public, Still, views);

    public IEnumerator AnimateToArchive(CardInstance? card, Vector2 from, Vector2 to, Vector2 size) =>
        Sequence("archive", "flight", card, "field", "archive", from, to, 1, PresentationVisibility.Public, Still);

    public IEnumerator AnimateBloomOnto(CardInstance card, Vector2 from, Vector2 to, Vector2 size, string? source = null, int sourceCardId = 0) =>
        Sequence("bloom", "flight", card, "hand", "field", from, to, 1, PresentationVisibility.Public, Still, source: source, sourceCardId: sourceCardId);

    public IEnumerator AnimateCheerTo(CardInstance card, Vector2 from, Vector2 to) => AnimateAttachment(card, from, to, detach: false, host: 0);

    /// <summary>The flight of a card for those who present it themselves.</summary>
    public IEnumerator? Transfer(CardInstance card, Vector2 from, Vector2 to, bool visible, PresentationManifest.Style style) => Still(style);

    static PresentationVisibility Seen(bool visible) => visible ? PresentationVisibility.Public : PresentationVisibility.Hidden;

    /// <summary>
    /// Null tells the stage that there is no routine to run; it still holds the views until it is
    /// cleared.
    /// </summary>
    static IEnumerator? Still(PresentationManifest.Style style) => null;

    /// <summary>
    /// As an iterator it runs nothing when called. Sequence calls it before the stage takes hold of
    /// the views, so reveal is invoked only at the first step, after that.
    /// </summary>
    static IEnumerator Turn(Action? reveal)
    {
        reveal?.Invoke();
        yield break;
    }
}
