using System.Text.Json;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Core;

public class DiceRandomTests
{
    [Fact]
    public void A_seed_rolls_the_same_dice_everywhere()
    {
        var random = new DiceRandom(12345);
        Assert.Equal([1, 1, 5, 4, 5, 5, 1, 5, 2, 4, 2, 3], Enumerable.Range(0, 12).Select(_ => random.Next(1, 7)));
        Assert.Equal("""{"Call":1,"Min":1,"Max":7,"Kind":"range","Value":"1"}""", JsonSerializer.Serialize(random.Transcript[0]));
        Assert.Equal((12, 12), (random.Rolls, random.Calls));
    }

    [Theory]
    [InlineData(7, -7)]
    [InlineData(int.MinValue, int.MaxValue)]
    public void Opposite_seeds_agree_with_each_other_and_with_the_platform(int seed, int same)
    {
        SubtractiveRandom a = new(seed), b = new(same);
        var reference = new Random(seed);
        for (var i = 0; i < 200; i++)
        {
            Assert.Equal(reference.Next(1000), a.Next(1000));
            b.Next(1000);
            Assert.Equal(reference.Next(int.MinValue, int.MaxValue), a.Next(int.MinValue, int.MaxValue));
            b.Next(int.MinValue, int.MaxValue);
            Assert.Equal(a.NextDouble(), b.NextDouble());
            reference.NextDouble();
        }
    }

    [Fact]
    public void A_record_plays_back_and_refuses_another_match()
    {
        var original = new DiceRandom(5);
        var bytes = new byte[4];
        int Drawn(DiceRandom random)
        {
            random.NextBytes(bytes);
            return random.Next(6) + 10 * random.Next(1, 7) + (int)(100 * random.NextDouble()) + bytes[3];
        }
        var value = Drawn(original);
        Assert.Equal(value, Drawn(DiceRandom.FromTranscript(original.Transcript)));

        var copy = DiceRandom.FromTranscript(original.Transcript);
        Assert.Equal("Replay RNG call mismatch at 1", Assert.Throws<InvalidOperationException>(() => copy.Next(5)).Message);
        copy.Calls = 4;
        Assert.Equal("Replay RNG exhausted at 5", Assert.Throws<InvalidOperationException>(() => copy.Next(5)).Message);
    }

    [Fact]
    public void A_full_record_says_that_it_is_partial()
    {
        var random = new DiceRandom(1);
        for (var i = 0; i < 200_001; i++) random.Next(2);
        Assert.Equal((200_001, 200_000, false), (random.Calls, random.Transcript.Count, random.TranscriptComplete));
    }
}
