/*
 * Builds a calm piece in five sections: an opening without a tune, verse, bridge, verse again and
 * a close. Within a section the tune, harp, pad and bass are laid over the same chords, and Pass
 * then moves on to the next. Accompany does not call Pass, so Play must do it after each section
 * but the last.
 */
using VeskaTcg.Tools.Composer.Instruments;
using VeskaTcg.Tools.Composer.Score;
using VeskaTcg.Tools.Composer.Sound;

namespace VeskaTcg.Tools.Composer.Pieces;

/// <summary>For the menus: harp and piano, unhurried.</summary>
static class LanternGarden
{
    /// <summary>
    /// D and Bm have the same upper notes, and only the bass tells them apart. From Sus to A just
    /// D3 falls to C#3, which leads the end of the bridge back to D.
    /// </summary>
    static readonly Chord D = new("D2", "D3 A3 C#4 F#4"), Bm = new("B2", "D3 A3 C#4 F#4"), G = new("G2", "D3 A3 B3 F#4"), Sus = new("A2", "D3 G3 B3 E4"),
        FSharpM = new("F#2", "E3 A3 C#4 E4"), Em = new("E2", "D3 G3 B3 F#4"), A = new("A2", "C#3 G3 B3 E4");

    static readonly Chord[] Verse = [D, Bm, G, Sus, D, FSharpM, G, Sus];
    static readonly Chord[] Bridge = [Em, Sus, FSharpM, Bm, Em, G, Sus, A];
    static readonly Chord[] End = [G, Sus, D, D];

    /// <summary>
    /// Each bar adds up to four beats, rests (-) included, and there is one bar for each chord of
    /// Verse; a bar of another length would shift the tune against the harmony.
    /// </summary>
    const string VerseTune = """
        F#5:1.5 E5:.5 D5:1 A4:1 | B4:1 D5:1 E5:1.5 F#5:.5 | A5:1.5 F#5:.5 E5:1 D5:1 | E5:3 -:1 |
        F#5:1.5 E5:.5 D5:1 F#5:1 | A5:1.5 F#5:.5 E5:1 C#5:1 | B4:1 D5:1 F#5:1 E5:1 | D5:.5 E5:2.5 -:1
        """;

    const string BridgeTune = """
        G5:2 F#5:1 E5:1 | D5:1.5 E5:.5 B4:2 | C#5:1 E5:1 A5:1.5 F#5:.5 | F#5:2 D5:1 C#5:1 |
        B4:1 E5:1 G5:1 B5:1 | A5:1.5 F#5:.5 D5:2 | E5:1.5 F#5:.5 G5:1 E5:1 | E5:2 C#5:1 -:1
        """;

    /// <summary>
    /// Eight steps of half a beat fill one bar, up through the chord and down again.
    /// </summary>
    static readonly int[] Wave = [0, 1, 2, 3, 4, 3, 2, 1];

    public static Tape Play()
    {
        var piece = new Piece(80, 4 + 8 + 8 + 8 + 4);
        Accompany(piece, Verse[..4], bass: false);
        piece.Pass(Verse[..4]);

        piece.Tune(VerseTune, Band.Piano, 0.85);
        Accompany(piece, Verse, bass: true);
        piece.Pass(Verse);

        piece.Tune(BridgeTune, Band.Harp, 0.95, pan: 0.15);
        piece.Held(Bridge, Band.Piano, 0.14, delay: 0.02);
        Accompany(piece, Bridge, bass: true);
        piece.Pass(Bridge);

        piece.Tune(VerseTune, Band.Piano, 0.8, pan: -0.1);
        piece.Tune(VerseTune, Band.Bell, 0.34, pan: 0.3, room: 0.6, octave: 2);
        Accompany(piece, Verse, bass: true);
        piece.Pass(Verse);

        piece.Tune("B4:1 D5:1 F#5:2 | E5:3 -:1 | D5:4", Band.Piano, 0.7);
        // Three chords match the three bars of the closing tune, while four bars are counted for
        // the close.
        piece.Broken(End[..3], Band.Harp, Wave, 0.5, 0.36);
        piece.Held(End[..3], Band.Pad, 0.5);
        piece.Ground(End[..3], 0.5, (0, 3.8));
        return piece.Finish(-20);
    }

    static void Accompany(Piece piece, Chord[] chords, bool bass)
    {
        piece.Broken(chords, Band.Harp, Wave, 0.5, 0.42);
        piece.Held(chords, Band.Pad, 0.5);
        if (bass) piece.Ground(chords, 0.5, (0, 2.4), (2.5, 1.4));
    }
}
