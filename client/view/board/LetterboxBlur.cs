using VeskaTcg.Platform;

namespace VeskaTCG.Board;

/// <summary>Blurs a picture by making it very small and large again.</summary>
public sealed class LetterboxBlur : Component
{
    const int SmallW = 32;
    const int SmallH = 18;

    Texture? blurred;

    /// <summary>The picture that was blurred last.</summary>
    public Texture? Source { get; private set; }

    public Texture Blur(Texture source)
    {
        blurred?.Dispose();
        Source = source;
        var picture = source;
        // Down to a few pixels, and up again by twos: each step softens the edges between them.
        foreach (var size in new[] { 4, 1, 2, 4, 8 })
        {
            var next = picture.Cut(new(0, 0, picture.Width, picture.Height), size * SmallW, size * SmallH);
            if (picture != source) picture.Dispose();
            picture = next;
        }
        return blurred = picture;
    }

    protected override void OnDestroyed() => blurred?.Dispose();
}
