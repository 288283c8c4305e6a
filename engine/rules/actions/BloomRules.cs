using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

/// <summary>Which card may bloom which member.</summary>
public static class BloomRules
{
    public static bool CanBloomWith(Player owner, VeskamemStack target, CardDefinition card, bool again) => throw new NotImplementedException();

    public static bool IgnoresLevel(Player owner, VeskamemStack target, CardDefinition card) => throw new NotImplementedException();
}
