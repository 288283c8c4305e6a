/*
 * Mixes a piece from layered sections onto two tapes of one fixed length: dry holds the direct
 * sound, wet what is sent to the echo. Tunes, chords and bass go through Note; drums go straight
 * to dry. All count beats from Now without moving it, so layers of a section can be called one
 * after another before Pass moves on. Finish comes last, since it mixes the echo into dry itself.
 */
using VeskaTcg.Tools.Composer.Instruments;
using VeskaTcg.Tools.Composer.Score;
using VeskaTcg.Tools.Composer.Sound;

namespace VeskaTcg.Tools.Composer.Pieces;

/// <summary>A piece of music on its way onto tape, section after section.</summary>
sealed class Piece
{
    /// <summary>
    /// Seconds after the last bar, in which notes and echo can ring on.
    /// </summary>
    const double Tail = 4;

    readonly Tape dry;
    readonly Tape wet;
    /// <summary>
    /// The seed is fixed, so the same calls in the same order give the same piece; an added note
    /// shifts the numbers drawn for those after it.
    /// </summary>
    readonly Random hand = new(7);
    readonly double beat;

    public Piece(double beatsPerMinute, int bars)
    {
        beat = 60 / beatsPerMinute;
        // Bars have four beats: 8 bars at 120 beats a minute take 16 seconds, and 20 with the
        // tail.
        var seconds = bars * 4 * beat + Tail;
        (dry, wet) = (new(seconds), new(seconds));
    }

    /// <summary>Where the next section begins, in beats.</summary>
    public double Now { get; private set; }

    /// <summary>Moves on by whole bars.</summary>
    public void Pass(IEnumerable<Chord> chords) => Now += chords.Sum(chord => chord.Beats);

    /// <summary>One note at a beat of the present section. A hand is never quite exact.</summary>
    public void Note(Instrument instrument, double at, double beats, double pitch, double force, double pan = 0, double room = 0.3)
    {
        // Up to 6 ms early or late, but not before the tape begins. Both tapes share this time, so
        // the echo stays with its note.
        var time = Math.Max(0, (Now + at) * beat + (hand.NextDouble() - 0.5) * 0.012);
        force *= 0.92 + 0.16 * hand.NextDouble();
        instrument(dry, time, beats * beat, pitch, force, pan);
        if (room > 0) instrument(wet, time, beats * beat, pitch, force * room, pan);
    }

    public void Tune(string tune, Instrument instrument, double force, double pan = 0, double room = 0.4, double octave = 1)
    {
        // The accent falls on every fourth beat counted from the tune's own start, not from Now.
        foreach (var (at, beats, pitch) in Melody.Read(tune)) Note(instrument, at, beats, pitch * octave, force * (at % 4 == 0 ? 1.06 : 0.96), pan, room);
    }

    /// <summary>The chords' notes one after the other, in the order of a pattern.</summary>
    public void Broken(IEnumerable<Chord> chords, Instrument instrument, int[] pattern, double step, double force, double octave = 1, double room = 0.35)
    {
        var at = 0.0;
        foreach (var chord in chords)
        {
            // The pattern starts anew with each chord; step must be above 0, or this would not
            // end.
            for (var i = 0; i * step < chord.Beats; i++)
            {
                var voice = pattern[i % pattern.Length];
                // A negative voice is a rest that still takes its step.
                if (voice < 0) continue;
                // Voices past the chord's last pitch wrap round an octave higher: of three
                // pitches, voice 4 is the second, doubled.
                var pitch = chord.Pitches[voice % chord.Pitches.Length] * (voice >= chord.Pitches.Length ? 2 : 1) * octave;
                Note(instrument, at + i * step, step * 1.5, pitch, force * (i % 4 == 0 ? 1.1 : 0.85), i % 2 == 0 ? -0.35 : 0.35, room);
            }
            at += chord.Beats;
        }
    }

    /// <summary>Whole chords, held.</summary>
    public void Held(IEnumerable<Chord> chords, Instrument instrument, double force, double delay = 0, double length = 1, double room = 0.4)
    {
        var at = 0.0;
        foreach (var chord in chords)
        {
            // Voices enter 0.015 beats apart and spread from left to right: four of them stand at
            // -0.375 to 0.375.
            for (var i = 0; i < chord.Pitches.Length; i++)
                Note(instrument, at + delay + i * 0.015, (chord.Beats - delay) * length, chord.Pitches[i], force, (i - 1.5) * 0.25, room);
            at += chord.Beats;
        }
    }

    /// <summary>The bass notes on these beats of every bar.</summary>
    public void Ground(IEnumerable<Chord> chords, double force, params (double At, double Beats)[] steps)
    {
        var at = 0.0;
        foreach (var chord in chords)
        {
            // Steps count from the chord's start, so an eight-beat chord plays them once. A note
            // is cut at the chord's end.
            foreach (var (step, beats) in steps)
                if (step < chord.Beats) Note(Band.Bass, at + step, Math.Min(beats, chord.Beats - step), chord.BassPitch, force, 0, 0);
            at += chord.Beats;
        }
    }

    /// <summary>A drum on these beats of every bar.</summary>
    public void Drum(IEnumerable<Chord> chords, Action<Tape, double> drum, params double[] beats)
    {
        // Bars here ignore the chords' borders; only their total of beats counts.
        for (var bar = 0.0; bar < chords.Sum(chord => chord.Beats); bar += 4)
            foreach (var at in beats) drum(dry, Math.Max(0, (Now + bar + at) * beat + (hand.NextDouble() - 0.5) * 0.008));
    }

    public Tape Finish(double loudness)
    {
        // The echo goes in before the shelf and the mastering, so both shape it too.
        dry.Add(Room.Echo(wet, 2.4, 0.35), 0.8);
        dry.Through(static () => Filter.HighShelf(3000, 3));
        return Master.Finish(dry, loudness, 0.02, 2.5);
    }
}
