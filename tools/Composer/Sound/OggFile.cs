/*
 * Moves tapes to and from Ogg Vorbis files. Write builds a 16-bit stereo WAV in memory and pipes
 * it to an oggenc process; Read decodes with NVorbis and does not resample, so a file is taken to
 * be at Tape.Rate.
 */
using System.Diagnostics;
using System.Text;
using NVorbis;

namespace VeskaTcg.Tools.Composer.Sound;

/// <summary>Ogg Vorbis files: written by Debian's oggenc, read back to be checked.</summary>
static class OggFile
{
    public static void Write(string path, Tape tape, double quality)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        // A fixed serial number: the same music gives the same file.
        var start = new ProcessStartInfo("oggenc") { RedirectStandardInput = true };
        // The invariant format keeps the decimal point in any culture; the last "-" makes oggenc
        // read its standard input.
        foreach (var word in new[] { "--quiet", "--serial", "1", "-q", FormattableString.Invariant($"{quality}"), "-o", path, "-" }) start.ArgumentList.Add(word);
        using var encoder = Process.Start(start)!;
        // Closing the stream marks the end of the sound; without it the encoder and the wait below
        // would hold each other up.
        using (var input = encoder.StandardInput.BaseStream) input.Write(Wave(tape));
        encoder.WaitForExit();
        if (encoder.ExitCode != 0) throw new IOException($"oggenc could not write {path}");
    }

    public static Tape Read(string path)
    {
        using var reader = new VorbisReader(path);
        var samples = new float[reader.TotalSamples * reader.Channels];
        // One call may give fewer samples than asked for, so it repeats until none come.
        for (int done = 0, count; (count = reader.ReadSamples(samples, done, samples.Length - done)) > 0;) done += count;
        // Half a sample extra keeps the tape's rounding down from losing the last one.
        var tape = new Tape((reader.TotalSamples + 0.5) / Tape.Rate);
        // With one channel both indices are i, so mono lands on both sides.
        for (var i = 0; i < reader.TotalSamples; i++) (tape.Left[i], tape.Right[i]) = (samples[i * reader.Channels], samples[(i + 1) * reader.Channels - 1]);
        return tape;
    }

    static byte[] Wave(Tape tape)
    {
        const int BytesPerFrame = 4;
        using var bytes = new MemoryStream();
        using var file = new BinaryWriter(bytes, Encoding.ASCII);
        file.Write("RIFF"u8);
        // The size leaves out the first 8 of the header's 44 bytes.
        file.Write(36 + tape.Length * BytesPerFrame);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)2);
        file.Write(Tape.Rate);
        file.Write(Tape.Rate * BytesPerFrame);
        file.Write((short)BytesPerFrame);
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(tape.Length * BytesPerFrame);
        for (var i = 0; i < tape.Length; i++)
        {
            file.Write(Sample(tape.Left[i]));
            file.Write(Sample(tape.Right[i]));
        }
        return bytes.ToArray();
    }

    /// <summary>
    /// Clamping keeps a sample beyond full scale from wrapping round to the other sign.
    /// </summary>
    static short Sample(float value) => (short)Math.Clamp(MathF.Round(value * short.MaxValue), short.MinValue, short.MaxValue);
}
