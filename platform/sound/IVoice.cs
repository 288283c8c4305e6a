namespace VeskaTcg.Platform;

/// <summary>One sound while it plays.</summary>
public interface IVoice
{
    bool IsPlaying { get; }

    /// <summary>From 0 to 1.</summary>
    float Volume { get; set; }

    void Stop();
}
