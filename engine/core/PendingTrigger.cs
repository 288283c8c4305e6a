using VeskaTcg.Engine.Abilities;

namespace VeskaTcg.Engine.Core;

/// <summary>An automatic ability that was triggered and waits to resolve.</summary>
public sealed class PendingTrigger
{
    public IAutomaticAbility Ability { get; set; } = null!;
    public Player Controller { get; set; } = null!;
}
