using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTCG.Localization;
using VeskaTCG.Qa;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// What testers change on the board by hand.
public sealed partial class TurnController
{
    const int MostTestingDamage = 10000;

    /// <summary>The match waits for the local player in the main phase, and nothing else is going on.</summary>
    public bool CanEditTestingField =>
        TestingRules.CanChangeMatch && state is { IsOver: false, CurrentPhase: Phase.Main } && effects is not null
        && !IsResolvingAction && !IsStopping
        && !presenter.IsSelecting && !choosingTarget && !choosingBaton
        && mainInputActive && !promptPressed && !time.Expired;

    public bool CanAssignTestingDamage => TestingRules.CanAssignDamage && CanEditTestingField;

    /// <summary>Shows the match after somebody has changed it past the rules.</summary>
    public void RefreshBoard()
    {
        // Before the first turn the match is still the setup's, and there is only the board.
        effects?.RefreshBuffs(state);
        Redraw();
    }

    public bool TestingMemberOnStage(VeskamemStack? stack) => stack is { Cards.Count: > 0 } && state is not null && state.AllMembers().Contains(stack);

    /// <summary>Sets a member's damage without any effect noticing. Nobody may be downed by it.</summary>
    public bool SetTestingDamage(VeskamemStack? target, int amount)
    {
        if (!CanAssignTestingDamage || !TestingMemberOnStage(target)) return false;
        effects.RefreshBuffs(state);
        if (amount < 0 || amount >= target!.EffectiveHp) return false;
        var before = target.DamageTaken;
        target.DamageTaken = amount;
        effects.RefreshBuffs(state);
        if (state.AllMembers().Any(static member => member.IsDowned))
        {
            target.DamageTaken = before;
            effects.RefreshBuffs(state);
            return false;
        }
        GameLogView.Log(Loc.T("tester.damage_edited_log", GameLogView.CardName(target.TopDefinition), before, amount));
        RefreshBoard();
        return true;
    }

    /// <summary>Lets one member damage another, so that effects answer as they do in play.</summary>
    public bool ApplyTestingDamage(VeskamemStack? source, VeskamemStack? target, int amount, bool special)
    {
        if (!CanAssignTestingDamage || !TestingMemberOnStage(source) || !TestingMemberOnStage(target) || amount is < 1 or > MostTestingDamage) return false;
        actions.StartAction(LocalAction(DealTestingDamage(source!, target!, amount, special), "TesterDamage"));
        return true;
    }

    IEnumerator DealTestingDamage(VeskamemStack source, VeskamemStack target, int amount, bool special)
    {
        if (!TestingRules.CanAssignDamage || !TestingMemberOnStage(source) || !TestingMemberOnStage(target)) yield break;
        var kind = Loc.T(special ? "tester.damage_special" : "tester.damage_arts");
        GameLogView.Log(Loc.T("tester.damage_applied_log", GameLogView.CardName(source.TopDefinition), GameLogView.CardName(target.TopDefinition), amount, kind));
        yield return RunEffect(effects.ApplyTestingDamageAsync(state, source, target, amount, special, kind));
        RefreshBoard();
        CheckLosses();
        promptPressed |= state.IsOver;
    }
}
