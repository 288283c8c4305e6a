using System.Collections;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// The performance phase: the local player chooses who attacks, with what, and whom.
public sealed partial class TurnController
{
    IEnumerator RunPerformancePhase(Player player)
    {
        yield return StartPhase(player, Phase.Performance);
        if (state.IsOver) yield break;
        yield return Tutorial("perf");
        if (IsOpeningTurnOf(player))
        {
            promptView.Show(Loc.T("board.perf_skipped"), withContinue: false);
            yield return Wait.Seconds(1.1);
            yield break;
        }
        player.ResetPerformancePhaseFlags();
        promptPressed = time.Expired;
        promptView.ContinueClicked += OnPromptPressed;
        presenter.CardClicked += OnPerformanceCardClicked;
        artsInputActive = true;
        try
        {
            GameLogView.Prompt(Loc.T("board.perf_pick"));
            while (!promptPressed && !state.IsOver)
            {
                (attacker, chosenArt, chosenTarget) = (null, null, null);
                promptView.Echo(Loc.T("board.perf_pick"), withContinue: true);
                while (!promptPressed && chosenArt is null) yield return null;
                if (!promptPressed) yield return ResolveChosenArt();
            }
        }
        finally
        {
            artsInputActive = false;
            promptView.ContinueClicked -= OnPromptPressed;
            presenter.CardClicked -= OnPerformanceCardClicked;
            presenter.SetHighlightedStacks(null);
            cardMenu?.Close();
        }
        Redraw();
        if (!state.IsOver) lockstep.SendIntent(IntentKind.EndPhase);
    }

    internal bool CanChooseArts =>
        !IsStopping && !promptPressed && !time.Expired && chosenArt is null && !IsResolvingAction
        && state.CurrentPhase == Phase.Performance;

    void OnPerformanceCardClicked(CardView? view, CardSlot? slot)
    {
        if (view is null || slot is null || cardMenu is null) return;
        if (choosingTarget && chosenArt is not null && chosenTarget is null)
        {
            if (slot.Owner == PlayerSide.Opponent) ChooseTarget(StackOnSlot(slot));
            return;
        }
        if (!CanChooseArts || slot is not { Owner: PlayerSide.Player, Zone: ZoneId.Center or ZoneId.Collab } || BoardPlaces.StackAt(local, slot) is not { } member) return;
        var arts = ArtsData.For(member.TopDefinition);
        OpenMenu(view, slot, arts.Count > 0
            ? arts.Select(art => ArtOption(member, art)).ToList()
            : [new() { Label = Loc.T("card.no_arts"), DisabledReason = Loc.T("card.no_arts_reason") }]);
    }

    void ChooseTarget(VeskamemStack? target)
    {
        if (target is null || !TargetsOf(local, attacker!, chosenArt!).Contains(target)) return;
        if (!TutorialRun.Allows(TutorialActKind.Target, null, target, null)) return;
        chosenTarget = target;
        TutorialRun.Did(TutorialActKind.Target, null, target, null);
    }

    CardMenuOption ArtOption(VeskamemStack member, ParsedArt art) => new()
    {
        Label = art.HasCritical
            ? Loc.T("card.arts_critical", CardText.Title(art.Name), KnownDamage(member, art), art.CriticalBonus, ColorNames.Of(art.CriticalColor!.Value))
            : Loc.T("card.arts", CardText.Title(art.Name), KnownDamage(member, art)),
        DisabledReason = ArtRefusal(member, art),
        OnChosen = () =>
        {
            if (CanChooseArts) (attacker, chosenArt) = (member, art);
        },
    };

    int KnownDamage(VeskamemStack member, ParsedArt art) => PerformanceActions.KnownDamage(member, art, target: null, state, effects.Registry);

    string? ArtRefusal(VeskamemStack member, ParsedArt art) =>
        PerformanceActions.UseArtsError(local, member, IsOpeningTurnOf(local), art)
        ?? (ArtsCost.CanPay(member, art.Cost, state, effects.Registry, art.Name) ? null : Loc.T("card.not_enough_cheer"))
        ?? TutorialBlock(TutorialActKind.Arts, null, art.Name);

    IEnumerator ResolveChosenArt()
    {
        actions.EnterResolution();
        try
        {
            yield return ResolveChosenArtCore(attacker!, chosenArt!);
        }
        finally
        {
            ClearAttackSelection();
            actions.LeaveResolution();
        }
    }

    IEnumerator ResolveChosenArtCore(VeskamemStack member, ParsedArt art)
    {
        var targets = TargetsOf(local, member, art);
        if (targets.Count == 0)
        {
            promptView.Show(Loc.T("board.no_targets"), withContinue: true);
            yield break;
        }
        ClearDeclaredArtBonus();
        declaredArtBonus = DeclaredArtBonusView.Show(places.ViewOf(local, member), KnownDamage(member, art) - art.Damage);

        presenter.SetHighlightedStacks(targets, target => PerformanceActions.KnownHit(member, art, target, state, effects.Registry));
        Redraw();
        (choosingTarget, targetCancelled) = (true, false);
        promptView.ShowCancel(Loc.T("board.pick_target"));
        targetArrow?.Show(places.CenterOf(local, member));
        while (chosenTarget is null && !targetCancelled && !time.Expired) yield return null;
        choosingTarget = false;
        targetArrow?.Hide();
        presenter.SetHighlightedStacks(null);
        if (chosenTarget is not { } target)
        {
            Redraw();
            yield break;
        }
        lockstep.SendIntent(new PlayerIntent
        {
            Kind = IntentKind.Attack,
            Ids = [PlayerIntent.VeskamemId(member), PlayerIntent.VeskamemId(target)],
            Number = Math.Max(0, ArtsData.For(member.TopDefinition).ToList().IndexOf(art)),
        });
        time.NoteAction();
        yield return ExecuteAttack(local, member, art, target, alreadyDeclared: false);
        yield return SyncHash("Attack");
    }

    List<VeskamemStack> TargetsOf(Player player, VeskamemStack member, ParsedArt art) =>
        PerformanceActions.ValidTargets(state.Opponent(player), member, state, effects.Registry, art.Name);

    IEnumerator DeclareArt(Player player, VeskamemStack member, ParsedArt art)
    {
        ArtsVoice.Declare(member.TopDefinition, art.Name);
        return animator.AnimateArtsDeclare(places.ViewOf(player, member), GlowColorOf(member));
    }

    void ClearAttackSelection()
    {
        ClearDeclaredArtBonus();
        choosingTarget = false;
        targetArrow?.Hide();
        presenter.SetHighlightedStacks(null);
        promptView.ClearPending();
        cardMenu?.Close();
        (attacker, chosenArt, chosenTarget) = (null, null, null);
    }

    void ClearDeclaredArtBonus()
    {
        declaredArtBonus?.Close();
        declaredArtBonus = null;
    }
}
