namespace VeskaTcg.Tools.Composer.Score;

static class Pitch
{
    const string Steps = "C D EF G A B";

    /// <summary>The frequency of a note such as "F#4" or "Bb3".</summary>
    public static double Of(string note)
    {
        var step = Steps.IndexOf(note[0]) + (note[1] switch { '#' => 1, 'b' => -1, _ => 0 });
        return 440 * Math.Pow(2, (step + 12 * (note[^1] - '0' + 1) - 69) / 12.0);
    }
}
