using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// The computer's main phase, one move after the other.
public sealed partial class TurnController
{
    const int MaxMoves = 48;
    const int MaxSupports = 12;

    /// <summary>What the computer has tried in one main phase.</summary>
    sealed class OpponentMainPhase
    {
        public HashSet<CardSkillText> TriedSkills { get; } = [];
        public HashSet<int> RejectedSupports { get; } = [];
        public int SupportsPlayed { get; set; }
        public bool BatonTried { get; set; }
    }

    IEnumerator RunOpponentMain(Player player)
    {
        yield return StartPhase(player, Phase.Main);
        var phase = new OpponentMainPhase();
        for (var moves = 0; moves < MaxMoves && !state.IsOver; moves++)
        {
            yield return BotThink();
            if (NextOpponentMove(player, phase) is not { } move) yield break;
            yield return move;
        }
    }

    /// <summary>The first useful move: what brings cards, then members, supports, positions, and the oshi's other skills.</summary>
    IEnumerator? NextOpponentMove(Player player, OpponentMainPhase phase)
    {
        var registry = effects.Registry;
        if (NextOpponentSkill(player, phase, preparationOnly: true) is { } preparation) return ExecuteAiOshiSkill(player, preparation);
        if (OpponentAi.NextBloom(player, flow.IsFirstTurnFor(player)) is { } bloom) return OpponentBloom(player, bloom);
        if (OpponentAi.NextPlacement(player) is { } member) return OpponentPlacement(player, member);
        if (phase.SupportsPlayed < MaxSupports
            && OpponentAi.NextSupport(player, IsOpeningTurnOf(player), IsUsable, phase.RejectedSupports) is { } support)
            return OpponentSupport(player, support, phase);
        if (!phase.BatonTried && !IsOpeningTurnOf(player))
        {
            phase.BatonTried = true;
            if (OpponentAi.NextBatonPass(player, state, registry) is { } next) return ExecuteAiBatonPass(player, next);
        }
        if (OpponentAi.NextCollab(player, state, registry) is { } back) return OpponentCollab(player, back);
        return NextOpponentSkill(player, phase, preparationOnly: false) is { } skill ? ExecuteAiOshiSkill(player, skill) : null;

        bool IsUsable(CardInstance card) =>
            MainPhaseActions.IsAttachSupport(card.Definition) || EffectRuntime.IsWorthUsing(effects.FindActivatedAbility(state, card), state);
    }

    CardSkillText? NextOpponentSkill(Player player, OpponentMainPhase phase, bool preparationOnly)
    {
        var skill = OpponentAi.NextOshiSkill(player, state.Opponent(player),
            printed => effects.CanUseOshiSkill(state, player, printed), phase.TriedSkills, preparationOnly);
        if (skill is not null) phase.TriedSkills.Add(skill);
        return skill;
    }

    IEnumerator OpponentBloom(Player player, OpponentAi.BloomMove move)
    {
        var (member, card) = (move.Target, move.Card);
        var before = member.TopDefinition;
        MainPhaseActions.Bloom(player, member, card, flow.IsFirstTurnFor(player));
        promptView.Echo(Loc.T("board.opponent_bloom", CardText.Name(card.Definition)));
        CardPlayLog.Raise(card.Definition, CardPlayKind.Bloomed, partner: before, byOpponent: true);
        places.TryCenterOf(player, member, out var center, out var size);
        yield return animator.AnimateBloomOnto(card, places.SlotCenter(PlayerSide.Opponent, ZoneId.Hand, 0), center, size);
        Redraw();
        yield return RaiseAndLogAi(player, card.Definition, Loc.T("log.opp_bloom", CardText.Name(card.Definition)), EffectRuntime.Bloomed(player, member));
        yield return Wait.Seconds(0.45);
    }

    IEnumerator OpponentPlacement(Player player, CardInstance card)
    {
        MainPhaseActions.PlaceVeskamem(player, card);
        var member = player.Stage.Back[^1];
        promptView.Echo(Loc.T("board.opponent_place", CardText.Name(card.Definition)));
        CardPlayLog.Raise(card.Definition, CardPlayKind.Placed, byOpponent: true);
        yield return animator.AnimateBloomOnto(card, places.SlotCenter(PlayerSide.Opponent, ZoneId.Hand, 0), places.CenterOf(player, member), new(BoardLayout.CardW, BoardLayout.CardH));
        Redraw();
        yield return RaiseAndLogAi(player, card.Definition, Loc.T("log.opp_place", CardText.Name(card.Definition)), EffectRuntime.VeskamemPlaced(player, member));
        yield return Wait.Seconds(0.4);
    }

    IEnumerator OpponentSupport(Player player, OpponentAi.SupportMove move, OpponentMainPhase phase)
    {
        var card = move.Card;
        var before = new Balance(player);
        promptView.Echo(Loc.T("board.opponent_support", CardText.Name(card.Definition)));
        yield return ShowRivalSupport(player, card, move.AttachTo);
        AnnounceSupport(player, card, move.AttachTo);
        var played = effects.PlaySupportAsync(state, player, card, move.AttachTo);
        yield return RunAiEffect(played);
        if (!Succeeded(played))
        {
            phase.RejectedSupports.Add(card.InstanceId);
            yield break;
        }
        phase.SupportsPlayed++;
        TellSupport(card, before);
        CardPlayLog.Raise(card.Definition, CardPlayKind.Support, partner: move.AttachTo?.TopDefinition, byOpponent: true);
        Redraw();
        yield return Wait.Seconds(0.45);
    }

    IEnumerator OpponentCollab(Player player, VeskamemStack back)
    {
        if (MoveToCollab(player, back) is not { } moved) yield break;
        yield return moved;
        var card = back.TopDefinition;
        promptView.Echo(Loc.T("board.opponent_collab", CardText.Name(card)));
        CardPlayLog.Raise(card, CardPlayKind.Collabed, byOpponent: true);
        Redraw();
        yield return RaiseAndLogAi(player, card, Loc.T("log.opp_collab", CardText.Name(card)), EffectRuntime.Collabed(player, back));
        yield return Wait.Seconds(0.45);
    }

    IEnumerator ExecuteAiBatonPass(Player player, VeskamemStack back)
    {
        var old = CenterName(player);
        var passed = effects.BatonPassAsync(state, player, back);
        yield return RunAiEffect(passed);
        if (Succeeded(passed)) GameLogView.Log(Loc.T("log.opp_baton", old, GameLogView.CardName(back.TopDefinition)));
        Redraw();
        yield return Wait.Seconds(0.45);
    }

    IEnumerator ExecuteAiOshiSkill(Player player, CardSkillText skill)
    {
        if (effects.FindOshiAbility(state, player, skill) is not { } ability) yield break;
        var label = CardText.Title(skill.Name ?? skill.Kind);
        AnnounceOshiSkill(player, label);
        promptView.Echo(Loc.T("log.opp_oshi", label, CardText.Name(player.Oshi.Definition)));
        Sfx.OshiSkill(player.Oshi.Definition, skill.Name);
        var used = effects.UseOshiSkillAsync(state, player, skill, ability);
        yield return RunAiEffect(used);
        if (!Succeeded(used))
        {
            GameLogView.Log(Loc.T("board.oshi_failed", label));
            yield break;
        }
        Redraw();
        yield return Wait.Seconds(0.45);
    }
}
