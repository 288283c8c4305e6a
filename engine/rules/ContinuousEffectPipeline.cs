using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Abilities;

/// <summary>Computes a member's numbers anew from all always-on abilities, layer by layer.</summary>
public static class ContinuousEffectPipeline
{
    static readonly ContinuousLayer[] Layers = [ContinuousLayer.AbilityGrantOrToggle, ContinuousLayer.NonNumeric, ContinuousLayer.Numeric];

    public static ContinuousEffectContext Apply(VeskamemStack target, IEnumerable<IContinuousAbility> abilities, GameState state, bool trace = false)
    {
        var active = abilities.Where(ability => ability.IsActive(state)).ToList();
        var result = new ContinuousEffectContext { Target = target, Layer = ContinuousLayer.AbilityGrantOrToggle };
        var layer = new ContinuousEffectContext();
        foreach (var value in Layers)
        {
            layer.Restart(target, value);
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

    /// <summary>One number alone. Numbers are granted in a layer of their own, the last.</summary>
    /// <param name="key">The number.</param>
    /// <param name="target">Whose it is.</param>
    /// <param name="active">Abilities that are on.</param>
    /// <param name="scratch">Overwritten; whoever asks for many members uses one for all.</param>
    public static int Sum(string key, VeskamemStack target, List<IContinuousAbility> active, ContinuousEffectContext scratch)
    {
        scratch.Restart(target, ContinuousLayer.Numeric);
        foreach (var ability in active) ability.Apply(scratch);
        return scratch[key];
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
