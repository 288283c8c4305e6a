using System.Collections;
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Localization;
using VeskaTCG.View;
using Entry = VeskaTCG.View.EffectPresentationBatch.Entry;

namespace VeskaTCG.Game;

/// <summary>Shows on the board what effects did, in the order in which it happened, and remembers what it has shown.</summary>
sealed partial class EffectPlayback(EffectRuntime effects, BoardPresenter presenter, SetupAnimator animator, BoardPlaces places, MatchEnd end)
{
    // A whole archive would take half a minute. Only the last cards that go into a pile wait for each other.
    const int CardsInTurn = 4;

    readonly HashSet<int> presentedDamageCards = [];
    readonly HashSet<int> presentedArchiveCards = [];

    /// <summary>A hit has landed on the member with this instance id.</summary>
    public event Action<int>? Hit;

    /// <summary>A downed member is about to leave the stage.</summary>
    public event Action<CardDefinition>? Downed;

    /// <summary>A row of revealed cards has been shown and put away.</summary>
    public event Action? Revealed;

    // Without one of these, what needs it isn't shown.
    public Func<Node, CardView>? CardPrefab { get; init; }
    public Node? FloatLayer { get; init; }
    public DiceRollView? DiceView { get; init; }

    /// <summary>How many cards go into piles right after the one being shown.</summary>
    int CardsToFollow => effects.Presentations
        .TakeWhile(next => next.DeckOperation is { Shuffle: false, Activation: false, CheckpointOnly: false, Card: not null }).Count();

    public bool HasNews => !reveals.IsEmpty || !effects.Presentations.IsEmpty;

    /// <summary>Whether an art's hit on this member has been shown; it says so once.</summary>
    public bool TakeShownHit(VeskamemStack member) => presentedDamageCards.Remove(member.TopCard.InstanceId);

    /// <summary>The same for her way to the archive.</summary>
    public bool TakeShownDowning(VeskamemStack member) => presentedArchiveCards.Remove(member.TopCard.InstanceId);

    /// <summary>The card has flown already where its effect is about to put it.</summary>
    public void NoteShown(CardInstance card) => presentedLookCards.Add(card.InstanceId);

    /// <param name="lifeGoesOn">A life card that has been turned up is shown only with the step that sends it to a member.</param>
    public IEnumerator PlayCommittedPresentation(bool lifeGoesOn = false)
    {
        using var hold = presenter.DeferRendering();
        if (!effects.Presentations.IsEmpty) presenter.NoteSpSkills();
        while (effects.Presentations.TryDequeue(out var batch))
        {
            // The match is over: nobody looks any more.
            if (end.Finishing) yield break;
            if (batch.AnimateDamage) yield return PlayDamage(batch);
            var archived = new HashSet<int>();
            yield return PlayArchived(batch, archived);
            var shown = new HashSet<int>(presentedLookCards);
            foreach (var look in reveals) shown.UnionWith(look.Looked.Select(card => card.InstanceId));
            yield return PlayReveals(batch);
            var (moves, heals) = (new List<IEnumerator>(), new List<IEnumerator>());
            foreach (var (id, after) in batch.After)
            {
                if (shown.Contains(id) || archived.Contains(id) || !batch.Before.TryGetValue(id, out var before) || IsPutInPile(batch, after)) continue;
                // The board draws a member with all her cards, so they travel with her.
                if (batch.StaysWithItsMember(before, after) || after.Zone == "archive" && archived.Contains(before.Host)) continue;
                if (!after.StandsWhere(before) && Move(batch, before, after) is { } move)
                {
                    if (before.Zone == "field" && after.Zone == "field") moves.Add(move);
                    else yield return move;
                }
                if (after.Damage < before.Damage && Heal(batch, before, after) is { } heal) heals.Add(heal);
            }
            // Whoever leaves the stage for a pile is gone before the others close up.
            var leaves = batch.DeckOperation?.Card is { } card && batch.Before.GetValueOrDefault(card.InstanceId) is { Slot: not "" }
                && batch.After.GetValueOrDefault(card.InstanceId) is { } now && IsPutInPile(batch, now);
            if (leaves) yield return PlayDeckOperation(batch, batch.DeckOperation!, shown);
            yield return animator.Together(moves);
            foreach (var heal in heals) yield return heal;
            if (!leaves && batch.DeckOperation is { } operation) yield return PlayDeckOperation(batch, operation, shown);
        }
        yield return PlayReveals(null, lifeGoesOn);
        presentedLookCards.Clear();
        presenter.RenderAll();
    }

    IEnumerator PlayDamage(EffectPresentationBatch batch)
    {
        foreach (var (id, after) in batch.After)
        {
            if (!batch.Before.TryGetValue(id, out var before) || !before.IsMember || before.Damage >= after.Damage) continue;
            var (side, zone, index) = SlotOf(before);
            yield return animator.AnimateDamageDrop(places.SlotCenter(side, zone, index), BoardPlaces.SizeAt(zone), after.Damage - before.Damage,
                presenter.ViewOf(before.Card) ?? ViewAt(before), batch.Ability, batch.SourceCardId);
            Hit?.Invoke(id);
            if (batch.SkipDamageHost == id) presentedDamageCards.Add(id);
        }
    }

    IEnumerator PlayArchived(EffectPresentationBatch batch, HashSet<int> archived)
    {
        foreach (var (id, after) in batch.After)
        {
            if (after.Zone != "archive" || !batch.Before.TryGetValue(id, out var before) || !before.IsMember) continue;
            var (side, zone, index) = SlotOf(before);
            if (after.Downed) Downed?.Invoke(after.Card.Definition);
            yield return animator.AnimateToArchive(after.Card, places.SlotCenter(side, zone, index), places.SlotCenter(side, ZoneId.Archive, 0), BoardPlaces.SizeAt(zone));
            archived.Add(id);
            if (batch.SkipDamageHost == before.Host) presentedArchiveCards.Add(id);
        }
    }

    /// <summary>Such a card is shown together with its pile.</summary>
    static bool IsPutInPile(EffectPresentationBatch batch, Entry after) =>
        batch.DeckOperation is { } operation && operation.Card == after.Card && after.Zone == (operation.Cheer ? "cheer" : "deck");

    IEnumerator? Move(EffectPresentationBatch batch, Entry before, Entry after)
    {
        var (card, from, to) = (after.Card, PositionOf(before), PositionOf(after));
        var mine = card.Owner == places.Local;
        return (before.Zone, after.Zone) switch
        {
            // The player places this cheer by hand.
            ("life", "attached") when mine => null,
            ("deck", "hand") when !before.Held => animator.AnimateDraw(card, from, to, mine, batch.Ability, batch.SourceCardId),
            (_, "attached") => animator.AnimateAttachment(card, from, to, detach: false, after.Host),
            ("attached", _) => animator.AnimateAttachment(card, from, to, detach: true, before.Host),
            // From under one member to the top of another a card flies by itself.
            ("field", "field") when after.IsMember && (before.IsMember || from == to) =>
                animator.AnimateCardTo(presenter.ViewOf(card) ?? ViewAt(before), from, to, BoardPlaces.SizeAt(SlotOf(after).Zone), IsResting(card)),
            (_, "field") when after.IsMember => animator.AnimateBloomOnto(card, from, to, BoardPlaces.SizeAt(SlotOf(after).Zone), batch.Ability, batch.SourceCardId),
            (_, "field") => null,
            _ => Fly(batch, before, after, from, to, before.Zone is "field" or "archive" || after.Zone == "archive" || mine && before.Zone == "hand"),
        };
    }

    static bool IsResting(CardInstance member) => member.Owner.Stage.All().Any(stack => stack.TopCard == member && stack.Resting);

    IEnumerator? Heal(EffectPresentationBatch batch, Entry before, Entry after)
    {
        if (before.Zone != "field" || after.Zone != "field" || before.Host != after.Host) return null;
        var member = after.Card.Owner.Stage.All().FirstOrDefault(stack => stack.TopCard.InstanceId == after.Host);
        return animator.AnimateHeal(
            after.Card, PositionOf(after), before.Damage - after.Damage, places.ViewOf(after.Card.Owner, member), batch.Ability, batch.SourceCardId);
    }

    IEnumerator Fly(EffectPresentationBatch batch, Entry before, Entry after, Vector2 from, Vector2 to, bool visible) =>
        animator.Sequence("fly", "flight", after.Card, before.Zone, after.Zone, from, to, 1,
            visible ? PresentationVisibility.Public : PresentationVisibility.Hidden,
            style => after.Zone == "hand"
                ? animator.IntoHand(after.Card, from, to, visible, reveal: after.Card.Owner == places.Local, style)
                : animator.Transfer(after.Card, from, to, visible, style, across: (before.Zone == "power", after.Zone == "power")),
            source: batch.Ability, sourceCardId: batch.SourceCardId);

    IEnumerator PlayDeckOperation(EffectPresentationBatch batch, EffectPresentationBatch.DeckEvent operation, HashSet<int> shown)
    {
        if (operation.Die is { } die) yield return PlayDie(operation, die);
        else if (operation.Activation) yield return PlayTriggerVisual(operation.Card, operation.Ability);
        else if (!operation.CheckpointOnly && operation.Owner is { } owner) yield return PlayPile(batch, operation, owner, shown);
    }

    IEnumerator PlayDie(EffectPresentationBatch.DeckEvent operation, DiceRollSource.Request die)
    {
        if (DiceView is not null) yield return DiceView.Show(die.Value, die.Natural);
        LogRoll(die, mine: operation.Owner == places.Local);
    }

    public static void LogRoll(DiceRollSource.Request roll, bool mine) => GameLogView.Log(roll.Replaced
        ? Loc.T(mine ? "log.die_was" : "log.opp_die_was", roll.Value, roll.Natural)
        : Loc.T(mine ? "log.die" : "log.opp_die", roll.Value));

    IEnumerator PlayPile(EffectPresentationBatch batch, EffectPresentationBatch.DeckEvent operation, Player owner, HashSet<int> shown)
    {
        var pile = operation.Cheer ? ZoneId.CheerDeck : ZoneId.Deck;
        var center = places.SlotCenter(places.SideOf(owner), pile, 0);
        if (operation.Shuffle)
        {
            yield return animator.AnimateShufflePile(center, operation.Count, operation.Cheer, $"pile:{places.SideOf(owner)}:{pile}", owner);
        }
        else if (operation.Card is { } card)
        {
            var before = batch.Before.GetValueOrDefault(card.InstanceId);
            var visible = before?.Zone is "field" or "archive" or "attached" || before?.Zone == "hand" && card.Owner == places.Local;
            // A card that only changes its place within the pile has nowhere to fly.
            var from = before is null ? center : PositionOf(before);
            var insertion = animator.AnimateDeckInsertion(card, from, center, operation.Bottom, visible, shown.Contains(card.InstanceId) || from == center);
            if (CardsToFollow < CardsInTurn) yield return insertion;
            else
            {
                animator.StartRoutine(insertion);
                yield return Wait.Seconds(0.08);
            }
        }
        presenter.ShowPileCount(owner, operation.Cheer, operation.Count);
    }

    /// <summary>A card whose ability comes into play stands out for a moment.</summary>
    IEnumerator PlayTriggerVisual(CardInstance? card, string? ability)
    {
        if (card is null || presenter.Information?.CanSee(card) != true) yield break;
        var member = card.Owner.Stage.All().FirstOrDefault(stack => stack.Cards.Contains(card) || stack.Attached.Contains(card));
        var view = places.ViewOf(card.Owner, member);
        places.TryCenterOf(card.Owner, member, out var center, out _);
        if (view is null && (FloatLayer is null || !presenter.TryCardPosition(card, FloatLayer, out center))) yield break;
        var isGift = ability?.Contains("Gift", StringComparison.OrdinalIgnoreCase) == true;
        yield return animator.AnimateActivation(view, center, gift: true, Loc.T(isGift ? "presentation.gift" : "presentation.triggered"));
    }

    static ZoneId Zone(string text) => text switch
    {
        "hand" => ZoneId.Hand,
        "archive" => ZoneId.Archive,
        "cheer" => ZoneId.CheerDeck,
        "life" => ZoneId.Life,
        "power" => ZoneId.VeskaPower,
        _ => ZoneId.Deck,
    };

    (PlayerSide Side, ZoneId Zone, int Index) SlotOf(Entry place) => place.Slot switch
    {
        "center" => (places.SideOf(place.Card.Owner), ZoneId.Center, 0),
        "collab" => (places.SideOf(place.Card.Owner), ZoneId.Collab, 0),
        "back" => (places.SideOf(place.Card.Owner), ZoneId.Back, Math.Max(0, place.BackIndex)),
        _ => (places.SideOf(place.Card.Owner), Zone(place.Zone), 0),
    };

    Vector2 PositionOf(Entry place)
    {
        if (place.Zone == "hand" && FloatLayer is not null && presenter.TryCardPosition(place.Card, FloatLayer, out var seen)) return seen;
        var (side, zone, index) = SlotOf(place);
        return places.SlotCenter(side, zone, index);
    }

    CardView? ViewAt(Entry place)
    {
        var (side, zone, index) = SlotOf(place);
        return presenter.GetCardViewAt(side, zone, index);
    }
}
