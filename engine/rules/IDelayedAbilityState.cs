namespace VeskaTcg.Engine.Abilities;

/// <summary>A delayed ability that carries values of its own; the text is part of the match's hash.</summary>
public interface IDelayedAbilityState
{
    string DelayedStateKey { get; }
}
