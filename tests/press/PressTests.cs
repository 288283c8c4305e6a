using SkiaSharp;
using VeskaTcg.Tools.CardPress;

namespace VeskaTcg.Tests.Press;

public sealed class PressTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("press").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Only_changed_pictures_are_drawn_and_forgotten_ones_go()
    {
        Assert.Equal((2, 0), Print(("images/a.png", "1"), ("images/b.png", "1")));
        Assert.Equal((0, 2), Print(("images/a.png", "1"), ("images/b.png", "1")));
        Assert.Equal((1, 1), Print(("images/a.png", "2"), ("images/b.png", "1")));
        File.Delete(Path.Combine(folder, "images/b.png"));
        Assert.Equal((1, 1), Print(("images/a.png", "2"), ("images/b.png", "1")));
        Assert.Equal((0, 1), Print(("images/b.png", "1")));
        Assert.False(File.Exists(Path.Combine(folder, "images/a.png")));
    }

    [Fact]
    public void What_was_drawn_for_one_folder_is_not_drawn_for_another()
    {
        var (store, drawn) = (new PictureStore(Path.Combine(folder, "store")), 0);
        Sheet[] sheets = [.. Enumerable.Range(0, 40).Select(i => new Sheet($"images/{i}.png", 4, 4, $"{i}", (_, _) => Interlocked.Increment(ref drawn)))];
        var checkouts = Enumerable.Range(0, 3).Select(i => Path.Combine(folder, $"checkout{i}")).ToList();
        Print(checkouts[0]);
        // Several runs at once, two of them into the same folder.
        Parallel.ForEach([.. checkouts, checkouts[1]], Print);
        Assert.Equal(40, drawn);

        // The store can go, and a folder too: the others keep their pictures.
        Directory.Delete(Path.Combine(folder, "store"), recursive: true);
        Directory.Delete(checkouts[0], recursive: true);
        Assert.All(sheets, sheet => Assert.True(new FileInfo(Path.Combine(checkouts[1], sheet.Path)).Length > 0));

        void Print(string checkout)
        {
            var press = new Tools.CardPress.Press(checkout, (_, _) => { }, store);
            press.Print(sheets);
            Assert.Empty(press.Failures);
        }
    }

    [Fact]
    public void After_a_run_that_was_cut_short_no_picture_counts_as_one_of_before()
    {
        Print(("images/a.png", "1"));
        Assert.ThrowsAny<Exception>(() => new Tools.CardPress.Press(folder, (_, _) => throw new OperationCanceledException()).Print([new("images/a.png", 4, 4, "2", (_, _) => { })]));
        Assert.Equal((1, 0), Print(("images/a.png", "1")));
    }

    [Fact]
    public void A_picture_that_fails_is_named_and_tried_again()
    {
        var broken = true;
        Sheet[] sheets =
        [
            new("images/good.png", 4, 4, "1", (_, _) => { }),
            new("images/bad.png", 4, 4, "1", (_, _) => { if (broken) throw new InvalidOperationException("no ink"); }),
        ];
        var press = new Tools.CardPress.Press(folder, (_, _) => { });
        Assert.Equal(1, press.Print(sheets).Drawn);
        Assert.Equal("no ink", press.Failures["images/bad.png"]);

        broken = false;
        Assert.Equal(1, new Tools.CardPress.Press(folder, (_, _) => { }).Print(sheets).Drawn);
    }

    [Theory]
    [InlineData("picture.png", SKEncodedImageFormat.Png)]
    [InlineData("picture.jpg", SKEncodedImageFormat.Jpeg)]
    public void The_name_decides_the_format(string name, SKEncodedImageFormat format)
    {
        Print((name, "1"));
        using var codec = SKCodec.Create(Path.Combine(folder, name));
        Assert.Equal(format, codec.EncodedFormat);
    }

    (int Drawn, int Unchanged) Print(params (string Path, string Key)[] pictures)
    {
        var run = new Tools.CardPress.Press(folder, (_, _) => { }).Print([.. pictures.Select(picture => new Sheet(picture.Path, 4, 4, picture.Key, (_, _) => { }))]);
        return (run.Drawn, run.Unchanged);
    }
}
