using System.Collections;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// What the local player starts from the board: collab, baton pass, oshi skill, and a support that is used up.
public sealed partial class TurnController
{
    void StartCollab(VeskamemStack back)
    {
        lockstep.SendIntent(IntentKind.Collab, PlayerIntent.VeskamemId(back));
        actions.StartAction(LocalAction(DoCollab(back), "Collab"));
    }

    IEnumerator DoCollab(VeskamemStack back)
    {
        if (MoveToCollab(local, back) is not { } moved) yield break;
        yield return moved;
        CardPlayLog.Raise(back.TopDefinition, CardPlayKind.Collabed);
        yield return RaiseAndLog(back.TopDefinition, Loc.T("log.collab", GameLogView.CardName(back.TopDefinition)), EffectRuntime.Collabed(local, back));
        Redraw();
        ShowMainPrompt(EffectNote(back.TopDefinition, Loc.T("board.collab_done")));
        TutorialRun.Did(TutorialActKind.Collab, null, back, null);
    }

    /// <summary>Moves a member to the front and returns how that looks; nothing when the rules refuse.</summary>
    IEnumerator? MoveToCollab(Player player, VeskamemStack back)
    {
        // Whoever was dragged has left her slot already.
        var view = presenter.ViewOf(back.TopCard);
        return MainPhaseActions.Collab(player, back) is { } power ? ShowCollab(player, power, view) : null;
    }

    IEnumerator ShowCollab(Player player, CardInstance power, CardView? view)
    {
        var side = places.SideOf(player);
        // A board drawn anew while the veska Power flies would show everybody where they have yet to go.
        using var hold = presenter.DeferRendering();
        yield return animator.AnimateFlyingCard(power, places.SlotCenter(side, ZoneId.Deck, 0), places.SlotCenter(side, ZoneId.VeskaPower, 0), faceDown: true, across: (false, true));
        yield return ShowNewPlaces(player);
        yield return animator.AnimateActivation(view, places.SlotCenter(side, ZoneId.Collab, 0), gift: false, Loc.T("presentation.collab"));
    }

    bool CanTakeOver(VeskamemStack member) => MainPhaseActions.BatonPassError(local, member, state) is null;

    List<VeskamemStack> EligibleBatonTargets() => local.Stage.Back.Where(CanTakeOver).ToList();

    IEnumerator DoBatonPass()
    {
        var eligible = EligibleBatonTargets();
        var target = eligible.FirstOrDefault();
        if (eligible.Count > 1)
        {
            yield return ChooseBatonTarget(eligible);
            target = batonCancelled ? null : batonTarget;
        }
        if (target is null) yield break;
        lockstep.SendIntent(IntentKind.BatonPass, PlayerIntent.VeskamemId(target));
        yield return LocalAction(ExecuteBatonPass(local, target), "BatonPass");
    }

    IEnumerator ChooseBatonTarget(List<VeskamemStack> eligible)
    {
        (batonTarget, choosingBaton, batonCancelled) = (null, true, false);
        actions.EnterResolution();
        presenter.SetHighlightedStacks(TutorialRun.Filter(eligible));
        Redraw();
        promptView.ShowCancel(Loc.T("board.baton_cancel"));
        presenter.CardClicked += OnBatonTargetClicked;
        try
        {
            while (batonTarget is null && !batonCancelled && !time.Expired) yield return null;
        }
        finally
        {
            presenter.CardClicked -= OnBatonTargetClicked;
            choosingBaton = false;
            actions.LeaveResolution();
            presenter.SetHighlightedStacks(null);
            if (!actions.Cancelling)
            {
                Redraw();
                if (!time.Expired) ShowMainPrompt(null);
            }
        }
    }

    void OnBatonTargetClicked(CardView view, CardSlot? slot)
    {
        if (slot is not { Owner: PlayerSide.Player, Zone: ZoneId.Back }) return;
        if (BoardPlaces.StackAt(local, slot) is { } member && TutorialRun.Filter(EligibleBatonTargets()).Contains(member))
        {
            batonTarget = member;
            promptView.ClearPending();
        }
        else
            PendingActionView.Flash();
    }

    IEnumerator DoOshiSkill(CardSkillText skill)
    {
        if (OshiSkills.UseError(local, skill) is { } refusal)
        {
            Refuse(refusal);
            yield break;
        }
        if (cardChooser is not null && effects.FindOshiAbility(state, local, skill)?.CanHelp(state) == false)
        {
            yield return AskToUse(local, local.Oshi, Loc.T("board.idle_confirm", CardText.Title(skill.Name)), () => CanAsk(local));
            if (cardChooser.Answer != true || !CanAsk(local)) yield break;
        }
        var index = local.Oshi.Definition.Skills.ToList().IndexOf(skill);
        lockstep.SendIntent(new PlayerIntent { Kind = IntentKind.OshiSkill, Number = Math.Max(0, index) });
        yield return LocalAction(ExecuteOshiSkill(local, skill), "OshiSkill");
    }

    /// <summary>False when the card can't be played now, so that there is nothing to ask.</summary>
    bool RequestSupportConfirmation(Player player, CardInstance card)
    {
        if (actions.Busy || cardChooser is null || !CanConfirmSupport(player, card)) return false;
        cardMenu?.Close();
        actions.StartAction(ConfirmSupportPlay(player, card));
        return true;
    }

    /// <summary>As long as this holds, a question in the main phase still makes sense.</summary>
    bool CanAsk(Player player) =>
        IsActive && !end.Finishing && !time.Expired && !promptPressed
        && state is { IsOver: false, CurrentPhase: Phase.Main } && state.TurnPlayer == player;

    bool SupportConfirmationContext(Player player, CardInstance card) =>
        CanAsk(player) && card.Definition is { CardType: CardType.Support } support && !MainPhaseActions.IsAttachSupport(support)
        && player.Hand.Cards.Contains(card);

    bool CanConfirmSupport(Player player, CardInstance card) =>
        SupportConfirmationContext(player, card)
        && MainPhaseActions.SupportError(player, card, IsOpeningTurnOf(player)) is null
        && (player != local || TutorialRun.Allows(TutorialActKind.Support, card, null, null))
        && CanPlaySupport(player, card, null);

    IEnumerator ConfirmSupportPlay(Player player, CardInstance card)
    {
        var question = effects.FindActivatedAbility(state, card)?.CanHelp(state) == false ? "board.idle_confirm" : "board.support_confirm";
        yield return AskToUse(player, card, Loc.T(question, CardText.Name(card.Definition)), () => SupportConfirmationContext(player, card));
        if (cardChooser!.Answer != true || !CanConfirmSupport(player, card)) yield break;
        if (player == local) lockstep.SendIntent(IntentKind.Support, card.InstanceId);
        yield return LocalAction(PlaySupportInteractive(card, null, player), player == local ? "Support" : "SupportOpp");
    }

    IEnumerator AskToUse(Player player, CardInstance card, string question, Func<bool> stillOpen)
    {
        var couldDrag = presenter.HandDragEnabled;
        actions.EnterResolution();
        presenter.HandDragEnabled = false;
        try
        {
            cardChooser!.Configure(ChoiceMetadata.Capture([card]), () => !stillOpen(), presenter.Information, player);
            yield return cardChooser.Ask(card, question);
        }
        finally
        {
            actions.LeaveResolution();
            presenter.HandDragEnabled = couldDrag && !end.Finishing && state is { IsOver: false, CurrentPhase: Phase.Main } && state.TurnPlayer == player;
        }
    }
}
