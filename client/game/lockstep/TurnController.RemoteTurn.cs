using System.Collections;
using System.Numerics;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// The other player's turn: what was decided there is checked by the rules here, and then plays out as on the other device.
public sealed partial class TurnController
{
    static readonly IntentKind[] MainMoves =
    [
        IntentKind.Place, IntentKind.Bloom, IntentKind.Collab, IntentKind.Support,
        IntentKind.BatonPass, IntentKind.OshiSkill, IntentKind.StageAbility, IntentKind.EndPhase,
    ];

    bool HasEnded => state.IsOver || end.Aborted;

    IEnumerator RunRemoteTurn(Player player)
    {
        promptView.Show(Loc.T("net.their_turn"), withContinue: false);
        SetPhase(Phase.Reset, announce: true);
        if (!flow.IsFirstTurnFor(player)) yield return ResetStage(player);
        if (HasEnded) yield break;

        SetPhase(Phase.Draw, announce: true);
        if (TurnFlow.DrawPhase(player) is not { } card)
        {
            Lose(player, Loc.T("net.they_cannot_draw"));
            yield break;
        }
        yield return animator.AnimateDraw(card, places.SlotCenter(PlayerSide.Opponent, ZoneId.Deck, 0), places.SlotCenter(PlayerSide.Opponent, ZoneId.Hand, 0), reveal: false);
        Redraw();

        SetPhase(Phase.Cheer, announce: true);
        yield return RunRemoteCheer(player);
        if (HasEnded) yield break;
        yield return StartPhase(player, Phase.Main);
        yield return FollowMoves(MainMoves, move => ExecuteRemoteMain(player, move));
        if (HasEnded) yield break;
        yield return StartPhase(player, Phase.Performance);
        if (HasEnded) yield break;
        if (!IsOpeningTurnOf(player))
        {
            player.ResetPerformancePhaseFlags();
            yield return FollowMoves([IntentKind.Attack, IntentKind.EndPhase], move => ExecuteRemoteAttack(player, move));
            if (HasEnded) yield break;
        }
        yield return RunEndPhase(player);
    }

    IEnumerator RunRemoteCheer(Player player)
    {
        if (TurnFlow.RevealCheer(player) is not { } cheer) yield break;
        Redraw();
        var center = BoardLayout.Mirror(new(BoardLayout.CheerDrawCenter, default)).Center;
        PlayerIntent? choice = null;
        yield return InSight(cheer, center, lockstep.Expect(intent => choice = intent, IntentKind.CheerTo));
        if (choice is null) yield break;
        var target = IntentLookup.Among(player.Stage.All(), choice.Ids.FirstOrDefault());
        if (target is null && player.Stage.Count > 0)
        {
            lockstep.Desync(Loc.T("net.desync_card", choice.Ids.FirstOrDefault()));
            yield break;
        }
        if (!TurnFlow.AttachCheer(player, cheer, target))
        {
            TurnFlow.ReturnCheer(player, cheer);
            Redraw();
            yield break;
        }
        GameLogView.Log(Loc.T("log.opp_cheer", GameLogView.CardName(cheer.Definition), GameLogView.CardName(target!.TopDefinition)));
        yield return animator.AnimateCheerTo(cheer, center, places.CenterOf(player, target));
        Redraw();
        // One that went to a member because time was up sets nothing off.
        if (choice.Number == 1) yield break;
        effects.Raise(state, EffectRuntime.CheerAttached(player, target, cheer));
        LogUnshownDice();
        while (actions.Presenting) yield return null;
        Redraw();
    }

    /// <summary>Everybody sees the cheer while the other player thinks about who gets it.</summary>
    IEnumerator InSight(CardInstance? cheer, Vector2 center, IEnumerator choice)
    {
        var shown = cheer is null ? null : SpawnCheer(cheer, center);
        if (shown is not null)
        {
            shown.UpsideDown();
            // Turned, it hangs by its middle.
            shown.Node.Position = center;
        }
        try
        {
            yield return choice;
        }
        finally
        {
            if (shown.IsAlive()) shown.Node.Destroy();
        }
    }

    /// <summary>Plays one move after the other until the phase ends.</summary>
    IEnumerator FollowMoves(IntentKind[] allowed, Func<PlayerIntent, IEnumerator?> play)
    {
        while (!HasEnded)
        {
            PlayerIntent? move = null;
            yield return lockstep.Expect(intent => move = intent, allowed);
            if (move is null or { Kind: IntentKind.EndPhase }) yield break;
            if (play(move) is not { } playing)
            {
                lockstep.Desync(Loc.T("net.desync_move", move));
                yield break;
            }
            yield return actions.Resolving(playing);
            Redraw();
            yield return SyncHash(move.Kind.ToString());
            CheckLosses();
        }
    }

    /// <summary>None when the rules don't allow the move here. Only then is anything of the card shown.</summary>
    IEnumerator? ExecuteRemoteMain(Player player, PlayerIntent move)
    {
        var card = IntentLookup.Card(state, move.Ids.FirstOrDefault());
        VeskamemStack? Member(int index) => IntentLookup.Among(player.Stage.All(), move.Ids.ElementAtOrDefault(index));
        var openingTurn = IsOpeningTurnOf(player);
        return move.Kind switch
        {
            IntentKind.Place when card is not null && MainPhaseActions.PlaceVeskamemError(player, card) is null => OpponentPlacement(player, card),
            IntentKind.Bloom when card is not null && Member(1) is { } member && MainPhaseActions.BloomError(player, member, card, flow.IsFirstTurnFor(player)) is null =>
                OpponentBloom(player, new(member, card)),
            IntentKind.Collab when Member(0) is { } back && MainPhaseActions.CollabError(player, back) is null => OpponentCollab(player, back),
            IntentKind.Support when card is not null && move.Ids.Length < 2 == !MainPhaseActions.IsAttachSupport(card.Definition)
                && MainPhaseActions.SupportError(player, card, openingTurn) is null && CanPlaySupport(player, card, Member(1)) => RemoteSupport(player, card, Member(1)),
            IntentKind.BatonPass when Member(0) is { } next && MainPhaseActions.BatonPassError(player, next, state) is null => ExecuteBatonPass(player, next),
            IntentKind.OshiSkill when player.Oshi.Definition.Skills.ElementAtOrDefault(move.Number) is { } skill && OshiSkills.UseError(player, skill) is null =>
                ExecuteOshiSkill(player, skill),
            IntentKind.StageAbility when card?.Owner == player && effects.StageAbilities(state, card).ElementAtOrDefault(move.Number) is { } ability
                && new ActivateStageAbilityAction { Actor = player, Ability = ability }.CanExecute(state) => ExecuteStageAbility(player, card, move.Number),
            _ => null,
        };
    }

    IEnumerator RemoteSupport(Player player, CardInstance card, VeskamemStack? target)
    {
        yield return ShowRivalSupport(player, card, target);
        yield return PlaySupportInteractive(card, target, player);
    }

    IEnumerator? ExecuteRemoteAttack(Player player, PlayerIntent move)
    {
        if (IntentLookup.Among(player.Stage.All(), move.Ids.FirstOrDefault()) is not { } member
            || IntentLookup.Among(state.Opponent(player).Stage.All(), move.Ids.ElementAtOrDefault(1)) is not { } target
            || ArtsData.For(member.TopDefinition).ElementAtOrDefault(move.Number) is not { } art
            || PerformanceActions.UseArtsError(player, member, IsOpeningTurnOf(player), art) is not null
            || !PerformanceActions.CanPay(member, art, state, effects.Registry)
            || !TargetsOf(player, member, art).Contains(target)) return null;
        return ExecuteAttack(player, member, art, target, alreadyDeclared: false);
    }

    /// <summary>The other player fills the empty center. Where only one member can, nobody is asked.</summary>
    IEnumerator RemoteRecenter(Player player, IReadOnlyList<VeskamemStack> candidates)
    {
        var choice = candidates.Count == 1 ? candidates[0] : null;
        if (choice is null) yield return lockstep.ReceiveMember(candidates, chosen => choice = chosen, IntentKind.Recenter);
        if (choice is null) yield break;
        if (TurnFlow.Recenter(player, choice))
        {
            GameLogView.Log(Loc.T("board.recenter_did", GameLogView.CardName(choice.TopDefinition)));
            yield return ShowNewPlaces(player);
        }
        Redraw();
    }
}
