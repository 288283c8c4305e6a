using System.Collections.Concurrent;
using System.Diagnostics;
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Lettering;

namespace VeskaTcg.Tools.CardPress;

/// <summary>Draws pictures into a folder on all cores, and leaves alone what has not changed since the last time.</summary>
/// <param name="store">Where pictures are looked for before they are drawn; without it, each is drawn here.</param>
sealed class Press(string folder, Action<int, int> progress, PictureStore? store = null)
{
    readonly ConcurrentDictionary<string, string> failures = new();

    /// <summary>Only when told does Skia look at the processor, and then it draws a third faster.</summary>
    static Press() => SKGraphics.Init();

    /// <summary>What went wrong, picture by picture.</summary>
    public IReadOnlyDictionary<string, string> Failures => failures;

    public PressRun Print(IReadOnlyCollection<Sheet> sheets)
    {
        var clock = Stopwatch.StartNew();
        using var ledger = new Ledger(folder);
        ledger.Forget(sheets.Select(sheet => sheet.Path));
        var waiting = sheets.Where(sheet => !ledger.Has(sheet.Path, sheet.Key)).ToList();
        // Should this run be cut short, the ledger must not take its pictures for those of before.
        foreach (var sheet in waiting)
            ledger.Note(sheet.Path, "");
        ledger.Save();
        var (done, drawn) = (0, 0);
        using var letterers = new ThreadLocal<Letterer>(() => new Letterer(), trackAllValues: true);
        Parallel.ForEach(
            Partitioner.Create(waiting, EnumerablePartitionerOptions.NoBuffering),
            sheet =>
            {
                try
                {
                    if (Provide(sheet, letterers))
                        Interlocked.Increment(ref drawn);
                    ledger.Note(sheet.Path, sheet.Key);
                }
                catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException or InvalidOperationException or KeyNotFoundException)
                {
                    failures[sheet.Path] = e.Message;
                }

                progress(Interlocked.Increment(ref done), waiting.Count);
            });
        foreach (var letterer in letterers.Values)
            letterer.Dispose();
        ledger.Save();
        if (drawn > 0)
            store?.Tidy(sheets.Count);
        return new(drawn, sheets.Count - failures.Count - drawn, clock.Elapsed);
    }

    /// <summary>A picture as its file holds it.</summary>
    public static SKData Render(Sheet sheet, Letterer letterer)
    {
        using var surface = SKSurface.Create(new SKImageInfo(sheet.Width, sheet.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var easel = new Easel(surface.Canvas))
            sheet.Draw(easel, letterer);
        using var pixels = surface.PeekPixels();
        return Encode(pixels, sheet);
    }

    /// <summary>Returns whether the picture had to be drawn.</summary>
    bool Provide(Sheet sheet, ThreadLocal<Letterer> letterers)
    {
        var path = Path.Combine(folder, sheet.Path);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        if (store?.Fetch(sheet, path) == true)
            return false;
        var unfinished = path + ".new";
        using (var data = Render(sheet, letterers.Value!))
        using (var file = File.Create(unfinished))
            data.SaveTo(file);
        File.Move(unfinished, path, overwrite: true);
        store?.Keep(sheet, path);
        return true;
    }

    /// <summary>Unfiltered PNG: it is read twice as fast as any other, and flat pictures stay small all the same.</summary>
    static SKData Encode(SKPixmap pixels, Sheet sheet)
    {
        using var solid = pixels.ComputeIsOpaque() ? pixels.WithAlphaType(SKAlphaType.Opaque) : null;
        var data = Path.GetExtension(sheet.Path) == ".jpg"
            ? pixels.Encode(new SKJpegEncoderOptions(sheet.Light ? 85 : 92, sheet.Light ? SKJpegEncoderDownsample.Downsample420 : SKJpegEncoderDownsample.Downsample444, SKJpegEncoderAlphaOption.Ignore))
            : (solid ?? pixels).Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.None, 5));
        return data ?? throw new InvalidOperationException("it cannot be encoded");
    }
}
