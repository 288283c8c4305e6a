using NVorbis;

namespace VeskaTcg.Platform;

sealed class StreamedSound(VorbisReader reader) : ISoundReader
{
    public int Read(Span<float> buffer) => reader.ReadSamples(buffer);

    public void Rewind() => reader.SeekTo(0);

    public void Dispose() => reader.Dispose();
}
