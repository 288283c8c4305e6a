using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Abilities;

/// <summary>Computes a member's numbers anew from all always-on abilities, layer by layer.</summary>
public static class ContinuousEffectPipeline
{
    static readonly ContinuousLayer[] Layers = [ContinuousLayer.AbilityGrantOrToggle, ContinuousLayer.NonNumeric, ContinuousLayer.Numeric];

    public static ContinuousEffectContext Apply(VeskamemStack target, IEnumerable<IContinuousAbility> abilities, GameState state, bool trace = false)
    {
        var active = Active(abilities, state);
        var result = new ContinuousEffectContext { Target = target, Layer = ContinuousLayer.AbilityGrantOrToggle };
        foreach (var value in Layers)
        {
            var layer = new ContinuousEffectContext { Target = target, Layer = value };
            foreach (var ability in active)
            {
                var before = trace ? new Dictionary<string, int>(layer.NumericModifiers) : null;
                ability.Apply(layer);
                if (before is not null) Trace(ability, before, layer, result);
            }
            result.Add(layer);
        }
        return result;
    }

    /// <summary>Those that are on at this moment: the same ones for every member.</summary>
    public static List<IContinuousAbility> Active(IEnumerable<IContinuousAbility> abilities, GameState state) =>
        abilities.Where(ability => ability.IsActive(state)).ToList();

    /// <summary>One number alone, from abilities that are on. Numbers are granted in a layer of their own, the last.</summary>
    public static int Sum(string key, VeskamemStack target, List<IContinuousAbility> active)
    {
        var numbers = new ContinuousEffectContext { Target = target, Layer = ContinuousLayer.Numeric };
        foreach (var ability in active) ability.Apply(numbers);
        return numbers[key];
    }

    static void Trace(IContinuousAbility ability, Dictionary<string, int> before, ContinuousEffectContext after, ContinuousEffectContext result)
    {
        if (after.NumericModifiers.Count == 0) return;
        foreach (var key in before.Keys.Union(after.NumericModifiers.Keys))
        {
            var delta = after[key] - before.GetValueOrDefault(key);
            if (delta != 0) result.Contributions.Add((ability.Source, AbilityNames.Of(ability), key, delta));
        }
    }
}
