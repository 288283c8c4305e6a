using System.Collections;
using System.Globalization;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// An attack, from its declaration to whoever it downs.
public sealed partial class TurnController
{
    /// <summary>Says what the attack under way has dealt.</summary>
    Action? untoldHit;

    internal IEnumerator ExecuteAttack(Player player, VeskamemStack member, ParsedArt art, VeskamemStack target, bool alreadyDeclared) =>
        actions.Resolving(ExecuteAttackCore(player, member, art, target, alreadyDeclared));

    IEnumerator ExecuteAttackCore(Player player, VeskamemStack member, ParsedArt art, VeskamemStack target, bool alreadyDeclared)
    {
        var mine = player == local;
        var opponent = state.Opponent(player);
        if (!TargetsOf(player, member, art).Contains(target)) yield break;
        var title = CardText.Title(art.Name);
        var (attackerName, targetName) = (GameLogView.CardName(member.TopDefinition), GameLogView.CardName(target.TopDefinition));
        GameLogView.Log(Loc.T(mine ? "log.art" : "log.opp_art", attackerName, title, targetName));
        promptView.Echo(title);
        // Only now: a member who moves before her target is chosen looks as if the game had chosen.
        if (!alreadyDeclared) yield return DeclareArt(player, member, art);
        var isPlaced = places.TryCenterOf(opponent, target, out var center, out var size);
        if (isPlaced) yield return animator.AnimateBattleSignal(places.ViewOf(player, member), center, GlowColorOf(member), art.Name);

        var before = target.DamageTaken;
        var critical = art.HasCritical && target.HasColor(art.CriticalColor!.Value, state.TurnNumber);
        untoldHit = () =>
        {
            var amount = target.DamageTaken - before;
            var breakdown = amount == art.Damage && !critical ? "" : DamageBreakdown(art, amount, critical);
            GameLogView.Log(Loc.T(mine ? "log.attack" : "log.opp_attack", attackerName, title, targetName, amount, breakdown).TrimEnd());
            promptView.Echo(mine ? Loc.T("board.art_damage", title, amount, breakdown) : Loc.T("board.opponent_attack", title, amount));
        };
        if (ArtsData.EngineArt(member.TopDefinition, art) is { } engineArt)
        {
            var played = effects.PlayArtsAsync(state, player, member, engineArt, target, art);
            yield return RunEffectOf(player, played);
            // An art that failed halfway has been performed all the same: its damage is dealt.
            if (!Succeeded(played) && member.MayPerform(art.Name))
            {
                // The computer looks for another attack.
                if (!mine && !Online)
                {
                    untoldHit = null;
                    yield break;
                }
                DealPrintedDamage();
            }
        }
        else
            DealPrintedDamage();
        aiAttackResolved = true;

        var dealt = target.DamageTaken - before;
        if (!playback.TakeShownHit(target) && dealt > 0 && isPlaced)
            yield return animator.AnimateDamageDrop(center, size, dealt, places.ViewOf(opponent, target));
        if (mine) ClearDeclaredArtBonus();
        Redraw();
        TellHit();
        CardPlayLog.Raise(member.TopDefinition, CardPlayKind.Arts, art.Name, target.TopDefinition, byOpponent: !mine);
        yield return Wait.Seconds(1);

        if (target.IsDowned)
            yield return TurnFlow.IsOnStage(opponent, target) ? ProcessDown(opponent, target) : ShowResolvedDown(opponent, target, isPlaced, center);
        Redraw();
        CheckLosses();

        void DealPrintedDamage()
        {
            var result = PerformanceActions.ResolveArts(member, art, target, state);
            GameLogView.Log(Loc.T("log.arts_no_text", title));
            before = target.DamageTaken - result.TotalDamage;
        }
    }

    /// <summary>The hit is told once: before whoever it downs, or else when the attack is over.</summary>
    void TellHit()
    {
        untoldHit?.Invoke();
        untoldHit = null;
    }

    /// <summary>"(base 50 + critical 20 + effects 10)".</summary>
    internal static string DamageBreakdown(ParsedArt art, int dealt, bool critical)
    {
        var bonus = critical ? art.CriticalBonus : 0;
        var rest = dealt - bonus - art.Damage;
        var text = string.Create(CultureInfo.InvariantCulture, $"({Loc.T("log.dmg_base")} {art.Damage}");
        if (bonus != 0) text += string.Create(CultureInfo.InvariantCulture, $" + {Loc.T("log.dmg_critical")} {bonus}");
        if (rest != 0) text += string.Create(CultureInfo.InvariantCulture, $" {(rest > 0 ? '+' : '-')} {Loc.T("log.dmg_text")} {Math.Abs(rest)}");
        return text + ")";
    }

    static Color GlowColorOf(VeskamemStack? stack) => CardView.CheerColor(stack?.TopDefinition.Color ?? CardColor.Colorless);
}
