namespace VeskaTcg.Tools.CardPress;

/// <summary>How a run of the press went.</summary>
readonly record struct PressRun(int Drawn, int Unchanged, TimeSpan Time);
