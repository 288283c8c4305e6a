using VeskaTcg.Tools.Composer.Sound;

namespace VeskaTcg.Tools.Composer.Effects;

/// <summary>What players call to each other, in the wordless voice of a small creature: its melody and its vowels are those of the sentence.</summary>
static class Emotes
{
    const double Turn = 2 * Math.PI;

    /// <summary>The resonances of a small mouth for each vowel.</summary>
    static readonly Dictionary<char, (double First, double Second, double Third)> Vowels = new()
    {
        ['a'] = (950, 1650, 3300),
        ['e'] = (620, 2350, 3350),
        ['i'] = (380, 2900, 3700),
        ['o'] = (580, 1050, 3100),
        ['u'] = (420, 950, 2900),
    };

    /// <summary>Syllables with their pitch in half tones and their length in sixteenths; a leading consonant is breathed.</summary>
    public static readonly (string Name, string Sounds)[] All =
    [
        ("together_amrisel", "tu:0:1 ge:4:1 de:2:2 wi:4:1 a:5:2 a:7:2 ri:9:2 se:12:4"),
        ("hallo_hallo_miv_miv", "ha:4:1 lo:9:3 ha:4:1 lo:9:3 mi:12:2 mi:14:3"),
        ("im_relquara", "a:2:2 re:5:2 ka:9:3 ra:7:4"),
        ("im_dekkorin", "a:2:2 de:7:2 ko:5:2 ri:9:4"),
        ("im_not_a_tarsquill", "a:7:2 no:12:4 a:5:1 ta:4:3 ki:0:4"),
    ];

    public static Tape Say(string sounds)
    {
        const double Sixteenth = 0.075;
        const double Lowest = 262;
        var syllables = sounds.Split(' ').Select(word => word.Split(':')).Select(part => (Text: part[0], Pitch: Lowest * Math.Pow(2, int.Parse(part[1]) / 12.0), Length: int.Parse(part[2]) * Sixteenth)).ToList();
        var tape = new Tape(syllables.Sum(syllable => syllable.Length) + 0.5);
        var at = 0.02;
        foreach (var (text, pitch, length) in syllables)
        {
            if (text.Length > 1) Breathe(tape, at, text[0]);
            Sing(tape, at + (text.Length > 1 ? 0.018 : 0), length * 0.94, pitch, Vowels[text[^1]]);
            at += length;
        }
        tape.Add(Room.Echo(tape, 0.7, 0.5), 0.2);
        return tape;
    }

    static void Sing(Tape tape, double at, double seconds, double pitch, (double First, double Second, double Third) mouth)
    {
        var (first, second, third) = (Filter.Band(mouth.First, 7), Filter.Band(mouth.Second, 11), Filter.Band(mouth.Third, 12));
        var (angle, warm) = (0.0, Filter.Low(2600, 0.6));
        tape.Add(at, seconds + 0.05, 0, t =>
        {
            var share = t / seconds;
            // It slides up into the note, and trembles a little when it is held.
            var now = pitch * (1 - 0.09 * Math.Exp(-t * 38) + 0.012 * Math.Sin(Turn * 6 * t) * Math.Min(1, t * 5));
            angle += Turn * now / Tape.Rate;
            var throat = 0.0;
            for (var k = 1; k <= 14 && k * now < 6000; k++) throat += Math.Sin(k * angle) / k;
            throat = warm.Next(throat);
            var loud = Math.Min(1, t / 0.02) * Math.Clamp((1.05 - share) * 5, 0, 1);
            return 0.3 * loud * (first.Next(throat) + 0.7 * second.Next(throat) + 0.3 * third.Next(throat) + 0.12 * throat);
        });
    }

    static void Breathe(Tape tape, double at, char consonant)
    {
        var (frequency, force, seconds) = consonant switch
        {
            's' => (6200, 0.3, 0.07),
            't' => (4300, 0.4, 0.025),
            'k' => (2100, 0.4, 0.03),
            'h' => (1500, 0.15, 0.05),
            'd' or 'g' => (1700, 0.22, 0.02),
            _ => (500, 0.05, 0.03),
        };
        Instruments.Band.Brush(tape, at, seconds, frequency, 0.9, force, 0, rise: 0.15);
    }
}
