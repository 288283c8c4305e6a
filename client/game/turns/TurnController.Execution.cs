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
    IEnumerator LandThenResolve(CardInstance card, VeskamemStack member, IEnumerator effect)
    {
        places.TryCenterOf(local, member, out var center, out var size);
        yield return animator.AnimateBloomOnto(card, center, center, size);
        Redraw();
        yield return effect;
    }

    /// <summary>Tells the cards what was played, and the game log what came of it.</summary>
    IEnumerator RaiseAndLog(CardDefinition card, string label, GameEvent evt, Player? who = null)
    {
        var player = who ?? local;
        var before = new Balance(player);
        GameLogView.Log(GameLogView.LinkName(label, card));
        // Other cards may answer a plain one too, and ask their players.
        yield return RunEffectOf(player, effects.RaiseAsync(state, evt));
        before.Tell();
        Redraw();
    }

    IEnumerator PlaySupportInteractive(CardInstance card, VeskamemStack? target, Player? who)
    {
        var player = who ?? local;
        var before = new Balance(player);
        AnnounceSupport(player, card, target);
        // Until the effect takes it from there, the card still counts as in the hand: a board drawn anew would show it there.
        using var hold = presenter.DeferRendering();
        if (player == local && !MainPhaseActions.IsAttachSupport(card.Definition)
            && floatLayer is not null && presenter.TryCardPosition(card, floatLayer, out var from))
        {
            yield return animator.AnimateToArchive(card, from, places.SlotCenter(ZoneId.Archive, 0), new(BoardLayout.CardW, BoardLayout.CardH));
            playback.NoteShown(card);
        }
        var played = effects.PlaySupportAsync(state, player, card, target);
        yield return RunEffect(played, hold);
        if (Succeeded(played))
        {
            TellSupport(card, before);
            CardPlayLog.Raise(card.Definition, CardPlayKind.Support, partner: target?.TopDefinition, byOpponent: player != local);
            if (player == local)
            {
                ShowMainPrompt(EffectNote(card.Definition, Loc.T(target is null ? "board.support_used" : "board.support_attached")));
                TutorialRun.Did(TutorialActKind.Support, card, target, null);
            }
        }
        else if (player == local)
            promptView.Show(Loc.T("board.cannot_play_now", CardText.Name(card.Definition)), withContinue: true);
        Redraw();
    }

    /// <summary>The game log says what is played before it says what that does.</summary>
    void AnnounceSupport(Player player, CardInstance card, VeskamemStack? target)
    {
        if (!CanPlaySupport(player, card, target)) return;
        var key = player != local ? "log.opp_support" : target is null ? "log.support" : "log.attach";
        GameLogView.Log(Loc.T(key, GameLogView.CardName(card.Definition), GameLogView.CardName(target?.TopDefinition)));
    }

    void TellSupport(CardInstance card, Balance before)
    {
        if (!effects.HasEffect(card.Definition)) GameLogView.Log(Loc.T("log.no_effect", GameLogView.CardName(card.Definition)));
        else if (!before.Tell()) GameLogView.Log(Loc.T("log.no_changes", GameLogView.CardName(card.Definition)));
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
            var from = places.SlotCenter(PlayerSide.Opponent, ZoneId.Hand, 0);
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
        if (target is not null && places.TryCenterOf(who, target, out var center, out _))
            yield return animator.AnimateCheerTo(card, RivalSupportCenter, center, RivalSupportSize);
        else if (!MainPhaseActions.IsAttachSupport(card.Definition))
            yield return animator.AnimateToArchive(card, RivalSupportCenter, places.SlotCenter(PlayerSide.Opponent, ZoneId.Archive, 0), RivalSupportSize, upright: true);
        playback.NoteShown(card);
    }

    IEnumerator ExecuteBatonPass(Player player, VeskamemStack target)
    {
        var old = CenterName(player);
        var passed = effects.BatonPassAsync(state, player, target);
        yield return RunEffect(passed);
        var done = Succeeded(passed);
        if (done) GameLogView.Log(Loc.T(player == local ? "log.baton" : "log.opp_baton", old, GameLogView.CardName(target.TopDefinition)));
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
        if (ability is not null)
        {
            var before = new Balance(player);
            AnnounceOshiSkill(player, title);
            var used = effects.UseOshiSkillAsync(state, player, skill, ability);
            yield return RunEffect(used);
            if (!Succeeded(used))
            {
                GameLogView.Log(Loc.T("board.oshi_failed", title));
                if (player == local) ShowMainPrompt(Loc.T("board.oshi_failed", title));
                yield break;
            }
            before.Tell();
        }
        else
        {
            var paid = OshiSkills.PayCost(player, skill);
            yield return AnimateVeskaPowerToArchive(paid, places.SideOf(player));
            GameLogView.Log($"{GameLogView.CardName(oshi)} - {Loc.T("log.oshi_not_impl", title, paid)}");
        }
        // The rules have told the cards of a skill that they carried out.
        if (ability is null) yield return RunEffect(effects.RaiseAsync(state, EffectRuntime.OshiSkillUsed(player, label)));
        Redraw();
        if (ability is not null) CardPlayLog.Raise(oshi, CardPlayKind.OshiSkill, label, byOpponent: player != local);
        if (player != local) yield break;
        ShowMainPrompt(Loc.T(ability is null ? "board.oshi_not_impl" : "board.oshi_done", title));
        if (ability is not null) TutorialRun.Did(TutorialActKind.OshiSkill, null, null, skill.Name);
    }

    void AnnounceOshiSkill(Player player, string? title) =>
        GameLogView.Log(Loc.T(player == local ? "log.oshi" : "log.opp_oshi", title, GameLogView.CardName(player.Oshi.Definition)));

    IEnumerator AnimateVeskaPowerToArchive(int count, PlayerSide side)
    {
        for (var i = 0; i < count; i++)
            yield return animator.AnimateFlyingCard(null, places.SlotCenter(side, ZoneId.VeskaPower, 0), places.SlotCenter(side, ZoneId.Archive, 0), faceDown: true, across: (true, false));
    }

    IEnumerator ExecuteStageAbility(Player player, CardInstance card, int index)
    {
        if (effects.StageAbilities(state, card).ElementAtOrDefault(index) is not { } ability) yield break;
        GameLogView.Log(Loc.T("log.stage_ability", GameLogView.CardName(card.Definition), EffectNarrator.TitleOf(card.Definition, AbilityNames.Of(ability)) ?? Loc.T("log.its_effect")));
        var used = effects.ActivateStageAbilityAsync(state, player, ability);
        yield return RunEffect(used);
        if (Succeeded(used)) CardPlayLog.RaiseTriggered(card.Definition, ability.GetType().Name, player);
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

        /// <summary>Says what changed, unless the effect has. False when there is nothing to say.</summary>
        public bool Tell()
        {
            if (EffectNarrator.Emitted != told) return true;
            if (EffectRuntime.Describe(before, EffectRuntime.Snapshot.Of(player)) is not { Length: > 0 } changes) return false;
            GameLogView.Log(EffectNarrator.Detail + changes);
            return true;
        }
    }

    /// <summary>What the game log says of an action, and whether its card does anything by itself.</summary>
    string EffectNote(CardDefinition? definition, string action) =>
        Loc.T(effects.HasEffect(definition) ? "board.effect_resolved" : "board.effect_missing", action);
}
