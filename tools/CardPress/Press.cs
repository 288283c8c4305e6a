using System.Collections.Concurrent;
using System.Diagnostics;
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Lettering;

namespace VeskaTcg.Tools.CardPress;

/// <summary>Draws pictures into a folder on all cores, and leaves alone what has not changed since the last time.</summary>
sealed class Press(string folder, Action<int, int> progress)
{
    readonly ConcurrentDictionary<string, string> failures = new();

    /// <summary>What went wrong, picture by picture.</summary>
    public IReadOnlyDictionary<string, string> Failures => failures;

    public PressRun Print(IReadOnlyCollection<Sheet> sheets)
    {
        var clock = Stopwatch.StartNew();
        var ledger = Ledger.Open(folder);
        ledger.Forget(sheets.Select(sheet => sheet.Path));
        var waiting = sheets.Where(sheet => !ledger.Has(sheet.Path, sheet.Key)).ToList();
        var done = 0;
        using var letterers = new ThreadLocal<Letterer>(() => new Letterer(), trackAllValues: true);
        Parallel.ForEach(
            Partitioner.Create(waiting, EnumerablePartitionerOptions.NoBuffering),
            sheet =>
            {
                try
                {
                    Draw(sheet, letterers.Value!);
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
        return new(waiting.Count - failures.Count, sheets.Count - waiting.Count, clock.Elapsed);
    }

    /// <summary>A picture as its file holds it.</summary>
    public static SKData Render(Sheet sheet, Letterer letterer)
    {
        using var surface = SKSurface.Create(new SKImageInfo(sheet.Width, sheet.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var easel = new Easel(surface.Canvas))
            sheet.Draw(easel, letterer);
        using var pixels = surface.PeekPixels();
        return Encode(pixels, sheet.Path);
    }

    void Draw(Sheet sheet, Letterer letterer)
    {
        var path = Path.Combine(folder, sheet.Path);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var unfinished = path + ".new";
        using (var data = Render(sheet, letterer))
        using (var file = File.Create(unfinished))
            data.SaveTo(file);
        File.Move(unfinished, path, overwrite: true);
    }

    /// <summary>Unfiltered PNG: it is read twice as fast as any other, and flat pictures stay small all the same.</summary>
    static SKData Encode(SKPixmap pixels, string path)
    {
        using var solid = pixels.ComputeIsOpaque() ? pixels.WithAlphaType(SKAlphaType.Opaque) : null;
        var data = Path.GetExtension(path) == ".jpg"
            ? pixels.Encode(new SKJpegEncoderOptions(92, SKJpegEncoderDownsample.Downsample444, SKJpegEncoderAlphaOption.Ignore))
            : (solid ?? pixels).Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.None, 5));
        return data ?? throw new InvalidOperationException("it cannot be encoded");
    }
}
