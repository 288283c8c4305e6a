using VeskaTcg.Platform;

namespace VeskaTCG.Board;

/// <summary>Makes a picture so small that it is a blur when it is stretched again.</summary>
public sealed class LetterboxBlur : Component
{
    const int SmallW = 32;
    const int SmallH = 18;

    Texture? small;

    /// <summary>The picture that was blurred last.</summary>
    public Texture? Source { get; private set; }

    public Texture Blur(Texture source)
    {
        using var middle = source.Cut(new(0, 0, source.Width, source.Height), 4 * SmallW, 4 * SmallH);
        small?.Dispose();
        Source = source;
        return small = middle.Cut(new(0, 0, middle.Width, middle.Height), SmallW, SmallH);
    }

    protected override void OnDestroyed() => small?.Dispose();
}
