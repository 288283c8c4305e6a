using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Settings;

namespace VeskaTcg.Tests.Client.Data;

public sealed class ArtCacheTests
{
    static readonly byte[] Picture = Texture.Paint(30, 20, canvas => canvas.Clear(SkiaSharp.SKColors.Red)).ToPng();

    readonly GameFiles folder = new();

    [Fact]
    public void Two_who_ask_share_one_picture()
    {
        folder.Write("a.png", Picture);
        var answers = new List<Sprite?>();
        using var first = ArtCache.Request("a.png", small: false, 1, answers.Add);
        using var second = ArtCache.Request("a.png", small: false, 1, answers.Add);
        Assert.True(ArtCache.IsPending("a.png", small: false));
        Frames.Until(() => answers.Count == 2, seconds: 0);
        Assert.Same(answers[0], answers[1]);
        Assert.Equal((1, 1), (ArtCache.ReadCount, ArtCache.DecodeCount));
        Assert.Equal("a.png", ArtCache.ArtworkPath(answers[0]));
        Assert.Same(answers[0], ArtCache.Get("a.png", small: false));
    }

    [Fact]
    public void A_missing_picture_is_tried_again_while_someone_waits()
    {
        var answers = new List<Sprite?>();
        using var lease = ArtCache.Request("late.png", small: true, 1, answers.Add);
        Frames.Until(() => answers.Count == 1, seconds: 0);
        Assert.Null(answers[0]);
        folder.Write("late.png", Picture);
        App.Step(1);
        Assert.False(ArtCache.IsPending("late.png", small: true));
        App.Step(10);
        Frames.Until(() => answers.Count == 2, seconds: 0);
        Assert.NotNull(answers[1]);
    }

    [Fact]
    public void What_was_shown_longest_ago_goes_first_and_what_is_held_stays()
    {
        ArtCache.Device = new PretendDevice();
        for (var i = 0; i < 5; i++) folder.Write($"{i}.png", [1]);
        using var held = ArtCache.Request("0.png", small: false, 1, _ => { });
        Frames.Until(() => ArtCache.Count(thumbnail: false) == 1, seconds: 0);
        for (var i = 1; i < 5; i++) ArtCache.Get($"{i}.png", small: false);
        ArtCache.Trim(force: true);
        Assert.Equal([true, false, false, true, true],
            Enumerable.Range(0, 5).Select(i => ArtCache.IsLoaded($"{i}.png", small: false)));
    }

    [Fact]
    public void A_large_picture_is_made_smaller()
    {
        GameOptions.ImageQuality = 1;
        folder.Write("large.png", Texture.Paint(3000, 2000, canvas => canvas.Clear()).ToPng());
        var sprite = ArtCache.Get("large.png", small: false)!;
        Assert.Equal((1024, 683), (sprite.Texture.Width, sprite.Texture.Height));
    }

    /// <summary>Every picture takes 40 MiB; a desktop has room for three.</summary>
    sealed class PretendDevice : IArtDevice
    {
        public Sprite Decode(byte[] bytes, string name, int longestSide) => new(Texture.Paint(1, 1, _ => { }, name));
        public long MemoryOf(Sprite sprite) => 40 << 20;
        public void Release(Sprite sprite) { }
        public HashSet<Texture> InUse() => [];
    }
}
