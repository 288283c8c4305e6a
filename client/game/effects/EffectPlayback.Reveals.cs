using System.Collections;
using System.Collections.Concurrent;
using System.Numerics;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTCG.Board;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// Cards that effects look at, and show.
sealed partial class EffectPlayback
{
    readonly ConcurrentQueue<CardReveal> reveals = [];
    readonly HashSet<int> presentedLookCards = [];
    CardInstance? pendingLifeCheer;

    public void InstallRevealObserver() => CardChoice.LookObserver = OnLook;

    public static void UninstallRevealObserver() => CardChoice.LookObserver = null;

    /// <summary>The local player's life card that was last turned up; it is theirs to place, and isn't shown here.</summary>
    public CardInstance? TakeLifeCheer() => Interlocked.Exchange(ref pendingLifeCheer, null);

    /// <summary>Called on the thread of the effect that looks.</summary>
    void OnLook(IReadOnlyList<CardInstance> looked, IReadOnlyList<CardInstance> chosen)
    {
        if (looked.Count == 0) return;
        var origin = ChoiceMetadata.Current?.Origin == "power" ? ZoneId.VeskaPower : PileNamed(WebReplay.AnnouncedLookOrigin) ?? OriginOf(looked[0]);
        // The player's own lost life card becomes a cheer, which is placed by hand.
        if (origin == ZoneId.Life && looked[0].Owner == places.Local)
        {
            Volatile.Write(ref pendingLifeCheer, looked[0]);
            return;
        }
        var source = AbilityContext.CurrentSource?.Definition;
        reveals.Enqueue(new([.. looked], [.. chosen], origin, source?.Id ?? 0, source?.CardNumber, CardChoice.ChooserNow == places.Local));
    }

    static ZoneId? PileNamed(string? origin) => origin switch
    {
        "life" => ZoneId.Life,
        "power" => ZoneId.VeskaPower,
        "cheer" => ZoneId.CheerDeck,
        "deck" => ZoneId.Deck,
        _ => null,
    };

    /// <summary>A card may have been taken off its pile before it is shown. No cheer ever lies in the deck.</summary>
    internal static ZoneId OriginOf(CardInstance card) =>
        PileOf(card) is var pile and not ZoneId.Deck ? pile : card.Definition.CardType == CardType.Cheer ? ZoneId.CheerDeck : ZoneId.Deck;

    static ZoneId PileOf(CardInstance card) =>
        card.Owner.Life.Cards.Contains(card) ? ZoneId.Life
        : card.Owner.CheerDeck.Cards.Contains(card) ? ZoneId.CheerDeck
        : card.Owner.VeskaPower.Cards.Contains(card) ? ZoneId.VeskaPower
        : ZoneId.Deck;

    /// <summary>A look is shown with the step in which its cards moved.</summary>
    static bool RevealBelongsToCheckpoint(IReadOnlyList<CardInstance> looked, EffectPresentationBatch batch) => looked.Any(card =>
    {
        if (batch.DeckOperation?.Card == card) return true;
        var before = batch.Before.GetValueOrDefault(card.InstanceId);
        var after = batch.After.GetValueOrDefault(card.InstanceId);
        return before is null || after is null ? before != after : (before.Zone, before.Host, before.Slot) != (after.Zone, after.Host, after.Slot);
    });

    /// <param name="batch">The step being shown; none shows every look that is left.</param>
    /// <param name="lifeGoesOn">Leaves life cards for the next step.</param>
    public IEnumerator PlayReveals(EffectPresentationBatch? batch = null, bool lifeGoesOn = false)
    {
        while (reveals.TryPeek(out var look) && (batch is null ? !lifeGoesOn || look.Origin != ZoneId.Life : RevealBelongsToCheckpoint(look.Looked, batch)))
        {
            if (!reveals.TryDequeue(out look)) continue;
            if (end.Finishing) yield break;
            presentedLookCards.UnionWith(look.Looked.Select(card => card.InstanceId));
            yield return PlayReveal(look);
        }
    }

    IEnumerator PlayReveal(CardReveal look)
    {
        var first = look.Looked[0];
        var shown = look.Chosen.Count > 0 ? look.Chosen[0] : null;
        var visibility = shown is not null ? PresentationVisibility.Public
            : look.ViewerLooked ? PresentationVisibility.Owner
            : PresentationVisibility.Hidden;
        var ends = look.Looked.Select(card => WhereIsNow(card.Owner, card)).ToArray();
        return animator.Sequence("reveal", "reveal", shown, look.Origin.ToString(), "resolved",
            places.SlotCenter(places.SideOf(first.Owner), look.Origin, 0), ends[0], look.Chosen.Count, visibility, style => PlayRevealCore(look, ends, style),
            resources: look.Looked.Select(card => SetupAnimator.Key(card)!).Prepend(first.Owner == places.Local ? "reveal-row:local" : "reveal-row:rival"),
            source: look.Source, sourceCardId: look.SourceCardId);
    }

    Vector2 WhereIsNow(Player owner, CardInstance card)
    {
        var side = places.SideOf(owner);
        if (owner.Hand.Cards.Contains(card)) return places.SlotCenter(side, ZoneId.Hand, 0);
        if (owner.Archive.Cards.Contains(card)) return places.SlotCenter(side, ZoneId.Archive, 0);
        if (PileOf(card) is var pile and not ZoneId.Deck) return places.SlotCenter(side, pile, 0);
        var member = owner.Stage.All().FirstOrDefault(stack => stack.Cards.Contains(card) || stack.Attached.Contains(card));
        return places.TryCenterOf(owner, member, out var center, out _) ? center : places.SlotCenter(side, OriginOf(card), 0);
    }

    /// <summary>Cards that an effect looked at, to be shown when their turn comes.</summary>
    /// <param name="Looked">All cards that were looked at.</param>
    /// <param name="Chosen">Those of them that are shown to both players.</param>
    /// <param name="Origin">The pile they came from.</param>
    /// <param name="SourceCardId">The printing of the card whose effect looked; 0 without one.</param>
    /// <param name="Source">The number of that card.</param>
    /// <param name="ViewerLooked">The player at this device looked at them.</param>
    sealed record CardReveal(
        IReadOnlyList<CardInstance> Looked, IReadOnlyList<CardInstance> Chosen, ZoneId Origin, int SourceCardId, string? Source, bool ViewerLooked);
}
