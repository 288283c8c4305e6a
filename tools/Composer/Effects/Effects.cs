using VeskaTcg.Tools.Composer.Instruments;
using VeskaTcg.Tools.Composer.Score;
using VeskaTcg.Tools.Composer.Sound;

namespace VeskaTcg.Tools.Composer.Effects;

/// <summary>The short sounds of the table: paper, wood, and small bells in the key of the music.</summary>
static class Effects
{
    const double Turn = 2 * Math.PI;

    /// <summary>Every sound by its file's name, with its loudness. What is heard often is quiet.</summary>
    public static readonly (string Name, double Loudness, Func<Tape> Play)[] All =
    [
        ("draw", -30, Draw), ("place", -29, Place), ("shuffle", -30, Shuffle), ("hit", -24, Hit), ("heal", -27, Heal), ("bloom", -26, Bloom),
    ];

    static Tape Draw()
    {
        var tape = new Tape(0.26);
        Band.Brush(tape, 0, 0.2, 3400, 0.7, 0.5, -0.2, rise: 0.55);
        Band.Brush(tape, 0.03, 0.18, 5600, 0.9, 0.3, 0.25, rise: 0.6);
        Flick(tape, 0.17, 0.25, 0.1);
        return tape;
    }

    /// <summary>It begins with the card's flight: a slide over the cloth, and then the card lies.</summary>
    static Tape Place()
    {
        const double Landing = 0.28;
        var tape = new Tape(Landing + 0.3);
        Band.Brush(tape, 0, Landing, 2200, 0.6, 0.2, 0, rise: 0.7);
        Thump(tape, Landing, 0.4, 150, 85, 0.055);
        Flick(tape, Landing, 0.4, 0);
        Band.Brush(tape, Landing + 0.005, 0.1, 900, 0.7, 0.3, 0, rise: 0.05);
        return tape;
    }

    static Tape Shuffle()
    {
        const int Cards = 17;
        var tape = new Tape(0.95);
        // The halves fall into each other, faster and faster, and are pushed together.
        for (var i = 0; i < Cards; i++) Flick(tape, 0.6 * Math.Pow((double)i / Cards, 0.8), 0.28 + 0.012 * i, i % 2 == 0 ? -0.35 : 0.35);
        Band.Brush(tape, 0.58, 0.17, 2400, 0.6, 0.4, 0, rise: 0.5);
        Thump(tape, 0.74, 0.22, 170, 110, 0.04);
        return tape;
    }

    static Tape Hit()
    {
        var tape = new Tape(0.7);
        Thump(tape, 0, 1, 165, 52, 0.11);
        Band.Brush(tape, 0, 0.16, 1300, 0.5, 0.9, -0.1, rise: 0.02);
        Band.Brush(tape, 0.01, 0.3, 420, 0.6, 0.5, 0.1, rise: 0.03);
        Knock(tape, 0, 0.22, 640, 0.05);
        return InRoom(tape, 0.7, 0.25);
    }

    static Tape Heal()
    {
        var tape = new Tape(1.5);
        Run(tape, Band.Bell, "D5 F#5 A5 D6", 0.085, 0.6);
        Run(tape, Band.Harp, "D4 A4", 0.17, 0.35);
        return InRoom(tape, 1.4, 0.5);
    }

    static Tape Bloom()
    {
        var tape = new Tape(2);
        Run(tape, Band.Harp, "D4 F#4 A4 B4 D5 F#5 A5 B5 D6", 0.048, 0.5);
        Run(tape, Band.Bell, "A5 D6 F#6", 0.13, 0.4, start: 0.4);
        Band.Brush(tape, 0.02, 0.75, 6200, 0.5, 0.07, 0, rise: 0.65);
        return InRoom(tape, 1.6, 0.5);
    }

    static void Run(Tape tape, Instrument instrument, string notes, double step, double force, double start = 0)
    {
        foreach (var (i, note) in notes.Split(' ').Index()) instrument(tape, start + i * step, 0.5, Pitch.Of(note), force, i % 2 == 0 ? -0.25 : 0.25);
    }

    /// <summary>Something hard and small on wood.</summary>
    static void Knock(Tape tape, double at, double force, double pitch, double length) =>
        tape.Add(at, length * 10, 0, t => force * Math.Min(1, t / 0.0006) * (
            Math.Sin(Turn * pitch * t) * Math.Exp(-t / length)
            + 0.5 * Math.Sin(Turn * 1.71 * pitch * t) * Math.Exp(-t / length * 1.6)
            + 0.3 * Math.Sin(Turn * 2.63 * pitch * t) * Math.Exp(-t / length * 2.6)));

    /// <summary>Something soft and heavy: a tone that falls.</summary>
    static void Thump(Tape tape, double at, double force, double from, double to, double length) =>
        tape.Add(at, length * 7, 0, t => force * Math.Min(1, t / 0.002) * Math.Exp(-t / length)
            * Math.Sin(Turn * (to * t + (from - to) * length / 2 * (1 - Math.Exp(-2 * t / length)))));

    /// <summary>The edge of a card that snaps down.</summary>
    static void Flick(Tape tape, double at, double force, double pan)
    {
        Band.Brush(tape, at, 0.022, 2900, 0.8, force, pan, rise: 0.06);
        Band.Brush(tape, at + 0.002, 0.035, 5200, 1, force * 0.5, pan, rise: 0.08);
    }

    static Tape InRoom(Tape tape, double seconds, double amount)
    {
        tape.Add(Room.Echo(tape, seconds, 0.4), amount);
        return tape;
    }
}
