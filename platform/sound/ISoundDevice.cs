namespace VeskaTcg.Platform;

/// <summary>What sounds come out of.</summary>
public interface ISoundDevice
{
    /// <summary>Of everything together, from 0 to 1.</summary>
    float Volume { get; set; }

    bool Paused { get; set; }

    IVoice Play(Sound sound, float volume, bool loop);
}
