namespace VeskaTcg.Tools.Composer.Sound;

/// <summary>A stretch of stereo sound onto which everything is mixed.</summary>
sealed class Tape(double seconds)
{
    public const int Rate = 44100;

    public float[] Left { get; private set; } = new float[(int)(seconds * Rate)];
    public float[] Right { get; private set; } = new float[(int)(seconds * Rate)];
    public int Length => Left.Length;

    /// <summary>Mixes in one voice, sample by sample, until it falls silent or the tape ends.</summary>
    /// <param name="at">Where it begins, in seconds.</param>
    /// <param name="seconds">How long it sounds.</param>
    /// <param name="pan">From -1, left, to 1, right.</param>
    /// <param name="voice">Its value after so many seconds.</param>
    public void Add(double at, double seconds, double pan, Func<double, double> voice)
    {
        var start = (int)(at * Rate);
        var (left, right) = (Math.Cos((pan + 1) * Math.PI / 4), Math.Sin((pan + 1) * Math.PI / 4));
        var count = Math.Min((int)(seconds * Rate), Length - start);
        for (var i = 0; i < count; i++)
        {
            var value = voice((double)i / Rate);
            if (start + i < 0) continue;
            Left[start + i] += (float)(value * left);
            Right[start + i] += (float)(value * right);
        }
    }

    public void Add(Tape other, double volume = 1)
    {
        for (var i = 0; i < Math.Min(Length, other.Length); i++)
        {
            Left[i] += other.Left[i] * (float)volume;
            Right[i] += other.Right[i] * (float)volume;
        }
    }

    public Tape Scale(double volume) => Each(sample => sample * (float)volume);

    public Tape Each(Func<float, float> change)
    {
        for (var i = 0; i < Length; i++) (Left[i], Right[i]) = (change(Left[i]), change(Right[i]));
        return this;
    }

    /// <summary>Both channels through filters of their own.</summary>
    public Tape Through(Func<Filter> filter)
    {
        var (left, right) = (filter(), filter());
        for (var i = 0; i < Length; i++) (Left[i], Right[i]) = ((float)left.Next(Left[i]), (float)right.Next(Right[i]));
        return this;
    }

    /// <summary>Begins and ends in silence, so that nothing clicks wherever the sound is joined to another.</summary>
    public Tape Fade(double fadeIn, double fadeOut)
    {
        for (var i = 0; i < Length; i++)
        {
            var volume = (float)(Ease(i / (fadeIn * Rate)) * Ease((Length - 1 - i) / (fadeOut * Rate)));
            Left[i] *= volume;
            Right[i] *= volume;
        }
        return this;

        static double Ease(double x) => x >= 1 ? 1 : x * x * (3 - 2 * x);
    }
}
