namespace VeskaTcg.Backend;

/// <summary>Somebody who may play online.</summary>
/// <param name="Key">The same whenever this player comes back.</param>
/// <param name="Account">None for a tester without one.</param>
/// <param name="Version">Of the game; two different ones can't play the same match.</param>
sealed record Visitor(string Key, int? Account, string Version);
