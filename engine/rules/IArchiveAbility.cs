namespace VeskaTcg.Engine.Abilities;

/// <summary>An ability that its player uses while its card lies in the archive.</summary>
public interface IArchiveAbility : IActivatedAbility;
