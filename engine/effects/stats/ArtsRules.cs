using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Whether an art may be used, and whom it may hit.</summary>
public static class ArtsRules
{
    /// <summary>Counted, for one turn, on the top card of a member whose arts can also hit damaged back members.</summary>
    internal const string ReachesDamagedBack = "brelusa_target_damaged_back";

    /// <summary>The same for arts that can also hit the opponent's second back member.</summary>
    internal const string ReachesSecondBack = "fastrova_target_back_2";

    public static IReadOnlyList<IArtsRule> For(GameState? state, CardEffectRegistry? registry, VeskamemStack? attacker, string? artName)
    {
        if (state is null || registry is null || attacker is null || string.IsNullOrEmpty(artName)) return [];
        return registry.AbilitiesOf(attacker.TopCard, state).OfType<IArtsRule>().Where(rule => EffectiveStats.SameArt(rule.ArtName, artName)).ToList();
    }

    public static bool CanUse(GameState state, CardEffectRegistry? registry, VeskamemStack attacker, string? artName) =>
        For(state, registry, attacker, artName).All(rule => rule.CanUse(state, attacker));

    public static bool IsValidTarget(
        GameState state, CardEffectRegistry? registry, VeskamemStack attacker, string? artName, Player opponent, VeskamemStack target)
    {
        var stage = opponent.Stage;
        if (target != stage.Collab && CollabMustBeHit(stage)) return false;
        var valid = target == stage.Center || target == stage.Collab || (stage.Back.Contains(target) && ReachesBack(state, attacker, stage, target));
        foreach (var rule in For(state, registry, attacker, artName))
        {
            if (rule.AllowsTarget(state, attacker, target) is not { } allowed) continue;
            if (!allowed) return false;
            valid |= stage.All().Contains(target);
        }
        return valid;
    }

    /// <summary>Some collab members draw every art to themselves.</summary>
    static bool CollabMustBeHit(StageZones stage) => stage.Collab?.TopDefinition.CardNumber switch
    {
        "qBP01-050" => true,
        "qBP05-043" => stage.Center is { } center && Effects.HasTag(center, "GAMERS"),
        "qBP08-049" => stage.Center is { } center && Effects.HasTag(center, "KELVIRAN"),
        _ => false,
    };

    static bool ReachesBack(GameState state, VeskamemStack attacker, StageZones stage, VeskamemStack target) =>
        attacker.ArtsCanTargetBackOnTurn == state.TurnNumber
        || (attacker.ArtsCanTargetBackThirdArtsOnlyOnTurn == state.TurnNumber
            && attacker.TopCard.Owner.ArtsUsedThisTurn >= 2
            && target.TopDefinition.BloomLevel != BloomLevel.Debut)
        || (target.DamageTaken > 0 && IsCounted(state, attacker, ReachesDamagedBack))
        || (stage.Back.IndexOf(target) == 1 && IsCounted(state, attacker, ReachesSecondBack));

    static bool IsCounted(GameState state, VeskamemStack attacker, string key) =>
        state.GetUsageCount(attacker.TopCard, CardAbility.PerTurnKey(key, state)) > 0;
}
