using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Abilities;

/// <summary>Computes a member's numbers anew from all always-on abilities, layer by layer.</summary>
public static class ContinuousEffectPipeline
{
    static readonly ContinuousLayer[] Layers = [ContinuousLayer.AbilityGrantOrToggle, ContinuousLayer.NonNumeric, ContinuousLayer.Numeric];

    public static ContinuousEffectContext Apply(VeskamemStack target, IEnumerable<IContinuousAbility> abilities, GameState state, bool trace = false) =>
        ApplyActive(target, Active(abilities, state), trace);

    /// <summary>Those that are on at this moment; the same for whichever member is looked at.</summary>
    public static List<IContinuousAbility> Active(IEnumerable<IContinuousAbility> abilities, GameState state) =>
        abilities.Where(ability => ability.IsActive(state)).ToList();

    public static ContinuousEffectContext ApplyActive(VeskamemStack target, List<IContinuousAbility> active, bool trace = false)
    {
        var result = new ContinuousEffectContext { Target = target, Layer = ContinuousLayer.AbilityGrantOrToggle };
        var layer = new ContinuousEffectContext { Target = target };
        foreach (var value in Layers)
        {
            layer.Layer = value;
            foreach (var ability in active)
            {
                var before = trace ? new Dictionary<string, int>(layer.NumericModifiers) : null;
                ability.Apply(layer);
                if (before is not null) Trace(ability, before, layer, result);
            }
            result.Absorb(layer);
        }
        return result;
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
