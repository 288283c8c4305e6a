namespace VeskaTcg.Tools.Composer.Sound;

/// <summary>The sound of a room: eight echoes that feed each other and grow darker.</summary>
static class Room
{
    static readonly int[] Delays = [1423, 1613, 1867, 2081, 2311, 2539, 2777, 3011];

    /// <summary>Only the echo of what is on the tape.</summary>
    /// <param name="seconds">Until it has died away.</param>
    /// <param name="damping">How fast it loses its brightness, 0 to 1.</param>
    public static Tape Echo(Tape dry, double seconds, double damping)
    {
        var wet = new Tape((double)dry.Length / Tape.Rate);
        var lines = Delays.Select(delay => new double[delay]).ToArray();
        var gains = Delays.Select(delay => Math.Pow(10, -3.0 * delay / Tape.Rate / seconds)).ToArray();
        var dark = new double[lines.Length];
        var heard = new double[lines.Length];
        for (var i = 0; i < Math.Min(dry.Length, wet.Length); i++)
        {
            var sum = 0.0;
            for (var line = 0; line < lines.Length; line++)
            {
                heard[line] = lines[line][i % Delays[line]];
                sum += heard[line];
            }
            var (left, right) = (0.0, 0.0);
            for (var line = 0; line < lines.Length; line++)
            {
                if (line % 2 == 0) left += heard[line];
                else right += heard[line];
                // A Householder mix: every line hears all the others, and no energy is lost or won.
                var mixed = heard[line] - sum * 2 / lines.Length;
                dark[line] += (mixed - dark[line]) * (1 - damping);
                lines[line][i % Delays[line]] = dark[line] * gains[line] + (line % 2 == 0 ? dry.Left[i] : dry.Right[i]) * 0.35;
            }
            (wet.Left[i], wet.Right[i]) = ((float)left, (float)right);
        }
        return wet;
    }
}
