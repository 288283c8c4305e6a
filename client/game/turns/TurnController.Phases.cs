using System.Collections;
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Interaction;
using VeskaTCG.Localization;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// The phases of the local player's turn, up to the arts.
public sealed partial class TurnController
{
    IEnumerator RunResetPhase(Player player)
    {
        SetPhase(Phase.Reset, announce: true);
        yield return Tutorial("reset");
        if (flow.IsFirstTurnFor(player))
        {
            promptView.Show(Loc.T("board.reset_skipped"), withContinue: false);
            yield return Wait.Seconds(0.9);
            yield break;
        }
        promptView.Echo(Loc.T("board.reset"));
        yield return ResetStage(player);
        yield return Wait.Seconds(0.3);
    }

    /// <summary>Whoever rests stands up, unless she is kept resting, and the collab member goes to the back.</summary>
    IEnumerator ResetStage(Player player)
    {
        var side = places.SideOf(player);
        var collabView = presenter.GetCardViewAt(side, ZoneId.Collab, 0);
        var result = flow.ResetPhase(player, state.TurnNumber);
        if (result.Activated.Count > 0)
            yield return animator.AnimateUnrest([.. result.Activated.Select(member => presenter.ViewOf(member.TopCard)).OfType<CardView>()]);
        if (result.CollabMovedToBack is { } returned && collabView is not null)
            yield return animator.AnimateCardTo(collabView, places.SlotCenter(side, ZoneId.Collab, 0),
                places.SlotCenter(side, ZoneId.Back, player.Stage.Back.IndexOf(returned)), new(BoardLayout.BackCardW, BoardLayout.BackCardH), returned.Resting);
        Redraw();
    }

    IEnumerator RunDrawPhase(Player player)
    {
        SetPhase(Phase.Draw, announce: true);
        promptView.Echo(Loc.T("board.draw"));
        yield return Tutorial("draw");
        if (TurnFlow.DrawPhase(player) is not { } card)
        {
            Lose(player, "Sin cartas en el mazo: pierdes la partida");
            yield break;
        }
        GameLogView.Log(Loc.T("log.draw", GameLogView.CardName(card.Definition)));
        yield return animator.AnimateDraw(card, places.SlotCenter(ZoneId.Deck, 0), places.SlotCenter(ZoneId.Hand, 0), reveal: true);
        Redraw();
        yield return Wait.Seconds(0.2);
    }

    IEnumerator RunCheerPhase(Player player)
    {
        SetPhase(Phase.Cheer, announce: true);
        if (TurnFlow.RevealCheer(player) is not { } cheer)
        {
            promptView.Show(Loc.T("board.cheer_empty"), withContinue: false);
            yield return Wait.Seconds(0.9);
            yield break;
        }
        Redraw();
        promptView.Show(Loc.T("board.cheer_drag"), withContinue: false);
        promptView.SetPending(Loc.T("board.pending_cheer"));
        (pendingCheer, cheerTarget) = (cheer, null);
        var floating = SpawnFloatingCheer(cheer, BoardLayout.CheerDrawCenter);
        presenter.HandDragEnabled = true;
        presenter.HandDropHandler = TryDropCheer;
        presenter.DragFilter = view => view.Instance == cheer;
        yield return Tutorial("cheer");
        while (cheerTarget is null)
        {
            if (time.Expired)
            {
                yield return PlaceCheerByItself(player, cheer, floating);
                break;
            }
            if (!floating.IsAlive()) floating = SpawnFloatingCheer(cheer, BoardLayout.CheerDrawCenter);
            yield return null;
        }
        presenter.HandDropHandler = null;
        presenter.HandDragEnabled = false;
        presenter.DragFilter = null;
        pendingCheer = null;
        promptView.ClearPending();
        if (floating.IsAlive()) floating.Node.Destroy();
        while (actions.Presenting) yield return null;
        Redraw();
        yield return Wait.Seconds(0.2);
    }

    /// <summary>Time is up: the cheer goes to the first member. No ability answers that.</summary>
    IEnumerator PlaceCheerByItself(Player player, CardInstance cheer, CardView? floating)
    {
        var target = FirstStageVeskamem(player);
        lockstep.SendIntent(new PlayerIntent { Kind = IntentKind.CheerTo, Ids = [PlayerIntent.VeskamemId(target)], Number = 1 });
        if (!TurnFlow.AttachCheer(player, cheer, target))
        {
            TurnFlow.ReturnCheer(player, cheer);
            yield break;
        }
        GameLogView.Log(Loc.T("board.cheer_auto", GameLogView.CardName(target!.TopDefinition)));
        cheerTarget = target;
        if (floating.IsAlive()) floating.Node.Destroy();
        yield return animator.AnimateCheerTo(cheer, BoardLayout.CheerDrawCenter, places.CenterOf(player, target));
    }

    /// <summary>Lays a cheer on the table that belongs to nobody yet.</summary>
    CardView? SpawnCheer(CardInstance cheer, Vector2 center)
    {
        if (cardPrefab is null || floatLayer is null) return null;
        // A lost life card still counts as one of its pile.
        presenter.HideDeparture(cheer);
        var view = cardPrefab(floatLayer);
        view.Node.Place(Anchor.BottomLeft, center - new Vector2(BoardLayout.CardW, BoardLayout.CardH) / 2, new(BoardLayout.CardW, BoardLayout.CardH));
        view.BindCard(cheer, faceDown: false, cheerBack: false);
        return view;
    }

    CardView? SpawnFloatingCheer(CardInstance cheer, Vector2 center)
    {
        if (SpawnCheer(cheer, center) is not { } view) return null;
        view.SetHandPresentation(true);
        view.SetPlayable(true);
        var dragger = view.Node.Get<HandCardDragger>() ?? view.Node.Add<HandCardDragger>();
        dragger.Init(presenter);
        dragger.Floating = true;
        return view;
    }

    /// <summary>False leaves the cheer where the player dropped it.</summary>
    bool TryDropCheer(CardView view, CardSlot? slot)
    {
        if (pendingCheer is not { } cheer || cheerTarget is not null || slot is not { Owner: PlayerSide.Player } || view.Instance != cheer) return false;
        if (BoardPlaces.StackAt(local, slot) is not { } target || !TutorialRun.Allows(TutorialActKind.Cheer, cheer, target, null)) return false;
        lockstep.SendIntent(IntentKind.CheerTo, PlayerIntent.VeskamemId(target));
        if (!TurnFlow.AttachCheer(local, cheer, target)) return false;
        TutorialRun.Did(TutorialActKind.Cheer, cheer, target, null);
        cheerTarget = target;
        promptView.ClearPending();
        time.NoteAction();
        GameLogView.Log(Loc.T("log.cheer", GameLogView.CardName(cheer.Definition), GameLogView.CardName(target.TopDefinition)));
        var from = CenterInFloatLayer(view);
        (view.Node.Get<Group>() ?? view.Node.Add<Group>()).Alpha = 0;
        actions.StartAction(actions.Present(LandPhaseCheer(cheer, target, from), Redraw));
        return true;
    }

    /// <summary>Shows the members on their way to where they stand by now.</summary>
    IEnumerator ShowNewPlaces(Player player)
    {
        var moves = new List<IEnumerator>();
        foreach (var member in player.Stage.All())
            if (presenter.ViewOf(member.TopCard) is { } view && places.TryCenterOf(player, member, out var to, out var size)
                && CenterInFloatLayer(view) is var from && Vector2.Distance(from, to) > 1)
                moves.Add(animator.AnimateCardTo(view, from, to, size, member.Resting));
        yield return animator.Together(moves);
    }

    Vector2 CenterInFloatLayer(CardView view)
    {
        if (floatLayer is null) return BoardLayout.CheerDrawCenter;
        var corners = view.Node.WorldCorners();
        var center = floatLayer.FromWorld((corners[0] + corners[2]) / 2);
        return new Vector2(center.X, center.Y) + floatLayer.Pivot * floatLayer.Size;
    }

    IEnumerator LandPhaseCheer(CardInstance cheer, VeskamemStack target, Vector2 from)
    {
        using var hold = presenter.DeferRendering();
        yield return animator.AnimateCheerTo(cheer, from, places.CenterOf(local, target));
        effects.Raise(state, EffectRuntime.CheerAttached(local, target, cheer));
        yield return playback.PlayCommittedPresentation();
        LogUnshownDice();
    }

    IEnumerator RunMainPhase()
    {
        yield return StartPhase(local, Phase.Main);
        if (state.IsOver) yield break;
        mainInputActive = true;
        promptPressed = time.Expired;
        presenter.HandDragEnabled = true;
        presenter.HandDropHandler = TryMainPhaseDrop;
        presenter.FieldDragFilter = static slot => slot is { Owner: PlayerSide.Player, Zone: ZoneId.Back };
        presenter.CardClicked += OnMainCardClicked;
        promptView.ContinueClicked += OnPromptPressed;
        try
        {
            promptView.Show(Loc.T("board.main"), withContinue: true);
            yield return Tutorial("main");
            while (!promptPressed && !state.IsOver) yield return null;
            while (actions.Busy) yield return null;
            if (!state.IsOver) lockstep.SendIntent(IntentKind.EndPhase);
        }
        finally
        {
            mainInputActive = false;
            presenter.CardClicked -= OnMainCardClicked;
            promptView.ContinueClicked -= OnPromptPressed;
            presenter.HandDropHandler = null;
            presenter.HandDragEnabled = false;
            presenter.FieldDragFilter = null;
            cardMenu?.Close();
        }
    }

    /// <summary>The board shows the match as it is now, and the recording has it.</summary>
    void Redraw()
    {
        presenter.RenderAll();
        RecordReplay();
    }
}
