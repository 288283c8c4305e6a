using System.Collections;
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// A member is downed: she leaves the stage, and her player's life turns into cheers.
public sealed partial class TurnController
{
    /// <summary>The member is still on the stage.</summary>
    IEnumerator ProcessDown(Player owner, VeskamemStack downed)
    {
        var origin = places.CenterOf(owner, downed);
        AnnounceDown(downed.TopDefinition);
        owner.LastDownedOnTurn = state.TurnNumber;
        PerformanceActions.ProcessDowned(owner, downed);
        yield return FlyToArchive(owner, downed, origin);
        yield return PayLifeDamage(owner);
    }

    /// <summary>The rules have taken the member off the stage already.</summary>
    IEnumerator ShowResolvedDown(Player owner, VeskamemStack downed, bool originKnown, Vector2 origin)
    {
        var shown = playback.TakeShownDowning(downed);
        if (!shown) AnnounceDown(downed.TopDefinition);
        yield return FlyToArchive(owner, downed, originKnown && !shown ? origin : null);
    }

    void AnnounceDown(CardDefinition downed)
    {
        TellHit();
        GameLogView.Log(Loc.T("log.downed", GameLogView.CardName(downed)));
        promptView.Echo(Loc.T("board.downed", CardText.Name(downed)));
    }

    IEnumerator FlyToArchive(Player owner, VeskamemStack downed, Vector2? origin)
    {
        if (origin is { } from)
            yield return animator.AnimateToArchive(downed.TopCard, from, places.SlotCenter(places.SideOf(owner), ZoneId.Archive, 0), BoardPlaces.FrontCardSize);
        Redraw();
        yield return Wait.Seconds(0.25);
    }

    IEnumerator PayLifeDamage(Player owner)
    {
        while (owner.LifeDamage > 0 && PerformanceActions.TakeLifeCard(owner) is { } lifeCard)
        {
            Redraw();
            // Without anyone to take it the match is lost.
            if (owner.Stage.Count == 0) yield break;
            VeskamemStack? target = null;
            if (owner == local)
            {
                yield return AskForLifeTarget(lifeCard);
                target = lifeChoice;
                lockstep.SendIntent(IntentKind.AnswerVeskamem, PlayerIntent.VeskamemId(target));
                PerformanceActions.SendLifeCheer(owner, lifeCard, target);
                yield return animator.AnimateCheerTo(lifeCard, lifeCheerPlace, places.CenterOf(owner, target));
            }
            else
            {
                if (Online) yield return InSight(lifeCard, places.SlotCenter(PlayerSide.Opponent, ZoneId.Life, 0), lockstep.ReceiveLifeTarget(owner, chosen => target = chosen));
                else target = FirstStageVeskamem(owner);
                if (target is null) yield break;
                yield return FlyLifeCheer(owner, lifeCard, target);
                PerformanceActions.SendLifeCheer(owner, lifeCard, target);
            }
            Redraw();
            yield return Wait.Seconds(0.5);
        }
    }

    IEnumerator AskForLifeTarget(CardInstance lifeCard)
    {
        yield return Tutorial("down");
        lifeChoice = null;
        presenter.SetHighlightedStacks(TutorialRun.Filter(AllStage(local)));
        Redraw();
        promptView.Show(Loc.T("board.life_pick"), withContinue: false);
        using var clock = lockstep.TimeOwnAnswer();
        yield return PickLifeTarget(lifeCard, () => DecisionEnded(local));
    }

    /// <summary>The local player drags a card onto a member, or clicks her. Without a choice in time the first one gets it.</summary>
    IEnumerator PickLifeTarget(CardInstance lifeCard, Func<bool>? expired)
    {
        var (drag, drop, filter) = (presenter.HandDragEnabled, presenter.HandDropHandler, presenter.DragFilter);
        promptView.SetPending(Loc.T("board.life_pick"));
        var floating = SpawnFloatingCheer(lifeCard, BoardLayout.LifeCheerCenter);
        lifeCheerPlace = BoardLayout.LifeCheerCenter;
        presenter.HandDragEnabled = true;
        presenter.DragFilter = view => view == floating;
        presenter.HandDropHandler = (view, slot) => view == floating && slot?.Owner == PlayerSide.Player && TryChooseForLife(BoardPlaces.StackAt(local, slot));
        presenter.CardClicked += OnLifeTargetClicked;
        try
        {
            while (lifeChoice is null && !time.Expired && !end.Begun && expired?.Invoke() != true)
            {
                if (!floating.IsAlive()) floating = SpawnFloatingCheer(lifeCard, BoardLayout.LifeCheerCenter);
                yield return null;
            }
            if (lifeChoice is null && !end.Begun) lifeChoice = FirstStageVeskamem(local);
        }
        finally
        {
            presenter.CardClicked -= OnLifeTargetClicked;
            promptView.ClearPending();
            var goesOn = !actions.Cancelling && !end.Finishing;
            if (goesOn) presenter.HandDragEnabled = drag;
            presenter.HandDropHandler = goesOn ? drop : null;
            presenter.DragFilter = goesOn ? filter : null;
            presenter.SetHighlightedStacks(null);
            if (floating.IsAlive())
            {
                lifeCheerPlace = CenterInFloatLayer(floating);
                floating.Node.Destroy();
            }
        }
        promptView.Answered(Loc.T("board.life_pick"));
        if (lifeChoice is not null && !end.Begun && expired?.Invoke() != true)
            TutorialRun.Did(TutorialActKind.PickVeskamem, null, lifeChoice, null);
    }

    void OnLifeTargetClicked(CardView view, CardSlot? slot)
    {
        if (slot?.Owner == PlayerSide.Player && !TryChooseForLife(BoardPlaces.StackAt(local, slot))) PendingActionView.Flash();
    }

    bool TryChooseForLife(VeskamemStack? member)
    {
        if (member is null || !TutorialRun.Allows(TutorialActKind.PickVeskamem, null, member, null)) return false;
        lifeChoice = member;
        promptView.ClearPending();
        return true;
    }

    IEnumerator FlyLifeCheer(Player owner, CardInstance lifeCard, VeskamemStack to) =>
        animator.AnimateCheerTo(lifeCard, places.SlotCenter(places.SideOf(owner), ZoneId.Life, 0), places.CenterOf(owner, to));

    static List<VeskamemStack> AllStage(Player player) => [.. player.Stage.All()];
}
