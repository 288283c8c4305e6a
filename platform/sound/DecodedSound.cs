namespace VeskaTcg.Platform;

sealed class DecodedSound(float[] samples) : ISoundReader
{
    int position;

    public int Read(Span<float> buffer)
    {
        var count = Math.Min(buffer.Length, samples.Length - position);
        samples.AsSpan(position, count).CopyTo(buffer);
        position += count;
        return count;
    }

    public void Rewind() => position = 0;

    public void Dispose() { }
}
