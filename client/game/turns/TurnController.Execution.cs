using System.Collections;
using System.Numerics;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// Carries out what any player has decided in the main phase.
public sealed partial class TurnController
{
    const float SupportGrowSeconds = 0.35f;

    /// <summary>The member lands before what she does takes its course.</summary>
    IEnumerator LandThenResolve(CardInstance card, Vector2 landing, IEnumerator effect)
    {
        yield return animator.AnimateBloomOnto(card, landing, landing, FrontCardSize);
        Redraw();
        yield return effect;
    }

    /// <summary>Tells the cards what was played, and the game log what came of it.</summary>
    IEnumerator RaiseAndLog(CardDefinition card, string label, GameEvent evt, Player? who = null)
    {
        label = GameLogView.LinkName(label, card);
        var player = who ?? local;
        var before = new Balance(player);
        var plain = !effects.HasEffect(card);
        if (plain) GameLogView.Log(Loc.T("log.no_effect", label));
        // Other cards may answer a plain one too, and ask their players.
        yield return RunEffectOf(player, effects.RaiseAsync(state, evt));
        if (!plain) GameLogView.Log(before.WithChanges(label));
        Redraw();
    }

    IEnumerator PlaySupportInteractive(CardInstance card, VeskamemStack? target, Player? who)
    {
        var player = who ?? local;
        var before = new Balance(player);
        var played = effects.PlaySupportAsync(state, player, card, target);
        yield return RunEffect(played);
        if (Succeeded(played))
        {
            var line = target is null
                ? Loc.T("log.support", GameLogView.CardName(card.Definition))
                : Loc.T("log.attach", GameLogView.CardName(card.Definition), GameLogView.CardName(target.TopDefinition));
            GameLogView.Log(effects.HasEffect(card.Definition) ? before.WithChanges(line) : Loc.T("log.no_effect", line));
            CardPlayLog.Raise(card.Definition, CardPlayKind.Support, partner: target?.TopDefinition, byOpponent: player != local);
            if (player == local)
            {
                ShowMainPrompt(EffectNote(card.Definition, Loc.T(target is null ? "board.support_used" : "board.support_attached")));
                TutorialRun.Did(TutorialActKind.Support, card, target, null);
            }
        }
        else if (player == local)
            ShowMainPrompt(Loc.T("board.cannot_play_now", CardText.Name(card.Definition)));
        Redraw();
    }

    /// <summary>Holds the opponent's support up for everyone to read, then lays it where it goes.</summary>
    IEnumerator ShowRivalSupport(Player who, CardInstance? card, VeskamemStack? target)
    {
        if (card is null || cardPrefab is null || floatLayer is null) yield break;
        presenter.HideDeparture(card);
        var view = cardPrefab(floatLayer);
        try
        {
            view.BindCard(card, faceDown: false);
            view.Node.Add<Group>(group => group.BlocksPointer = false);
            var from = SlotCenter(PlayerSide.Opponent, ZoneId.Hand, 0);
            Vector2 small = new(BoardLayout.CardW, BoardLayout.CardH);
            yield return Motion.Play(SupportGrowSeconds, share =>
            {
                var way = Motion.Smooth(share);
                var size = Vector2.Lerp(small, RivalSupportSize, way);
                view.Node.Place(Anchor.BottomLeft, Vector2.Lerp(from, RivalSupportCenter, way) - size / 2, size);
            }, view);
            yield return Wait.Seconds(RivalSupportSeconds);
        }
        finally
        {
            view.Node.Destroy();
        }
        if (target is not null && TryCenterOf(who, target, out var center, out _))
            yield return animator.AnimateCheerTo(card, RivalSupportCenter, center);
        else if (!MainPhaseActions.IsAttachSupport(card.Definition))
            yield return animator.AnimateToArchive(card, RivalSupportCenter, SlotCenter(PlayerSide.Opponent, ZoneId.Archive, 0), RivalSupportSize);
    }

    IEnumerator ExecuteBatonPass(Player player, VeskamemStack target)
    {
        var old = CenterName(player);
        var passed = effects.BatonPassAsync(state, player, target);
        yield return RunEffect(passed);
        var done = Succeeded(passed);
        if (done) GameLogView.Log(Loc.T("log.baton", old, GameLogView.CardName(target.TopDefinition)));
        if (player == local)
        {
            ShowMainPrompt(Loc.T(done ? "board.baton_done" : "board.baton_failed"));
            if (done) TutorialRun.Did(TutorialActKind.BatonPass, null, target, null);
        }
        Redraw();
    }

    IEnumerator ExecuteOshiSkill(Player player, CardSkillText skill)
    {
        if (!OshiSkills.IsActivatable(skill)) yield break;
        var label = skill.Name ?? skill.Kind!;
        var title = CardText.Title(label);
        var oshi = player.Oshi.Definition;
        Sfx.OshiSkill(oshi, skill.Name);
        var ability = effects.FindOshiAbility(state, player, skill);
        string line;
        if (ability is not null)
        {
            var cost = OshiSkills.CostOf(skill, player);
            var before = new Balance(player);
            var used = effects.UseOshiSkillAsync(state, player, skill, ability, paid => cost = paid);
            yield return RunEffect(used);
            if (!Succeeded(used))
            {
                if (player == local) ShowMainPrompt(Loc.T("board.oshi_failed", title));
                yield break;
            }
            yield return AnimateVeskaPowerToArchive(cost, SideOf(player));
            line = before.WithAnyChanges(Loc.T("log.oshi", title, cost));
        }
        else
        {
            var paid = OshiSkills.PayCost(player, skill);
            yield return AnimateVeskaPowerToArchive(paid, SideOf(player));
            line = Loc.T("log.oshi_not_impl", title, paid);
        }
        GameLogView.Log($"{GameLogView.CardName(oshi)} - {line}");
        // The rules have told the cards of a skill that they carried out.
        if (ability is null) yield return RunEffect(effects.RaiseAsync(state, EffectRuntime.OshiSkillUsed(player, label)));
        Redraw();
        if (ability is not null) CardPlayLog.Raise(oshi, CardPlayKind.OshiSkill, label, byOpponent: player != local);
        if (player != local) yield break;
        ShowMainPrompt(Loc.T(ability is null ? "board.oshi_not_impl" : "board.oshi_done", title));
        if (ability is not null) TutorialRun.Did(TutorialActKind.OshiSkill, null, null, skill.Name);
    }

    IEnumerator AnimateVeskaPowerToArchive(int count, PlayerSide side)
    {
        for (var i = 0; i < count; i++)
            yield return animator.AnimateFlyingCard(null, SlotCenter(side, ZoneId.VeskaPower, 0), SlotCenter(side, ZoneId.Archive, 0), faceDown: true);
    }

    IEnumerator ExecuteStageAbility(Player player, CardInstance card, int index)
    {
        if (effects.StageAbilities(state, card).ElementAtOrDefault(index) is not { } ability) yield break;
        var used = effects.ActivateStageAbilityAsync(state, player, ability);
        yield return RunEffect(used);
        if (Succeeded(used))
        {
            GameLogView.Log(Loc.T("log.stage_ability", GameLogView.CardName(card.Definition), NameOf(ability)));
            CardPlayLog.RaiseTriggered(card.Definition, ability.GetType().Name, player);
        }
        Redraw();
    }

    /// <summary>Runs an effect of a player's: here, or on the other device, or the computer's.</summary>
    IEnumerator RunEffectOf(Player player, Task effect) => player == local || Online ? RunEffect(effect) : RunAiEffect(effect);

    static bool Succeeded(Task<bool> task) => task is { IsCompletedSuccessfully: true, Result: true };

    static string CenterName(Player player) => player.Stage.Center is { } center ? GameLogView.CardName(center.TopDefinition) : "?";

    /// <summary>What a player had before an effect, for a game log in which the effect has not told its story itself.</summary>
    readonly struct Balance(Player player)
    {
        readonly EffectRuntime.Snapshot before = EffectRuntime.Snapshot.Of(player);
        readonly int told = EffectNarrator.Emitted;

        string? Changes => EffectNarrator.Emitted == told ? EffectRuntime.Describe(before, EffectRuntime.Snapshot.Of(player)) : null;

        /// <summary>The line with what changed, also when that is nothing.</summary>
        public string WithChanges(string line) => Changes switch
        {
            null => line,
            "" => Loc.T("log.no_changes", line),
            var changes => $"{line} -> {changes}",
        };

        /// <summary>The line with what changed, if anything did.</summary>
        public string WithAnyChanges(string line) => Changes is { Length: > 0 } changes ? $"{line} -> {changes}" : line;
    }
}
