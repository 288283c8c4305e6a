namespace VeskaTcg.Engine.Abilities;

/// <summary>Only takes note of something for another ability of its card. It is printed nowhere, and nobody is told.</summary>
public interface IRemembers : IAutomaticAbility;
