using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Abilities;

/// <summary>Collects what always-on abilities add to one member's numbers.</summary>
public sealed class ContinuousEffectContext
{
    public VeskamemStack Target { get; set; } = null!;
    public ContinuousLayer Layer { get; set; }
    public Dictionary<string, int> NumericModifiers { get; } = [];
    public List<(CardInstance Source, string Ability, string Key, int Delta)> Contributions { get; } = [];

    public void AddNumeric(string key, int delta) => NumericModifiers[key] = this[key] + delta;

    /// <summary>The sum under a key; 0 when no ability touched it.</summary>
    public int this[string key] => NumericModifiers.GetValueOrDefault(key);
}
