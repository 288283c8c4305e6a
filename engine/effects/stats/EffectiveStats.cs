using System.Collections.Concurrent;
using System.Text.RegularExpressions;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>A member's numbers with everything that always-on abilities add to them.</summary>
public static partial class EffectiveStats
{
    public const string HpBonusKey = "hp_bonus";
    public const string ArtsBonusKey = "arts_damage_bonus";
    public const string CostReductionKey = "cost_reduction_neutral";

    static readonly ConcurrentDictionary<string, string> BaseNames = new(StringComparer.Ordinal);

    public static int GetEffectiveHp(VeskamemStack stack, GameState state, CardEffectRegistry registry) =>
        (stack.TopDefinition.Hp ?? 0) + Sum(HpBonusKey, stack, state, EffectQuery.GetContinuousAbilities(state, registry));

    public static bool IsEffectivelyDowned(VeskamemStack stack, GameState state, CardEffectRegistry registry) =>
        stack.DamageTaken >= GetEffectiveHp(stack, state, registry);

    /// <param name="stack">The member who performs the art.</param>
    /// <param name="state">The match.</param>
    /// <param name="registry">Finds the abilities.</param>
    /// <param name="excludeSource">A card whose own bonuses are left out.</param>
    /// <param name="artName">Leaves out bonuses that count for another art only.</param>
    /// <param name="trace">Tells the game log what each card adds.</param>
    public static int GetArtsDamageBonus(
        VeskamemStack stack, GameState state, CardEffectRegistry registry, CardInstance? excludeSource = null, string? artName = null, bool trace = false)
    {
        var abilities = EffectQuery.GetContinuousAbilities(state, registry)
            .Where(ability => excludeSource is null || ability.Source != excludeSource)
            .Where(ability => artName is null || ability is not IArtsBonusFor bound || SameArt(bound.ArtName, artName));
        var numbers = ContinuousEffectPipeline.Apply(stack, abilities, state, trace);
        foreach (var (source, ability, key, amount) in numbers.Contributions)
            if (key == ArtsBonusKey) AbilityContext.TraceDamage(source, ability, stack, amount, "continuous");
        return numbers[ArtsBonusKey];
    }

    /// <summary>Only what counts for this one art.</summary>
    public static int GetArtsSpecificBonus(VeskamemStack stack, GameState state, CardEffectRegistry registry, string artName) =>
        Sum(ArtsBonusKey, stack, state, EffectQuery.GetContinuousAbilities(state, registry)
            .Where(ability => ability is IArtsBonusFor bound && SameArt(bound.ArtName, artName)));

    public static int GetCostReduction(VeskamemStack stack, GameState state, CardEffectRegistry registry) =>
        Sum(CostReductionKey, stack, state, EffectQuery.GetContinuousAbilities(state, registry));

    /// <summary>Stores every member's HP bonus, by which the rules know who is downed.</summary>
    public static void RefreshHpBonuses(GameState? state, CardEffectRegistry? registry)
    {
        if (state is not null && registry is not null) RefreshHpBonuses(state, EffectQuery.InPlay<IContinuousAbility>(state, registry));
    }

    /// <summary>The same with abilities that have just been made; true when a bonus has changed.</summary>
    internal static bool RefreshHpBonuses(GameState state, IReadOnlyList<IAbility> inPlay)
    {
        var active = new List<IContinuousAbility>(inPlay.Count);
        foreach (var ability in inPlay)
            if (ability is IContinuousAbility continuous && continuous.IsActive(state)) active.Add(continuous);
        var scratch = new ContinuousEffectContext();
        var changed = false;
        foreach (var stack in state.AllMembers())
        {
            var bonus = ContinuousEffectPipeline.Sum(HpBonusKey, stack, active, scratch);
            changed |= bonus != stack.HpBonus;
            stack.HpBonus = bonus;
        }
        return changed;
    }

    /// <summary>Whether two spellings mean one art: a damage figure at the end, blanks and letter case do not count.</summary>
    public static bool SameArt(string? a, string? b) =>
        a is not null && b is not null && (a == b || BaseName(a) == BaseName(b));

    public static string BaseName(string name) => BaseNames.GetOrAdd(name, static name =>
    {
        var translation = name.IndexOf('\u3000');
        return AbilityNames.Compact(DamageFigure().Replace((translation < 0 ? name : name[..translation]).Trim(), ""));
    });

    static int Sum(string key, VeskamemStack stack, GameState state, IEnumerable<IContinuousAbility> abilities) =>
        ContinuousEffectPipeline.Sum(key, stack, abilities.Where(ability => ability.IsActive(state)).ToList(), new());

    [GeneratedRegex(@"\s*\d+\s*\+\s*$")]
    private static partial Regex DamageFigure();
}
