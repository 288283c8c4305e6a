/*
 * Puts a chosen member in the center or collab position, and takes the change back if it would
 * leave anyone downed. ReplaceFront checks the request and then uses ChangePlaces for a member
 * already on the stage or BringIn for a card from hand or deck. Both make the change for real, ask
 * EverybodyStands and restore the old state on a no. Null means done; a text is the reason for a
 * refusal.
 */
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Qa;

// Changing who fights is the one edit that can decide a match, so it is tried out first.
public static partial class QaFieldEdit
{
    /// <summary>Makes this card the center or the collab. From the stage she changes places; from hand or deck, whoever stood there goes home.</summary>
    public static string? ReplaceFront(Player? owner, CardInstance? card, Spot destination)
    {
        if (!QaTestingToggles.FieldEdit || !QaMatch.Active || !QaMatch.Has(owner)) return NoMatch;
        // A controller without a state blocks just while it resolves an action; with one, it must
        // also allow editing the field.
        if (QaMatch.Controller is { } turns && (turns.IsResolvingAction || turns.State is not null && !turns.CanEditTestingField)) return Loc.T("tester.field_change_idle");
        if (destination == Spot.Back || card?.Definition is not { CardType: CardType.Veskamem } || card.Owner != owner) return Loc.T("tester.field_not_veskamem");

        var stage = owner!.Stage;
        var current = destination == Spot.Center ? stage.Center : stage.Collab;
        // Finds her by the top card. A card lying beneath another gives null, and BringIn then
        // doesn't find it in hand or deck either.
        var source = stage.All().FirstOrDefault(member => member.Cards.Count > 0 && member.TopCard == card);
        // The null check matters: with an empty position and a card from the hand both are null
        // and would count as the same.
        if (source is not null && source == current) return Loc.T("tester.field_change_same");
        // Read before the change, because SendHome empties the replaced stack and leaves no top
        // card to name.
        var before = current is null ? Loc.T("tester.field_change_empty") : CardText.Name(current.TopDefinition);
        var refusal = source is null ? BringIn(owner, card, current, destination) : ChangePlaces(stage, source, current, destination);
        if (refusal is not null) return refusal;
        var place = Loc.T(destination == Spot.Collab ? "tester.field_spot_collab" : "tester.field_spot_center");
        GameLogView.Log(Loc.T("tester.field_changed_log", owner.Name, place, before, CardText.Name(card.Definition)));
        return null;
    }

    static string? ChangePlaces(StageZones stage, VeskamemStack source, VeskamemStack? current, Spot destination)
    {
        // Back is copied since the list itself is altered below; the copy is what restores its
        // order.
        var (center, collab, back) = (stage.Center, stage.Collab, stage.Back.ToArray());
        // The replaced member first takes the place of the new one. With A in the center and B as
        // collab, moving A to collab makes B the center, and Put then writes A over B. From the
        // back, she gets the very index that becomes free; if nobody was replaced, that entry is
        // removed.
        if (source == center) stage.Center = current;
        else if (source == collab) stage.Collab = current;
        else if (current is null) stage.Back.Remove(source);
        else stage.Back[stage.Back.IndexOf(source)] = current;
        Put(stage, destination, source);
        if (EverybodyStands()) return null;

        (stage.Center, stage.Collab) = (center, collab);
        stage.Back.Clear();
        stage.Back.AddRange(back);
        return TakenBack();
    }

    static string? BringIn(Player owner, CardInstance card, VeskamemStack? current, Spot destination)
    {
        // Room is needed just for an empty position, as an exchange leaves the number on the stage
        // unchanged.
        if (current is null && !owner.Stage.HasRoomFor(1)) return Loc.T("tester.field_stage_full");
        // A card that isn't in the hand is looked for in the deck, and the index below tells
        // whether it is there. The index is kept so that a refusal can put the card back exactly
        // where it lay.
        var pile = (owner.Hand.Cards.Contains(card) ? owner.Hand : owner.Deck).Cards;
        var place = pile.IndexOf(card);
        if (place < 0) return Gone;
        var faceUp = card.FaceUp;
        pile.RemoveAt(place);
        Put(owner.Stage, destination, VeskamemStack.Create(card, faceUp: true));
        if (!EverybodyStands())
        {
            // Undoes the steps: the former member or the empty position returns, then the card
            // goes back to its index with its old face.
            Put(owner.Stage, destination, current);
            pile.Insert(place, card);
            card.FaceUp = faceUp;
            return TakenBack();
        }
        // Waits until the trial has succeeded, since emptying the stack isn't undone above. The
        // cards are copied into a new list because SendHome clears both lists of the stack before
        // it goes through them.
        if (current is not null) SendHome(owner, [.. current.Cards, .. current.Attached], current);
        return null;
    }

    static string TakenBack()
    {
        // Called for its refresh, not its answer: the bonuses were computed for the rejected
        // line-up and must fit the restored one.
        EverybodyStands();
        return Loc.T("tester.field_change_lethal");
    }

    /// <summary>Whether nobody is downed, with the bonuses that everyone has now.</summary>
    static bool EverybodyStands()
    {
        // Has to precede the check, because a changed line-up can alter the HP of members who
        // didn't move.
        EffectiveStats.RefreshHpBonuses(QaMatch.State, CardEffectRegistry.Last);
        return !QaMatch.State!.AllMembers().Any(static member => member.IsDowned);
    }
}
