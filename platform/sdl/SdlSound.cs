using SDL;
using static SDL.SDL3;

namespace VeskaTcg.Platform;

/// <summary>The computer's sound card. It mixes, and is fed a little ahead in every frame.</summary>
sealed unsafe class SdlSound : ISoundDevice
{
    // Enough for a frame that takes long because a scene is being built.
    const double SecondsAhead = 2;

    readonly List<Voice> voices = [];
    readonly float[] buffer = new float[16384];
    readonly SDL_AudioDeviceID device;

    SdlSound(SDL_AudioDeviceID device) => this.device = device;

    public float Volume
    {
        get;
        set
        {
            field = value;
            SDL_SetAudioDeviceGain(device, value);
        }
    } = 1;

    public bool Paused
    {
        get;
        set
        {
            field = value;
            if (value) SDL_PauseAudioDevice(device);
            else SDL_ResumeAudioDevice(device);
        }
    }

    /// <summary>The sound card, or the silent device when there is none.</summary>
    public static ISoundDevice Open()
    {
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            var device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
            if (device != 0) return new SdlSound(device);
        }
        Log.Info($"No sound on this computer: {SDL_GetError()}");
        return new SilentDevice();
    }

    public IVoice Play(Sound sound, float volume, bool loop)
    {
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = sound.Channels, freq = sound.Rate };
        var stream = SDL_CreateAudioStream(&format, null);
        if (stream is null || !SDL_BindAudioStream(device, stream))
        {
            Log.Warning($"\"{sound.Name}\" can't be played: {SDL_GetError()}");
            SDL_DestroyAudioStream(stream);
            return new SilentDevice().Play(sound, volume, loop);
        }
        var voice = new Voice(sound, stream, loop) { Volume = volume };
        voice.Feed(buffer);
        voices.Add(voice);
        return voice;
    }

    /// <summary>Decodes what the next moments need, and lets go of what has ended.</summary>
    public void Feed()
    {
        for (var i = voices.Count - 1; i >= 0; i--)
        {
            voices[i].Feed(buffer);
            if (voices[i].IsPlaying) continue;
            voices[i].Stop();
            voices.RemoveAt(i);
        }
    }

    public void Close()
    {
        foreach (var voice in voices) voice.Stop();
        voices.Clear();
        SDL_CloseAudioDevice(device);
    }

    sealed class Voice(Sound sound, SDL_AudioStream* stream, bool loop) : IVoice
    {
        readonly ISoundReader reader = sound.Read();
        SDL_AudioStream* stream = stream;
        bool ended;

        public bool IsPlaying => stream is not null && (!ended || SDL_GetAudioStreamAvailable(stream) > 0);

        public float Volume
        {
            get;
            set
            {
                field = value;
                if (stream is not null) SDL_SetAudioStreamGain(stream, value);
            }
        }

        public void Feed(float[] buffer)
        {
            var enough = (int)(SecondsAhead * sound.Rate) * sound.Channels * sizeof(float);
            while (stream is not null && !ended && SDL_GetAudioStreamQueued(stream) < enough)
            {
                var count = reader.Read(buffer.AsSpan(0, buffer.Length / sound.Channels * sound.Channels));
                if (count > 0)
                    fixed (float* samples = buffer) SDL_PutAudioStreamData(stream, (nint)samples, count * sizeof(float));
                else if (loop && sound.Length > 0)
                    reader.Rewind();
                else
                {
                    ended = true;
                    SDL_FlushAudioStream(stream);
                }
            }
        }

        public void Stop()
        {
            if (stream is null) return;
            SDL_DestroyAudioStream(stream);
            stream = null;
            reader.Dispose();
        }
    }
}
