/*
 * Draws random numbers for a match and writes them to a transcript, or answers from an earlier
 * transcript instead of drawing. The public draw methods raise Calls first and then go through
 * Record, which takes the fresh value or the played-back one and notes it under that call number.
 * A draw of Next(1, 7) also counts as a die roll and passes through Rolled, where a reroll and
 * card abilities may change it. Playback therefore needs the same draws, in the same order and
 * with the same bounds, as the recording.
 */
using System.Globalization;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Turns;

namespace VeskaTcg.Engine.Core;

/// <summary>A match's random source: it numbers and records every draw, and can play a record back.</summary>
public sealed class DiceRandom : SubtractiveRandom
{
    const int MostSamples = 200_000;

    readonly List<Sample> transcript = [];
    readonly IReadOnlyList<Sample>? playback;

    public DiceRandom() { }

    public DiceRandom(int seed) : base(seed) { }

    DiceRandom(IReadOnlyList<Sample> tape) => playback = tape;

    /// <summary>False once a draw was left out because the record was full.</summary>
    public bool TranscriptComplete { get; set; } = true;
    public int Rolls { get; set; }
    public int Calls { get; set; }

    /// <summary>
    /// Calls can be set back; samples beyond it are then left out here, and Record removes them at
    /// the next draw.
    /// </summary>
    public IReadOnlyList<Sample> Transcript => transcript.Where(sample => sample.Call <= Calls).ToArray();

    public static DiceRandom FromTranscript(IReadOnlyList<Sample> tape) => new(tape);

    public override int Next()
    {
        Calls++;
        return Draw("next", 0, int.MaxValue, playback is null ? base.Next() : null);
    }

    public override int Next(int max)
    {
        Calls++;
        return Draw("max", 0, max, playback is null ? base.Next(max) : null);
    }

    public override int Next(int min, int max)
    {
        Calls++;
        var value = Draw("range", min, max, playback is null ? base.Next(min, max) : null);
        // Just the exact bounds 1 and 7 mean a die. The same six outcomes drawn as Next(0, 6)
        // would not count as a roll.
        return (min, max) == (1, 7) ? Rolled(value) : value;
    }

    public override double NextDouble()
    {
        Calls++;
        // Round-trip format and invariant culture make the text parse back to the same double
        // under any regional settings.
        var text = Record("double", 0, 0, playback is null ? base.NextDouble().ToString("R", CultureInfo.InvariantCulture) : null);
        return double.Parse(text, CultureInfo.InvariantCulture);
    }

    public override void NextBytes(byte[] buffer)
    {
        Calls++;
        ArgumentNullException.ThrowIfNull(buffer);
        if (playback is null) base.NextBytes(buffer);
        var text = Record("bytes", 0, buffer.Length, playback is null ? Convert.ToBase64String(buffer) : null);
        var bytes = Convert.FromBase64String(text);
        if (bytes.Length != buffer.Length) throw new InvalidOperationException("Replay byte count mismatch");
        bytes.CopyTo(buffer, 0);
    }

    /// <summary>A die was drawn directly by a card: offer the reroll, show it, and let abilities change it.</summary>
    int Rolled(int natural)
    {
        CountRoll();
        var state = AbilityContext.CurrentState;
        var source = AbilityContext.CurrentSource;
        if (state is not null && source is not null) state.DieRolledOnTurn[source] = state.TurnNumber;
        // A suppressed roll has already been counted and noted for its source, but gets no reroll,
        // report or replacement.
        if (DiceRoll.Suppressed) return natural;
        if (DiceRoll.OfferReroll?.Invoke(natural) == true)
        {
            DiceRoll.Report(natural, natural);
            // The reroll is a draw with its own call number, so a 2 rerolled into a 5 leaves two
            // samples and adds 2 to Rolls. It uses base.Next, because this class's own Next would
            // enter Rolled again.
            Calls++;
            natural = Draw("range", 1, 7, playback is null ? base.Next(1, 7) : null);
            CountRoll();
        }
        DiceRoll.Report(natural, natural);
        if (state is null || source is null || CardEffectRegistry.Last is not { } registry) return natural;
        // The transcript keeps the natural value; a replacement is not recorded, so playback has
        // to work it out again from the abilities.
        var replaced = CombatEngine.ReplaceDieResult(state, registry, natural, null).Amount ?? natural;
        if (replaced != natural) DiceRoll.Report(replaced, natural);
        return replaced;
    }

    void CountRoll() => Rolls++;

    int Draw(string kind, int min, int max, int? drawn)
    {
        var value = Record(kind, min, max, drawn?.ToString(CultureInfo.InvariantCulture));
        return drawn ?? int.Parse(value, CultureInfo.InvariantCulture);
    }

    /// <summary>Notes what was drawn, or, when nothing was, what the record has for this draw.</summary>
    string Record(string kind, int min, int max, string? drawn)
    {
        // If Calls was set back from 10 to 6, the next draw is call 7, and the old samples 7 to 10
        // are dropped first so that call numbers keep rising.
        var value = drawn ?? PlayedBack(kind, min, max);
        while (transcript.Count > 0 && transcript[^1].Call >= Calls) transcript.RemoveAt(transcript.Count - 1);
        if (transcript.Count >= MostSamples) TranscriptComplete = false;
        else transcript.Add(new Sample { Call = Calls, Min = min, Max = max, Kind = kind, Value = value });
        return value;
    }

    string PlayedBack(string kind, int min, int max)
    {
        // Call numbers start at 1, so call 3 is read from index 2. Comparing kind and bounds as
        // well stops a replay at the first draw that departs from the record.
        if (playback!.Count < Calls) throw new InvalidOperationException($"Replay RNG exhausted at {Calls}");
        var sample = playback[Calls - 1];
        if (sample.Call != Calls || sample.Kind != kind || sample.Min != min || sample.Max != max)
            throw new InvalidOperationException($"Replay RNG call mismatch at {Calls}");
        return sample.Value;
    }

    /// <summary>One recorded draw.</summary>
    public sealed class Sample
    {
        public int Call { get; set; }
        public int Min { get; set; }
        public int Max { get; set; }
        public string Kind { get; set; } = "";
        public string Value { get; set; } = "";
    }
}
