namespace VeskaTcg.Engine.Core;

/// <summary>One part of a member's arts bonus: which card's ability gave it, how much, and until which turn.</summary>
public readonly record struct ArtsBonusOrigin(CardInstance? Source, string? Ability, int Amount, int ExpirationTurn);
