using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

/// <summary>When a support may be played, and to whom it may be attached.</summary>
public static class SupportRules
{
    public static bool AllowedOnFirstTurn(Player owner, CardDefinition card) => throw new NotImplementedException();

    public static bool CanAttachTo(CardDefinition? support, VeskamemStack? target) => throw new NotImplementedException();

    public static IReadOnlyList<string> OnlyAttachTo(CardDefinition support) => throw new NotImplementedException();
}
