namespace VeskaTcg.Platform;

/// <summary>Something that has to be done once when the program starts.</summary>
public sealed record StartHook(StartPhase Phase, Action Run);
