using System.Runtime.InteropServices;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Abilities;

/// <summary>Collects what always-on abilities add to one member's numbers.</summary>
public sealed class ContinuousEffectContext
{
    // Made with the first number: most abilities leave most members alone.
    Dictionary<string, int>? numbers;

    public VeskamemStack Target { get; set; } = null!;
    public ContinuousLayer Layer { get; set; }
    public Dictionary<string, int> NumericModifiers => numbers ??= [];
    public List<(CardInstance Source, string Ability, string Key, int Delta)> Contributions => field ??= [];

    public void AddNumeric(string key, int delta) => CollectionsMarshal.GetValueRefOrAddDefault(NumericModifiers, key, out _) += delta;

    /// <summary>Forgets every number, to collect those of another member or layer.</summary>
    public void Restart(VeskamemStack target, ContinuousLayer layer)
    {
        (Target, Layer) = (target, layer);
        numbers?.Clear();
    }

    public void Add(ContinuousEffectContext layer)
    {
        if (layer.numbers is null) return;
        foreach (var (key, amount) in layer.numbers) AddNumeric(key, amount);
    }

    /// <summary>The sum under a key; 0 when no ability touched it.</summary>
    public int this[string key] => numbers?.GetValueOrDefault(key) ?? 0;
}
