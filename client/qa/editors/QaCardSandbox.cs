/*
 * Moves cards of a running match between zones on a tester's order, past the rules. Install hands
 * HandleClick and AddOptions to TestingTools: a click on a pile opens a list of its cards, and a
 * card's menu gets entries that lead to Move, the damage panel or a further list. Move and
 * AttachCheer check first, then take the card from where it is, put it down and call
 * QaMatch.Refresh. They return false on a refusal, and no zone has changed then.
 */
using VeskaTcg.Engine.Core;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Qa;

/// <summary>Lets a tester take any card of the match and put it somewhere else.</summary>
public sealed partial class QaCardSandbox : QaCardListPanel
{
    static QaCardSandbox? instance;

    /// <summary>Where a card can be sent.</summary>
    public enum Destination { Hand, Deck, Archive }

    /// <summary>
    /// Asked again at the moment of a move, not just when a menu is built, because the match may
    /// end while a menu or list is open.
    /// </summary>
    public static bool IsAllowed => TestingRules.CanEditCards && QaMatch.Active;

    /// <summary>
    /// No controller compares as null == true, which is false, so a match without one does not
    /// count as busy.
    /// </summary>
    static bool IsBusy => QaMatch.Controller?.IsResolvingAction == true;

    public static void Install()
    {
        TestingTools.CardClicked = HandleClick;
        TestingTools.AddCardOptions = AddOptions;
    }

    /// <summary>A click on a pile opens it. True when nobody else needs to answer the click.</summary>
    public static bool HandleClick(BoardPresenter presenter, CardView view, CardSlot? slot)
    {
        // False leaves the click to others. An oshi is refused by its slot and by its definition,
        // and a selection under way keeps its own clicks.
        if (!IsAllowed || slot is null or { Zone: ZoneId.Oshi } || IsOshi(view.Definition) || presenter.IsSelecting) return false;
        if (presenter is not { LocalPlayer: { } local, State: { } state }) return false;
        var owner = slot.Owner == PlayerSide.Player ? local : state.Opponent(local);
        // Hand and stage zones give null here and go on to the single-card case below.
        if (PileOf(owner, slot.Zone) is { } pile)
        {
            Create().Show(owner, pile.Cards, slot.Zone.ToString());
            return true;
        }
        // In a running match these cards have a menu of their own, with the tester's entries in it.
        if (QaMatch.Controller?.State is not null || view.Instance is not { } card) return false;
        Create().Show(owner, [card], CardText.Name(card.Definition));
        return true;
    }

    public static void AddOptions(CardView view, CardSlot? slot, List<CardMenuOption> options)
    {
        var onStage = slot?.Zone is ZoneId.Center or ZoneId.Collab or ZoneId.Back;
        // Stands before the IsAllowed check because damage has its own testing rule. The
        // comparison with TopCard keeps the entry off cards that lie under or on the member.
        if (TestingRules.CanAssignDamage && QaMatch.Active && onStage && view.Stack is { Cards.Count: > 0 } member && member.TopCard == view.Instance)
            Add("tester.damage_title", () => QaDamagePanel.Create().Show(member));
        if (!IsAllowed || slot is null or { Zone: ZoneId.Oshi } || view.Instance is not { } card || IsOshi(card.Definition)) return;

        if (view.Stack is { Attached.Count: > 0 } holder)
            Add("tester.edit_attached", () => Create().Show(card.Owner, holder.Attached, Loc.T("tester.edit_attached")));
        var isCheer = QaFieldEdit.IsCheer(card);
        // The two labels differ, but the destination is the same: ReturnToDeck picks the cheer
        // deck or the main deck by card type.
        Add(isCheer ? "tester.card_to_cheer_deck" : "tester.card_to_deck", () => Move(card, Destination.Deck));
        Add("tester.card_to_archive", () => Move(card, Destination.Archive));
        // A cheer gets no entry for the hand, in line with Move, which refuses that destination
        // for it.
        if (isCheer) Add("tester.cheer_to_veskamem", () => Create().Show(card.Owner, [card], Loc.T("tester.cheer_pick_veskamem"), card));
        else if (!card.Owner.Hand.Cards.Contains(card)) Add("tester.card_to_hand", () => Move(card, Destination.Hand));

        void Add(string key, Action chosen) => options.Add(new() { Label = Loc.T(key), OnChosen = chosen });
    }

    /// <summary>Sends a card somewhere; a member takes all along that lies under and on her.</summary>
    public static bool Move(CardInstance? card, Destination destination)
    {
        if (!IsAllowed || IsBusy || card is null || IsOshi(card.Definition) || !QaMatch.Has(card.Owner)) return false;
        // Must come before the card is taken, or the refusal would leave it in no zone.
        if (destination == Destination.Hand && QaFieldEdit.IsCheer(card)) return false;
        var owner = card.Owner;
        // The stage is searched first. A top card brings her whole stack, so a member of two cards
        // with three cheers gives five; an attached card comes alone. An empty list means that the
        // card must be in a pile.
        var moved = TakeFromStage(owner, card);
        if (moved.Count == 0)
        {
            if (!TakeFromPiles(owner, card)) return false;
            moved.Add(card);
        }
        foreach (var one in moved)
        {
            one.FaceUp = true;
            // ReturnToDeck turns the card face down again and drops a temporary cheer instead of
            // placing it. Each card goes on top, so the last of a stack ends up uppermost.
            if (destination == Destination.Deck) QaFieldEdit.ReturnToDeck(owner, one);
            else (destination == Destination.Hand ? owner.Hand : owner.Archive).PlaceOnTop(one);
        }
        QaMatch.Refresh();
        return true;
    }

    public static bool AttachCheer(CardInstance? card, VeskamemStack? target)
    {
        if (!IsAllowed || IsBusy || card is null || !QaFieldEdit.IsCheer(card) || !QaMatch.Has(card.Owner)) return false;
        // The target has to stand on the stage of the cheer's owner. This is settled before the
        // cheer is taken, so a bad target costs nothing.
        if (target is not { Cards.Count: > 0 } || !card.Owner.Stage.All().Contains(target)) return false;
        // Looks through the piles first and then through the attached cards of the stage; Any
        // stops at the first place that gave the cheer up.
        if (!TakeFromPiles(card.Owner, card) && !card.Owner.Stage.All().Any(member => member.Attached.Remove(card))) return false;
        card.FaceUp = true;
        target.Attached.Add(card);
        QaMatch.Refresh();
        return true;
    }

    static List<CardInstance> TakeFromStage(Player owner, CardInstance card)
    {
        foreach (var member in owner.Stage.All().ToList())
        {
            // A card that lies beneath the top card matches neither test, so it isn't found on the
            // stage.
            if (member.Cards.Count > 0 && member.TopCard == card) return QaFieldEdit.TakeApart(owner.Stage, member);
            if (member.Attached.Remove(card)) return [card];
        }
        return [];
    }

    /// <summary>
    /// Any stops at the first pile from which the card could be removed. False means that none of
    /// the six held it.
    /// </summary>
    static bool TakeFromPiles(Player owner, CardInstance card) =>
        new[] { owner.Hand, owner.Archive, owner.Deck, owner.CheerDeck, owner.Life, owner.VeskaPower }.Any(pile => pile.Remove(card));

    static Zone<CardInstance>? PileOf(Player owner, ZoneId zone) => zone switch
    {
        ZoneId.Life => owner.Life,
        ZoneId.Deck => owner.Deck,
        ZoneId.CheerDeck => owner.CheerDeck,
        ZoneId.Archive => owner.Archive,
        ZoneId.VeskaPower => owner.VeskaPower,
        _ => null,
    };

    static bool IsOshi(CardDefinition? card) => card?.CardType == CardType.OshiVeskamem;
}
