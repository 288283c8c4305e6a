namespace VeskaTcg.Platform;

/// <summary>Plays nothing, but takes as long for it as the sounds last: for tests, and for computers without sound.</summary>
public sealed class SilentDevice : ISoundDevice
{
    double pausedAt;
    double pauses;

    public float Volume { get; set; } = 1;

    public bool Paused
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value) pausedAt = Clock.UnscaledTime;
            else pauses += Clock.UnscaledTime - pausedAt;
        }
    }

    double Now => (Paused ? pausedAt : Clock.UnscaledTime) - pauses;

    public IVoice Play(Sound sound, float volume, bool loop) =>
        new Voice(this, loop ? double.PositiveInfinity : Now + sound.Length) { Volume = volume };

    sealed class Voice(SilentDevice device, double end) : IVoice
    {
        bool stopped;

        public bool IsPlaying => !stopped && device.Now < end;
        public float Volume { get; set; }
        public void Stop() => stopped = true;
    }
}
