/*
 * Checks the talents' colours for legible text, and the printing of theme packs for doing no
 * needless work. The colours come from the content beside the test program, while the packs are
 * printed from tiny source files written into a temporary folder.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Talents;
using VeskaTcg.Tools.CardPress.Themes;

namespace VeskaTcg.Tests.Press;

public sealed class ThemeTests : IDisposable
{
    static readonly string Content = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>
    /// xUnit makes a new instance for each test, so no test sees another's packs.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("themes").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Texts_can_be_read_on_every_talents_paints()
    {
        // The game's two colours of text.
        var (light, dark) = (new SKColor(0xFA, 0xED, 0xDB), new SKColor(0x1F, 0x1A, 0x29));
        var cast = Cast.Load(Content);
        // Each pair names the lighter colour first. The ratio runs from 1 for equal colours to
        // 1.05 / 0.05 = 21 for white on black, and a pair in the wrong order falls below 1 and
        // fails.
        Assert.All(cast.All.Select(talent => Paints.Of(cast.On(talent.Name)[0])), paints =>
            Assert.All(new[] { (light, paints.Panel), (light, paints.Button), (paints.Trim, dark) }, pair =>
                Assert.InRange((Luminance(pair.Item1) + 0.05) / (Luminance(pair.Item2) + 0.05), 4.5, 21)));

        static double Luminance(SKColor colour) =>
            (0.2126 * Math.Pow(colour.Red / 255.0, 2.2)) + (0.7152 * Math.Pow(colour.Green / 255.0, 2.2)) + (0.0722 * Math.Pow(colour.Blue / 255.0, 2.2));
    }

    [Fact]
    public void A_pack_is_drawn_again_only_when_it_is_gone_or_its_talent_has_changed()
    {
        var first = Print("star");
        var file = Path.Combine(folder, "packs", first.File);
        // The old date is a marker: writing the file again would replace it, so finding it
        // unchanged proves that the pack was left alone.
        File.SetLastWriteTimeUtc(file, DateTime.UnixEpoch);
        Assert.Equal((first, DateTime.UnixEpoch), (Print("star"), File.GetLastWriteTimeUtc(file)));

        // Players who have it need not fetch it again.
        File.Delete(file);
        // The record has to match after a real redraw too, so drawing must give the same result
        // each time.
        Assert.Equal(first, Print("star"));
        Assert.NotEqual(first.Sha256, Print("moon").Sha256);
    }

    /// <summary>
    /// Overwrites the sources with one talent and prints them. Single also fails the test if there
    /// is not exactly one theme.
    /// </summary>
    PrintedTheme Print(string emblem)
    {
        File.WriteAllText(Path.Combine(folder, "portraits.json"), $$"""[{"name": "Ana", "emblem": "{{emblem}}"}]""");
        File.WriteAllText(Path.Combine(folder, "talents.json"), "[]");
        File.WriteAllText(Path.Combine(folder, "things.json"), "{}");
        return ThemePress.Print(folder, Path.Combine(folder, "packs"), default).Single();
    }
}
