using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;
using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTCG.Game;

/// <summary>Who may attack whom in the performance phase, and what follows when a member is downed.</summary>
public static class PerformanceActions
{
    /// <summary>Why the member can't use this art, or any of hers when none is named.</summary>
    public static string? UseArtsError(Player player, VeskamemStack? stack, bool isFirstTurnOfFirstPlayer, ParsedArt? art = null)
    {
        if (stack is null) return Loc.T("rules.no_veskamem");
        if (isFirstTurnOfFirstPlayer) return Loc.T("rules.first_turn_no_attack");
        if (stack != player.Stage.Center && stack != player.Stage.Collab) return Loc.T("rules.only_center_collab_attack");
        if (stack.Resting) return Loc.T("rules.resting_no_arts");
        var arts = art is null ? ArtsData.For(stack.TopDefinition) : [art];
        if (arts.Count == 0) return Loc.T("rules.no_arts");
        return arts.Any(wanted => stack.MayPerform(wanted.Name)) ? null : Loc.T("rules.arts_used_this_phase");
    }

    public static bool CanPay(VeskamemStack? stack, ParsedArt? art, GameState state, CardEffectRegistry? registry) =>
        stack is not null && art is not null && ArtsCost.CanPay(stack, art.Cost, state, registry, art.Name);

    /// <summary>Whom an art may hit. Without an attacker, that is whoever stands in the front row.</summary>
    public static List<VeskamemStack> ValidTargets(
        Player opponent, VeskamemStack? attacker, GameState? state, CardEffectRegistry? registry, string? artName)
    {
        if (attacker is not null && state is not null)
            return opponent.Stage.All().Where(target => ArtsRules.IsValidTarget(state, registry, attacker, artName, opponent, target)).ToList();
        return new[] { opponent.Stage.Center, opponent.Stage.Collab }.OfType<VeskamemStack>().ToList();
    }

    /// <summary>An art as the rules perform it.</summary>
    public static PlayArtsAction ArtsAction(
        Player actor, VeskamemStack attacker, CardArtText art, VeskamemStack? target, ParsedArt? repaired, CardEffectRegistry? registry) => new()
        {
            Actor = actor,
            Attacker = attacker,
            Art = art,
            Target = target!,
            Registry = registry,
            CriticalColor = repaired?.CriticalColor,
            CriticalBonus = repaired?.CriticalBonus ?? 0,
            DamageOverride = repaired?.Damage,
            CostOverride = repaired?.Cost,
        };

    /// <summary>What an art will deal as the table lies: every figure that is shown or weighed before an attack. Without a target it is what anybody would suffer.</summary>
    public static int KnownDamage(VeskamemStack attacker, ParsedArt art, VeskamemStack? target, GameState? state, CardEffectRegistry? registry) =>
        state is not null && Weigh(attacker, art, target, registry) is { } action
            ? action.KnownDamage(state, target)
            : art.Damage + (art.HasCritical && target?.HasColor(art.CriticalColor!.Value, state?.TurnNumber) == true ? art.CriticalBonus : 0);

    /// <summary>The same as it reaches the target, after all that protects her.</summary>
    public static int KnownHit(VeskamemStack attacker, ParsedArt art, VeskamemStack target, GameState state, CardEffectRegistry? registry) =>
        Weigh(attacker, art, target, registry)?.KnownHit(state) ?? KnownDamage(attacker, art, target, state, registry);

    /// <summary>None for an art that the rules don't know: she deals what is printed.</summary>
    static PlayArtsAction? Weigh(VeskamemStack attacker, ParsedArt art, VeskamemStack? target, CardEffectRegistry? registry) =>
        ArtsData.EngineArt(attacker.TopDefinition, art) is { } known ? ArtsAction(attacker.TopCard.Owner, attacker, known, target, art, registry) : null;

    /// <summary>Deals an art's printed damage. No ability adds to it or answers it.</summary>
    public static ArtsResult ResolveArts(VeskamemStack attacker, ParsedArt art, VeskamemStack target, GameState? state)
    {
        var critical = art.HasCritical && target.HasColor(art.CriticalColor!.Value, state?.TurnNumber);
        var extra = critical ? art.CriticalBonus : 0;
        target.LastDamageSource = attacker;
        target.LastDamageArtName = art.Name;
        target.DamageTaken += art.Damage + extra;
        attacker.NotePerformed(art.Name);
        return new() { BaseDamage = art.Damage, CriticalDamage = extra, CriticalApplied = critical, TargetDowned = target.IsDowned };
    }

    /// <summary>A downed member and all her cards go to the archive, and her player owes life for her.</summary>
    public static void ProcessDowned(Player owner, VeskamemStack? stack)
    {
        if (stack is null) return;
        RulesResolution.RemoveFromStage(owner, stack);
        foreach (var card in stack.Cards) owner.Archive.PlaceOnTop(card);
        foreach (var card in stack.Attached) owner.Archive.PlaceOnTop(card);
        stack.Attached.Clear();
        if (!stack.NoLifeLossOnDown) owner.LifeDamage += RulesResolution.LifeDamageOnDown(stack.TopDefinition);
    }

    /// <summary>Turns up the next life card that is owed.</summary>
    public static CardInstance? TakeLifeCard(Player player)
    {
        if (player.LifeDamage < 1 || player.Life.TakeFromTop() is not { } card) return null;
        card.FaceUp = true;
        return card;
    }

    public static bool SendLifeCheer(Player player, CardInstance? cheer, VeskamemStack? target)
    {
        if (!TurnFlow.AttachCheer(player, cheer, target)) return false;
        player.LifeDamage = Math.Max(0, player.LifeDamage - 1);
        return true;
    }

    public static bool HasLost(Player player) => player.Life.Count == 0 || player.Stage.Count == 0;

    public static VeskamemStack? RecenterIfEmpty(Player player) =>
        TurnFlow.RecenterCandidates(player).FirstOrDefault() is { } chosen && TurnFlow.Recenter(player, chosen) ? chosen : null;
}
