using NVorbis;

namespace VeskaTcg.Platform;

/// <summary>An Ogg Vorbis file that can be played. Any thread may load one.</summary>
public sealed class Sound
{
    readonly string path;
    readonly float[]? samples;

    Sound(string path, bool whole)
    {
        this.path = path;
        Name = Path.GetFileNameWithoutExtension(path);
        using var reader = OpenReader(path);
        Length = reader.TotalTime.TotalSeconds;
        Channels = reader.Channels;
        Rate = reader.SampleRate;
        if (!whole) return;
        var all = new List<float>((int)reader.TotalSamples * Channels);
        var part = new float[Rate * Channels];
        for (int count; (count = reader.ReadSamples(part)) > 0;) all.AddRange(part.AsSpan(0, count));
        samples = [.. all];
    }

    public string Name { get; }

    /// <summary>In seconds.</summary>
    public double Length { get; }

    internal int Channels { get; }
    internal int Rate { get; }

    /// <summary>Decodes a short sound at once, so that it can be played over and over.</summary>
    /// <exception cref="InvalidDataException">The file is no Ogg Vorbis sound.</exception>
    public static Sound Load(string path) => new(path, whole: true);

    /// <summary>Opens a long sound that is decoded while it plays.</summary>
    /// <exception cref="InvalidDataException">The file is no Ogg Vorbis sound.</exception>
    public static Sound Stream(string path) => new(path, whole: false);

    internal ISoundReader Read() => samples is null ? new StreamedSound(OpenReader(path)) : new DecodedSound(samples);

    static VorbisReader OpenReader(string path)
    {
        try
        {
            return new VorbisReader(path);
        }
        catch (Exception failure) when (failure is ArgumentException or InvalidDataException or InvalidOperationException or EndOfStreamException)
        {
            throw new InvalidDataException($"\"{path}\" is not an Ogg Vorbis sound", failure);
        }
    }
}
