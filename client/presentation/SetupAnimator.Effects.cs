/*
 * Describes each effect or art as one call to Sequence: an action, a renderer, the places, an
 * amount and who may see it. Sequence builds from the card, the views and the resources the keys
 * that make presentations wait for each other. AnimateAttachment adds the host as a resource in
 * the form that Key gives a card, so it also waits for whatever concerns the host.
 */
using System.Collections;
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

// What effects and arts do to cards.
public sealed partial class SetupAnimator
{
    public IEnumerator AnimateActivation(CardView? widget, Vector2 center, bool gift, string title) =>
        Sequence(gift ? "gift" : "collab", "pulse", null, "field", "field", center, center, 0, PresentationVisibility.Public, Still, [widget]);

    /// <param name="host">The id of the card that the other is attached to; 0 when it doesn't matter.</param>
    public IEnumerator AnimateAttachment(CardInstance? card, Vector2 from, Vector2 to, bool detach, int host) =>
        Sequence(detach ? "detach" : "attach", "flight", card, detach ? "attached" : "zone", detach ? "zone" : "attached", from, to, 1,
            PresentationVisibility.Public, Still, resources: [$"card:{host}"]);

    /// <summary>
    /// The cue stays at one point and names no host, so only the card's own key holds it back.
    /// </summary>
    public IEnumerator AnimateAttachmentCue(CardInstance? card, Vector2 center, bool detach) =>
        Sequence(detach ? "detach" : "attach", "flight", card, "zone", "attached", center, center, 1, PresentationVisibility.Public, Still);

    public IEnumerator AnimateArtsDeclare(CardView? widget, Color color) =>
        Sequence("arts", "arts", null, "field", "field", default, default, 0, PresentationVisibility.Public, Still, [widget]);

    /// <summary>
    /// The art's name goes in as the source, so both the style and the recorded occurrence are
    /// looked up by it instead of by "battle".
    /// </summary>
    public IEnumerator AnimateBattleSignal(CardView? attacker, Vector2 target, Color color, string artName) =>
        Sequence("battle", "arts", null, "field", "field", default, target, 0, PresentationVisibility.Public, Still, [attacker], source: artName);

    /// <summary>
    /// The target gives both the card and the view. With sourceCardId 0 the style falls back to the
    /// target's definition id, or to 0 when there is no target.
    /// </summary>
    public IEnumerator AnimateDamageDrop(Vector2 center, Vector2 size, int amount, CardView? target, string? source = null, int sourceCardId = 0) =>
        Sequence("damage", "damage", target?.Instance, "field", "field", center, center, amount, PresentationVisibility.Public, Still, [target], source: source, sourceCardId: sourceCardId);

    public IEnumerator AnimateHeal(CardInstance? card, Vector2 center, int amount, CardView? target, string? source = null, int sourceCardId = 0) =>
        Sequence("heal", "pulse", card, "field", "field", center, center, amount, PresentationVisibility.Public, Still, [target], source: source, sourceCardId: sourceCardId);

    /// <summary>
    /// When not visible, the style gets 0 for the card's id, yet the card's key still counts, so
    /// its order with other presentations is kept.
    /// </summary>
    public IEnumerator AnimateDeckInsertion(CardInstance? card, Vector2 from, Vector2 center, bool bottom, bool visible, bool alreadyLanded) =>
        Sequence(bottom ? "bottom" : "top", "flight", card, "zone", "deck", from, center, 1, Seen(visible), Still);

    /// <summary>
    /// No card and no view take part; the resource alone makes two shuffles of the same pile wait
    /// for each other.
    /// </summary>
    public IEnumerator AnimateShufflePile(Vector2 center, int count, bool cheerBack, string resource, Player owner) =>
        Sequence("shuffle", "flight", null, "deck", "deck", center, center, count, PresentationVisibility.Hidden, Still, resources: [resource]);
}
