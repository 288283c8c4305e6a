namespace VeskaTcg.Platform;

/// <summary>Plays one sound of its own, and any number of short ones over it. All stop when it is destroyed.</summary>
public sealed class SoundSource : Component
{
    readonly List<(IVoice Voice, float Volume)> extras = [];
    IVoice? voice;

    /// <summary>What <see cref="Play"/> plays.</summary>
    public Sound? Sound { get; set; }

    public bool Loop { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            if (voice is not null) voice.Volume = field;
            foreach (var (extra, own) in extras) extra.Volume = own * field;
        }
    } = 1;

    public bool IsPlaying => voice is { IsPlaying: true } || extras.Exists(extra => extra.Voice.IsPlaying);

    /// <summary>Plays the source's own sound from its beginning.</summary>
    public void Play()
    {
        voice?.Stop();
        voice = Sound is null ? null : App.Sound.Play(Sound, Volume, Loop);
    }

    /// <summary>Plays a sound once, over whatever is playing already.</summary>
    public void PlayOnce(Sound sound, float volume = 1)
    {
        extras.RemoveAll(extra => !extra.Voice.IsPlaying);
        extras.Add((App.Sound.Play(sound, volume * Volume, loop: false), volume));
    }

    public void Stop()
    {
        voice?.Stop();
        voice = null;
        foreach (var (extra, _) in extras) extra.Stop();
        extras.Clear();
    }

    protected internal override void OnDestroyed() => Stop();
}
