namespace VeskaTcg.Tools.Composer.Sound;

/// <summary>How loud a sound seems, as broadcasters measure it (ITU-R BS.1770): in decibels below full scale.</summary>
static class Loudness
{
    const double Silence = -70;

    public static double Of(Tape tape)
    {
        var heard = new Tape((double)tape.Length / Tape.Rate + 0.001);
        heard.Add(tape);
        heard.Through(() => Filter.HighShelf(1500, 4)).Through(() => Filter.High(38, 0.5));
        var block = (int)(0.4 * Tape.Rate);
        var powers = new List<double>();
        for (var start = 0; start == 0 || start + block <= heard.Length; start += block / 4)
        {
            var (sum, end) = (0.0, Math.Min(start + block, heard.Length));
            for (var i = start; i < end; i++) sum += heard.Left[i] * heard.Left[i] + heard.Right[i] * heard.Right[i];
            powers.Add(sum / block);
        }
        // Pauses don't count: neither absolute silence nor what is far below the rest.
        var loud = powers.Where(power => Decibels(power) > Silence).ToList();
        if (loud.Count == 0) return Silence;
        var gate = Decibels(loud.Average()) - 10;
        return Decibels(loud.Where(power => Decibels(power) > gate).Average());
    }

    public static double Peak(Tape tape) => 20 * Math.Log10(Math.Max(1e-9, Math.Max(tape.Left.Max(Math.Abs), tape.Right.Max(Math.Abs))));

    static double Decibels(double power) => -0.691 + 10 * Math.Log10(Math.Max(power, 1e-12));
}
