namespace VeskaTcg.Tools.Composer.Sound;

/// <summary>Brings a finished tape to its loudness, with room above its peaks.</summary>
static class Master
{
    const double Ceiling = 0.7;

    public static Tape Finish(Tape tape, double loudness, double fadeIn, double fadeOut)
    {
        tape.Through(() => Filter.High(32)).Fade(fadeIn, fadeOut);
        for (var pass = 0; pass < 3; pass++)
            tape.Scale(Math.Pow(10, (loudness - Loudness.Of(tape)) / 20)).Each(Soften);
        return tape;
    }

    /// <summary>Only peaks are bent, and none reaches the ceiling's end.</summary>
    static float Soften(float sample)
    {
        const float Knee = 0.5f;
        var size = Math.Abs(sample);
        if (size <= Knee) return sample;
        var room = (float)Ceiling - Knee;
        return Math.Sign(sample) * (Knee + room * MathF.Tanh((size - Knee) / room));
    }
}
