/*
 * Adds notes and noises to a tape by handing it a length and a function that gives the sample at t
 * seconds after the start. The pitched players share the shape of the Instrument delegate, so a
 * piece or an effect can swap one for another; Kick and Brush take other parameters. Smooth is the
 * curve under the Strike and Release envelopes. Harp and Brush keep state between samples, so
 * their functions rely on being asked once for each sample, in order.
 */
using VeskaTcg.Tools.Composer.Sound;

namespace VeskaTcg.Tools.Composer.Instruments;

/// <summary>Everybody who plays.</summary>
static class Band
{
    const double Turn = 2 * Math.PI;

    /// <summary>An electric piano: a warm tone whose struck bar rings at the start.</summary>
    public static void Piano(Tape tape, double at, double seconds, double pitch, double force, double pan)
    {
        // Low notes ring longer: the time constant is 1.9 s at 220 Hz and 1.15 s at 880 Hz.
        var fall = 0.9 + 220 / pitch;
        var bright = 0.5 + 1.1 * force;
        tape.Add(at, seconds + 0.5, pan, t =>
        {
            // The sine bends its own phase. The bend grows with force and fades within the note,
            // so a hard note starts bright and ends nearly pure.
            var tone = Math.Sin(Turn * pitch * t + bright * Math.Exp(-t * 3.5) * Math.Sin(Turn * pitch * t));
            // The ring lies at 14 times the pitch but stops at 9000 Hz, which notes above about
            // 643 Hz reach.
            var bar = Math.Sin(Turn * pitch * t + 0.5 * Math.Exp(-t * 14) * Math.Sin(Turn * Math.Min(14 * pitch, 9000) * t));
            return 0.2 * force * (tone + 0.35 * bar) * Strike(t, 0.004) * Math.Exp(-t / fall) * Release(t, seconds, 0.18);
        });
    }

    /// <summary>A plucked string of gut.</summary>
    public static void Harp(Tape tape, double at, double seconds, double pitch, double force, double pan)
    {
        // Averaging two samples below delays the loop by half a sample; without the 0.5 taken off
        // here the string would sound flat.
        var length = Tape.Rate / pitch - 0.5;
        var line = new double[(int)length + 2];
        // The seed comes from pitch and time, so the same note at the same moment gets the same
        // noise.
        var random = new Random((int)(pitch * 10 + at * 1000));
        var soft = Filter.Low(900 + 2400 * force);
        // The string is drawn aside at a fifth of its length; the finger adds a little noise.
        const double Finger = 0.2;
        for (var i = 0; i < line.Length; i++)
        {
            var along = i / length % 1;
            line[i] = (along < Finger ? along / Finger : (1 - along) / (1 - Finger)) + 0.25 * soft.Next(random.NextDouble() * 2 - 1);
        }
        // A pluck has no direct current; what remained of it would never die away.
        var mean = line.Average();
        for (var i = 0; i < line.Length; i++) line[i] -= mean;
        var (place, last, share) = (0, 0.0, length - Math.Floor(length));
        // Each round trip loses a little, so that the string falls to a thousandth in the clamped
        // time. At 260 Hz that is 2.2 s, or 572 rounds. The averaging dampens high partials faster
        // still.
        var keep = Math.Pow(0.001, 1 / (pitch * Math.Clamp(1.2 + 260 / pitch, 1.2, 4)));
        tape.Add(at, Math.Min(seconds + 2.5, 5), pan, t =>
        {
            // The period is seldom a whole number of samples, so the value is read between the
            // samples whole and whole + 1 back. The line's two spare places keep the older one
            // from being overwritten too early.
            var whole = (int)length;
            var older = line[(place + line.Length - whole - 1) % line.Length];
            var newer = line[(place + line.Length - whole) % line.Length];
            var now = newer + (older - newer) * share;
            line[place] = keep * (now + last) / 2;
            last = now;
            place = (place + 1) % line.Length;
            return 0.7 * force * now * Strike(t, 0.003) * Release(t, seconds + 1.9, 0.5);
        });
    }

    /// <summary>A wooden bar struck with a soft mallet.</summary>
    public static void Marimba(Tape tape, double at, double seconds, double pitch, double force, double pan) =>
        tape.Add(at, 1.2, pan, t => 0.3 * force * Strike(t, 0.002) * Release(t, 0.9, 0.3) * (
            Math.Sin(Turn * pitch * t) * Math.Exp(-t * (3 + pitch / 160))
            + 0.22 * force * Math.Sin(Turn * 3.93 * pitch * t) * Math.Exp(-t * (12 + pitch / 60))
            + 0.06 * Math.Sin(Turn * 9.2 * pitch * t) * Math.Exp(-t * 60)));

    /// <summary>A small bell, such as in a music box.</summary>
    public static void Bell(Tape tape, double at, double seconds, double pitch, double force, double pan) =>
        tape.Add(at, 2.6, pan, t => 0.2 * force * Strike(t, 0.0015) * Release(t, 2, 0.6) * (
            Math.Sin(Turn * pitch * t) * Math.Exp(-t * 2.4)
            + 0.35 * Math.Sin(Turn * 2.76 * pitch * t) * Math.Exp(-t * 6)
            + 0.12 * Math.Sin(Turn * 5.4 * pitch * t) * Math.Exp(-t * 14)));

    /// <summary>Strings far away: three voices a little apart, dark and slow.</summary>
    public static void Pad(Tape tape, double at, double seconds, double pitch, double force, double pan)
    {
        foreach (var (detune, side) in new[] { (-0.0023, -0.7), (0.0, 0.0), (0.0027, 0.7) })
        {
            var own = pitch * (1 + detune);
            // The phase is that of a voice running since time zero, so a repeated note joins the
            // fading one in step; side sets the three voices apart.
            var start = own * at % 1 + side;
            tape.Add(at, seconds + 1.2, Math.Clamp(pan + side, -1, 1), t =>
            {
                var (value, angle) = (0.0, Turn * (own * t + start));
                // Partials stop below 3000 Hz: at 440 Hz all six sound, at 880 Hz three.
                for (var k = 1; k <= 6 && own * k < 3000; k++) value += Math.Sin(angle * k) / (k * (1 + own * k / 900));
                return 0.045 * force * value * Smooth(t / 0.9) * Release(t, seconds, 1.1);
            });
        }
    }

    /// <summary>A round bass, with enough of its octave to be heard on small speakers.</summary>
    public static void Bass(Tape tape, double at, double seconds, double pitch, double force, double pan) =>
        tape.Add(at, seconds + 0.15, pan, t => 0.3 * force * Strike(t, 0.008) * Release(t, seconds, 0.12) * Math.Exp(-t * 0.9) * Math.Tanh(
            1.3 * Math.Sin(Turn * pitch * t) + (0.35 + 0.3 * Math.Exp(-t * 8)) * Math.Sin(2 * Turn * pitch * t) + 0.12 * Math.Exp(-t * 12) * Math.Sin(3 * Turn * pitch * t)));

    /// <summary>
    /// The phase is the integral of a falling frequency, which starts near 138 Hz and settles at 48
    /// Hz.
    /// </summary>
    public static void Kick(Tape tape, double at, double force) =>
        tape.Add(at, 0.4, 0, t => 0.5 * force * Strike(t, 0.002) * Math.Exp(-t * 13) * Math.Sin(Turn * (48 * t + 3.2 * (1 - Math.Exp(-t * 28)))));

    /// <summary>Noise that a filter has shaped: shakers, brushes, paper.</summary>
    public static void Brush(Tape tape, double at, double seconds, double frequency, double width, double force, double pan, double rise = 0.2)
    {
        var random = new Random((int)(at * 10007 + frequency));
        var filter = Filter.Band(frequency, width);
        tape.Add(at, seconds, pan, t =>
        {
            var share = t / seconds;
            // The fall reaches zero just at share 1. Beyond that the power of a negative number is
            // NaN, so the length given to Add must not exceed seconds, and rise must stay below 1.
            var shape = share < rise ? Smooth(share / rise) : Math.Pow(1 - (share - rise) / (1 - rise), 2.2);
            return 0.5 * force * shape * filter.Next(random.NextDouble() * 2 - 1);
        });
    }

    /// <summary>
    /// Flat at both ends, so a level that follows it starts and stops without a corner; 0.25 gives
    /// about 0.16.
    /// </summary>
    public static double Smooth(double x) => x >= 1 ? 1 : x <= 0 ? 0 : x * x * (3 - 2 * x);

    static double Strike(double t, double attack) => Smooth(t / attack);

    /// <summary>
    /// Full until held, then down to zero over seconds: held 2 and seconds 0.6 give one half at
    /// 2.3.
    /// </summary>
    static double Release(double t, double held, double seconds) => t <= held ? 1 : 1 - Smooth((t - held) / seconds);
}
