using VeskaTcg.Tools.Composer.Sound;

namespace VeskaTcg.Tools.Composer;

/// <summary>What can be measured of a finished file, for those who can't listen to it now.</summary>
static class Report
{
    static readonly int[] Octaves = [63, 125, 250, 500, 1000, 2000, 4000, 8000];

    public static void Print(string path)
    {
        var tape = OggFile.Read(path);
        var edge = Math.Max(Edge(tape.Left), Edge(tape.Right));
        var step = 0f;
        for (var i = 1; i < tape.Length; i++) step = Math.Max(step, Math.Abs(tape.Left[i] - tape.Left[i - 1]));
        var bands = Octaves.Select(octave => $"{Level(tape, octave),4:0}");
        Console.WriteLine($"{Path.GetFileName(path),-28} {new FileInfo(path).Length / 1024,5} KB {(double)tape.Length / Tape.Rate,6:0.00} s  "
            + $"loud {Loudness.Of(tape),6:0.0}  peak {Loudness.Peak(tape),6:0.0}  ends {edge:0.0000}  step {step:0.00}  octaves{string.Concat(bands)}  sides {Sides(tape):0.00}");
    }

    /// <summary>The larger of the first and the last sample: what a join to silence would jump.</summary>
    static float Edge(float[] samples) => Math.Max(Math.Abs(samples[0]), Math.Abs(samples[^1]));

    static double Level(Tape tape, double frequency)
    {
        var filter = Filter.Band(frequency, 1.4);
        var sum = 0.0;
        foreach (var sample in tape.Left) sum += Math.Pow(filter.Next(sample), 2);
        return 10 * Math.Log10(sum / tape.Length + 1e-12);
    }

    /// <summary>How alike both sides are: 1 is one voice in the middle, below 0 they cancel each other on a single speaker.</summary>
    static double Sides(Tape tape)
    {
        var (both, left, right) = (0.0, 1e-12, 1e-12);
        for (var i = 0; i < tape.Length; i++)
        {
            both += tape.Left[i] * tape.Right[i];
            left += tape.Left[i] * tape.Left[i];
            right += tape.Right[i] * tape.Right[i];
        }
        return both / Math.Sqrt(left * right);
    }
}
