/*
 * Produces a repeatable sequence from a seed. The constructor fills and mixes a table of 55
 * numbers, and InternalSample subtracts one entry from another, stores the result back and returns
 * it. The public methods all draw through it, so the number and order of calls decide what comes
 * next.
 */
namespace VeskaTcg.Engine.Core;

/// <summary>The seeded generator on which every match runs. Devices and replays rely on its exact sequence.</summary>
public class SubtractiveRandom
{
    const int Big = int.MaxValue;
    const int SeedBase = 161803398;

    /// <summary>
    /// Entries 1 to 55 are used; index 0 stays idle.
    /// </summary>
    readonly int[] seedArray = new int[56];
    int next;
    int nextPartner = 21;

    public SubtractiveRandom() : this(Random.Shared.Next()) { }

    public SubtractiveRandom(int seed)
    {
        unchecked
        {
            // Math.Abs throws for int.MinValue, hence the special case. Seeds 5 and -5 give the
            // same sequence.
            var subtraction = seed == int.MinValue ? int.MaxValue : Math.Abs(seed);
            var previous = SeedBase - subtraction;
            seedArray[55] = previous;
            var current = 1;
            for (var i = 1; i < 55; i++)
            {
                // Scatters the values: i = 1, 2, 3 gives 21, 42, 8. As 21 and 55 share no factor,
                // each index from 1 to 54 is hit once.
                var index = 21 * i % 55;
                seedArray[index] = current;
                current = previous - current;
                if (current < 0) current += Big;
                previous = seedArray[index];
            }
            for (var round = 0; round < 4; round++)
            {
                for (var i = 1; i < 56; i++)
                {
                    // The partner lies 31 entries ahead and wraps: 1 pairs with 32, 24 with 55, 25
                    // with 1.
                    seedArray[i] -= seedArray[1 + (i + 30) % 55];
                    if (seedArray[i] < 0) seedArray[i] += Big;
                }
            }
        }
    }

    /// <summary>A number from 0 up to, but never reaching, 1.</summary>
    protected virtual double SampleFraction() => InternalSample() * (1.0 / Big);

    public virtual int Next() => InternalSample();

    public virtual int Next(int min, int max)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(min, max);
        // Computed as long, since the full int span is 4294967295. Wide ranges take two draws,
        // others one; even an empty range uses its draw and returns min.
        var range = (long)max - min;
        return range <= Big
            ? (int)(SampleFraction() * range) + min
            : unchecked((int)((long)(LargeRangeFraction() * range) + min));
    }

    public virtual int Next(int max)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(max);
        // A fraction of 0.5 with max 6 gives 3. Zero returns 0 but still advances the sequence.
        return (int)(SampleFraction() * max);
    }

    public virtual double NextDouble() => SampleFraction();

    public virtual void NextBytes(byte[] buffer)
    {
        ArgumentNullException.ThrowIfNull(buffer);
        for (var i = 0; i < buffer.Length; i++) buffer[i] = unchecked((byte)InternalSample());
    }

    double LargeRangeFraction()
    {
        var sample = InternalSample();
        // The second draw only picks the sign; the shift below then brings the result to 0 or more
        // and under 1.
        if (InternalSample() % 2 == 0) sample = -sample;
        return (sample + (Big - 1.0)) / (2.0 * Big - 1.0);
    }

    int InternalSample()
    {
        if (++next >= 56) next = 1;
        if (++nextPartner >= 56) nextPartner = 1;
        var sample = unchecked(seedArray[next] - seedArray[nextPartner]);
        // Keeps samples from 0 to Big - 1, so that the fraction never reaches 1.
        if (sample == Big) sample--;
        if (sample < 0) sample += Big;
        seedArray[next] = sample;
        return sample;
    }
}
