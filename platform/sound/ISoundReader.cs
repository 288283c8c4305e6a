namespace VeskaTcg.Platform;

/// <summary>Hands out a sound's samples from its beginning to its end.</summary>
interface ISoundReader : IDisposable
{
    /// <summary>Fills the buffer and says how much of it; 0 is the end.</summary>
    int Read(Span<float> buffer);

    void Rewind();
}
