/*
 * Builds a piece with a steady pulse: an opening, verse, bridge, a quiet passage, the verse again
 * and a final chord. Play lays a tune over the chords of a section, Pulse adds marimba, pad, bass
 * and percussion to the same bars, and Pass moves on. Pulse leaves Pass to its caller, so layers
 * can be added before or after it.
 */
using VeskaTcg.Tools.Composer.Instruments;
using VeskaTcg.Tools.Composer.Score;
using VeskaTcg.Tools.Composer.Sound;

namespace VeskaTcg.Tools.Composer.Pieces;

/// <summary>For a match: a light pulse that leaves room to think.</summary>
static class OpenHand
{
    /// <summary>
    /// Neighbours share most of their upper notes: from Am to F only B3 moves, to A3, so the
    /// harmony changes mainly in the bass.
    /// </summary>
    static readonly Chord Am = new("A2", "G3 B3 C4 E4"), F = new("F2", "G3 A3 C4 E4"), C = new("C3", "G3 B3 D4 E4"), G = new("G2", "E3 A3 B3 D4"),
        Dm = new("D2", "F3 A3 C4 E4"), Em = new("E2", "G3 B3 D4 E4"), Sus = new("G2", "F3 A3 C4 D4");

    static readonly Chord[] Verse = [Am, F, C, G, Am, F, C, G];
    static readonly Chord[] Bridge = [Dm, Em, F, Sus, Dm, Em, F, Sus];

    const string VerseTune = """
        E5:1.5 D5:.5 C5:1 -:1 | A4:1 C5:1 E5:2 | D5:1.5 E5:.5 G5:1 E5:1 | D5:3 -:1 |
        E5:1.5 G5:.5 A5:1 G5:1 | E5:1 C5:1 D5:2 | E5:.5 D5:.5 C5:1 G4:2 | A4:1 B4:1 D5:1.5 -:.5
        """;

    const string BridgeTune = """
        F5:2 E5:1 D5:1 | G5:1.5 E5:.5 B4:2 | A5:1.5 G5:.5 E5:1 C5:1 | D5:2 C5:1 D5:1 |
        A4:1 D5:1 F5:1 A5:1 | B5:1.5 G5:.5 E5:2 | C5:1 E5:1 G5:2 | A5:1 G5:1 D5:1 -:1
        """;

    static readonly int[] Figure = [0, 2, 3, 1, 2, 4, 3, 2];

    public static Tape Play()
    {
        // The bars of the sections in the order they are played, with two for the final chord; the
        // sum must follow any change below.
        var piece = new Piece(92, 4 + 8 + 8 + 4 + 8 + 2);
        Pulse(piece, Verse[..4], drums: false);
        piece.Pass(Verse[..4]);

        piece.Tune(VerseTune, Band.Piano, 0.72);
        Pulse(piece, Verse, drums: true);
        piece.Pass(Verse);

        piece.Tune(BridgeTune, Band.Harp, 0.9, pan: -0.15);
        Pulse(piece, Bridge, drums: true);
        piece.Pass(Bridge);

        // A breath before the tune comes back.
        piece.Broken(Verse[..4], Band.Harp, [0, 1, 2, 3, 4, 3, 2, 1], 0.5, 0.42);
        // Pulse is left out here, so bass and drums fall silent, but Pass is still needed to use
        // up the four bars.
        piece.Held(Verse[..4], Band.Pad, 0.6);
        piece.Pass(Verse[..4]);

        piece.Tune(VerseTune, Band.Piano, 0.66, pan: 0.1);
        piece.Tune(VerseTune, Band.Bell, 0.34, pan: -0.3, room: 0.6, octave: 2);
        Pulse(piece, Verse, drums: true);
        piece.Pass(Verse);

        piece.Held([Am], Band.Piano, 0.25);
        piece.Held([Am], Band.Pad, 0.5);
        piece.Ground([Am], 0.5, (0, 3.8));
        return piece.Finish(-20);
    }

    static void Pulse(Piece piece, Chord[] chords, bool drums)
    {
        piece.Broken(chords, Band.Marimba, Figure, 0.5, 0.42, room: 0.25);
        piece.Held(chords, Band.Pad, 0.45);
        // Read as start and length in beats, each bass note ends before the next: 0 to 1.3, 1.5 to
        // 2.4, 3 to 3.8.
        piece.Ground(chords, 0.5, (0, 1.3), (1.5, 0.9), (3, 0.8));
        piece.Drum(chords, static (tape, at) => Band.Brush(tape, at, 0.09, 6500, 0.9, 0.2, 0.4, rise: 0.35), 0.5, 1.5, 2.5, 3.5);
        // Without drums the light brush between the beats still plays; only the kick and the
        // heavier brush on 1 and 3 are dropped.
        if (!drums) return;
        piece.Drum(chords, static (tape, at) => Band.Kick(tape, at, 0.5), 0, 2.5);
        piece.Drum(chords, static (tape, at) => Band.Brush(tape, at, 0.16, 1900, 0.8, 0.45, -0.2, rise: 0.04), 1, 3);
    }
}
