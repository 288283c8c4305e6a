using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// The local player's main phase: what can be played, and what a card dropped on the board does.
public sealed partial class TurnController
{
    /// <summary>True while the local player may start something in the main phase.</summary>
    bool CanShowPlayableHand() =>
        IsActive && !end.Finishing && !time.Expired && !promptPressed && !actions.Busy
        && state is { IsOver: false, CurrentPhase: Phase.Main } && state.TurnPlayer == local
        && presenter is { HandDragEnabled: true, HandDropHandler: not null };

    bool IsHandCardPlayable(CardInstance? card)
    {
        if (card?.Definition is not { } printed || !CanShowPlayableHand() || !local.Hand.Cards.Contains(card)) return false;
        if (printed.CardType == CardType.Support)
        {
            if (MainPhaseActions.SupportError(local, card, IsOpeningTurnOf(local)) is not null) return false;
            return MainPhaseActions.IsAttachSupport(printed)
                ? local.Stage.All().Any(member => CanPlaySupport(local, card, member) && TutorialRun.Allows(TutorialActKind.Support, card, member, null))
                : CanPlaySupport(local, card, null) && TutorialRun.Allows(TutorialActKind.Support, card, null, null);
        }
        if (printed.CardType != CardType.Veskamem) return false;
        return MainPhaseActions.PlaceVeskamemError(local, card) is null && TutorialRun.Allows(TutorialActKind.PlaceVeskamem, card, null, null)
            || local.Stage.All().Any(member => MainPhaseActions.BloomError(local, member, card, flow.IsFirstTurnFor(local)) is null
                && TutorialRun.Allows(TutorialActKind.Bloom, card, member, null));
    }

    bool IsStageActionAvailable(VeskamemStack stack)
    {
        // Asked many times a second, also while an effect is changing the match on its own thread.
        if (!EffectWorker.StateIsReadable) return false;
        if (IsActive && state is { IsOver: false, CurrentPhase: Phase.Performance } && state.TurnPlayer == local)
            return CanChooseArts && ArtsData.For(stack.TopDefinition).Any(art => ArtRefusal(stack, art) is null && TargetsOf(local, stack, art).Count > 0);
        if (!CanShowPlayableHand()) return false;
        if (local.Stage.All().Contains(stack) && AbilityCards(stack).Any(card => effects.StageAbilities(state, card).Any(ability => ability.CanPay(state)))) return true;
        if (local.Stage.Back.Contains(stack))
            return MainPhaseActions.CollabError(local, stack) is null && TutorialBlock(TutorialActKind.Collab, stack, null) is null;
        return stack == local.Stage.Center && TutorialBlock(TutorialActKind.BatonPass, null, null) is null && local.Stage.Back.Any(CanTakeOver);
    }

    bool IsOshiSkillAvailable() =>
        EffectWorker.StateIsReadable && CanShowPlayableHand() && local.Oshi is { } oshi && OfferedSkills(oshi.Definition).Any(skill => OshiSkillRefusal(skill) is null);

    /// <summary>The very first turn of the match, in which its player can do less.</summary>
    bool IsOpeningTurnOf(Player player) => player == startingPlayer && flow.IsFirstTurnFor(player);

    bool CanPlaySupport(Player player, CardInstance card, VeskamemStack? attachTo) => new PlaySupportAction
    {
        Actor = player,
        Card = card,
        Ability = attachTo is null ? effects.FindActivatedAbility(state, card) : null,
        AttachTarget = attachTo,
    }.CanExecute(state);

    /// <summary>False sends the card back to where it was dragged from.</summary>
    bool TryMainPhaseDrop(CardView? view, CardSlot? slot)
    {
        if (view?.Stack is { } dragged) return TryDragToCollab(dragged, slot);
        if (view?.Instance is not { Definition: { } printed } card || slot is { Owner: PlayerSide.Player, Zone: ZoneId.Hand }) return false;
        if (printed.CardType == CardType.Support) return TrySupportDrop(card, slot);
        if (!CanAct()) return false;
        if (slot is { Owner: PlayerSide.Player } && BoardPlaces.StackAt(local, slot) is { } member) return TryBloomDrop(card, member);
        return slot is { Owner: PlayerSide.Player, Zone: ZoneId.Back } ? TryPlaceDrop(card) : Refuse(Loc.T("board.drop_member"));
    }

    bool TryBloomDrop(CardInstance card, VeskamemStack member)
    {
        var firstTurn = flow.IsFirstTurnFor(local);
        if (MainPhaseActions.BloomError(local, member, card, firstTurn) is { } refusal) return Refuse(Loc.T("board.bloom_failed", refusal));
        if (!TutorialRun.Allows(TutorialActKind.Bloom, card, member, null)) return false;
        lockstep.SendIntent(IntentKind.Bloom, card.InstanceId, PlayerIntent.VeskamemId(member));
        var before = member.TopDefinition;
        MainPhaseActions.Bloom(local, member, card, firstTurn);
        CardPlayLog.Raise(card.Definition, CardPlayKind.Bloomed, partner: before);
        actions.StartAction(LocalAction(LandThenResolve(card, member,
            RaiseAndLog(card.Definition, Loc.T("log.bloom", CardText.Name(card.Definition)), EffectRuntime.Bloomed(local, member))), "Bloom"));
        ShowMainPrompt(EffectNote(card.Definition, Loc.T("board.bloom_done")));
        TutorialRun.Did(TutorialActKind.Bloom, card, member, null);
        return true;
    }

    bool TryPlaceDrop(CardInstance card)
    {
        if (MainPhaseActions.PlaceVeskamemError(local, card) is { } refusal) return Refuse(refusal);
        if (!TutorialRun.Allows(TutorialActKind.PlaceVeskamem, card, null, null)) return false;
        lockstep.SendIntent(IntentKind.Place, card.InstanceId);
        MainPhaseActions.PlaceVeskamem(local, card);
        CardPlayLog.Raise(card.Definition, CardPlayKind.Placed);
        actions.StartAction(LocalAction(RaiseAndLog(card.Definition, Loc.T("log.place_back", CardText.Name(card.Definition)),
            EffectRuntime.VeskamemPlaced(local, local.Stage.Back[^1])), "Place"));
        ShowMainPrompt(Loc.T("board.placed_in_back"));
        TutorialRun.Did(TutorialActKind.PlaceVeskamem, card, null, null);
        return true;
    }

    bool TryDragToCollab(VeskamemStack dragged, CardSlot? slot)
    {
        if (slot is { Owner: PlayerSide.Player } && BoardPlaces.StackAt(local, slot) == dragged || !CanAct()) return false;
        if (slot is not { Owner: PlayerSide.Player, Zone: ZoneId.Collab }) return Refuse(Loc.T("board.drop_collab"));
        if (!TutorialRun.Allows(TutorialActKind.Collab, null, dragged, null)) return false;
        if (MainPhaseActions.CollabError(local, dragged) is { } refusal) return Refuse(refusal);
        StartCollab(dragged);
        return true;
    }

    bool TrySupportDrop(CardInstance card, CardSlot? slot)
    {
        if (!CanAct()) return false;
        if (MainPhaseActions.SupportError(local, card, IsOpeningTurnOf(local)) is { } refusal) return Refuse(refusal);
        if (!MainPhaseActions.IsAttachSupport(card.Definition))
        {
            // The card goes back to the hand while the player is asked.
            if (!RequestSupportConfirmation(local, card)) Refuse(Loc.T("board.cannot_play_now", CardText.Name(card.Definition)));
            return false;
        }
        if (slot is not { Owner: PlayerSide.Player } || BoardPlaces.StackAt(local, slot) is not { } member) return Refuse(Loc.T("board.support_drop_veskamem"));
        if (!TutorialRun.Allows(TutorialActKind.Support, card, member, null)) return false;
        if (!SupportRules.CanAttachTo(card.Definition, member)) return Refuse(AttachRefusal(card.Definition, member));
        lockstep.SendIntent(IntentKind.Support, card.InstanceId, PlayerIntent.VeskamemId(member));
        actions.StartAction(LocalAction(PlaySupportInteractive(card, member, null), "Support"));
        return true;
    }

    static string AttachRefusal(CardDefinition support, VeskamemStack onto)
    {
        var names = SupportRules.OnlyAttachTo(support);
        return names.Count == 0
            ? Loc.T("board.attach_full", CardText.Name(support), CardText.Name(onto.TopDefinition))
            : Loc.T("board.attach_only", CardText.Name(support), string.Join(" / ", names.Select(CardText.Title)));
    }

    bool Refuse(string reason)
    {
        PendingActionView.Tell(reason);
        promptView.Show(reason, withContinue: true);
        return false;
    }

    void ShowMainPrompt(string? extra) => promptView.Echo(string.IsNullOrEmpty(extra) ? Loc.T("board.main") : extra, withContinue: true);

    /// <summary>The one button ends the phase, or takes back what the player is choosing.</summary>
    void OnPromptPressed()
    {
        if (choosingBaton) batonCancelled = true;
        else if (choosingTarget) targetCancelled = true;
        else if (CanAct())
        {
            promptPressed = true;
            time.NoteAction();
        }
    }
}
