namespace VeskaTCG.Online;

/// <summary>The computer playing as somebody from the queue.</summary>
public static class QueueBots
{
    public const float EmoteReplySeconds = 30;

    const double ShortestThought = 1.2;
    const double LongestThought = 3.4;

    public static bool Active { get; private set; }

    /// <summary>How long it seems to think. Only how the match looks depends on it.</summary>
    public static double ThinkSeconds() => ShortestThought + Random.Shared.NextDouble() * (LongestThought - ShortestThought);

    public static void End() => Active = false;
}
