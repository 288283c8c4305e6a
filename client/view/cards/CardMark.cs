namespace VeskaTCG.View;

/// <summary>What testers say about a card's effects.</summary>
public enum CardMark { None = 0, Ok = 1, Problem = 2, Pending = 3, Doubtful = 4 }
