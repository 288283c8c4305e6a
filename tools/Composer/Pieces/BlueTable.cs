/*
 * Builds a slow piece from three rounds over the same eight bars of chords and a closing chord.
 * Each round lays its tune first and then calls Comp, which adds the accompaniment and ends with
 * Pass. A tune called after Comp would therefore belong to the next round.
 */
using VeskaTcg.Tools.Composer.Instruments;
using VeskaTcg.Tools.Composer.Score;
using VeskaTcg.Tools.Composer.Sound;

namespace VeskaTcg.Tools.Composer.Pieces;

/// <summary>For late matches: an electric piano, brushes, and rich chords.</summary>
static class BlueTable
{
    /// <summary>
    /// Chords marked 2 share a bar in pairs, the others fill four beats, so the eleven chords make
    /// the eight bars of each tune.
    /// </summary>
    static readonly Chord[] Round =
    [
        new("F2", "A3 C4 E4 G4"), new("E2", "G3 Bb3 D4 E4", 2), new("A2", "G3 Bb3 C#4 E4", 2), new("D2", "F3 A3 C4 E4"),
        new("C3", "Eb3 G3 Bb3 D4", 2), new("F2", "Eb3 A3 D4 G4", 2), new("Bb2", "A3 C4 D4 F4"), new("A2", "G3 C4 E4 G4", 2), new("D2", "F#3 C4 E4 A4", 2),
        new("G2", "F3 A3 Bb3 D4"), new("C3", "G3 Bb3 D4 F4"),
    ];

    static readonly Chord Last = new("F2", "A3 C4 E4 G4");

    const string First = """
        C5:1.5 A4:.5 G4:1 A4:1 | Bb4:1 D5:1 C#5:1 E5:1 | F5:1.5 E5:.5 C5:2 | Eb5:1 D5:1 C5:1 A4:1 |
        D5:1.5 F5:.5 A5:2 | G5:1 E5:1 F#5:1 A5:1 | A5:1 F5:1 D5:2 | F5:1 D5:1 C5:1.5 -:.5
        """;

    const string Second = """
        A5:2 G5:1 E5:1 | D5:1 Bb4:1 C#5:1.5 E5:.5 | A5:1 F5:1 E5:1 C5:1 | G5:1.5 Eb5:.5 D5:1 A4:1 |
        F5:1 D5:1 C5:1 A4:1 | C5:1 E5:1 F#5:1 E5:1 | D5:2 F5:1 A5:1 | G5:1 F5:1 D5:1 -:1
        """;

    public static Tape Play()
    {
        // Three rounds of eight bars, and two bars for the last chord; a new round must be counted
        // here too.
        var piece = new Piece(74, 3 * 8 + 2);
        piece.Tune(First, Band.Harp, 0.95);
        Comp(piece);

        piece.Tune(Second, Band.Bell, 1, pan: 0.2, room: 0.6);
        piece.Broken(Round, Band.Marimba, [0, -1, 2, 3, -1, 2, 1, -1], 0.5, 0.24);
        Comp(piece);

        piece.Tune(First, Band.Harp, 0.9, pan: -0.1);
        // The marimba doubles the harp's tune much more softly and from the other side.
        piece.Tune(First, Band.Marimba, 0.34, pan: 0.25);
        Comp(piece);

        piece.Held([Last], Band.Piano, 0.22);
        piece.Held([Last], Band.Pad, 0.45);
        piece.Ground([Last], 0.5, (0, 3.8));
        return piece.Finish(-20);
    }

    static void Comp(Piece piece)
    {
        piece.Held(Round, Band.Piano, 0.2, length: 0.55);
        piece.Held(Round, Band.Pad, 0.4);
        piece.Ground(Round, 0.5, (0, 1.7), (2.5, 1.3));
        piece.Drum(Round, static (tape, at) => Band.Kick(tape, at, 0.42), 0, 2.5);
        piece.Drum(Round, static (tape, at) => Band.Brush(tape, at, 0.3, 2600, 0.6, 0.28, -0.25, rise: 0.12), 1, 3);
        // The strokes at .66 come about two thirds into the beat, which gives the swing; .5 would
        // make it straight.
        piece.Drum(Round, static (tape, at) => Band.Brush(tape, at, 0.07, 7500, 1, 0.16, 0.35, rise: 0.3), 0, 0.66, 1, 1.66, 2, 2.66, 3, 3.66);
        piece.Pass(Round);
    }
}
