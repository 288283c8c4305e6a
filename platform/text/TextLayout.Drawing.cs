using SkiaSharp;

namespace VeskaTcg.Platform;

internal sealed partial class TextLayout
{
    List<(Color? Color, SKTextBlob Blob)>? blobs;

    /// <summary>The glyphs ready to draw, one blob for each colour; made once.</summary>
    public IReadOnlyList<(Color? Color, SKTextBlob Blob)> Blobs => blobs ??= MakeBlobs();

    List<(Color?, SKTextBlob)> MakeBlobs()
    {
        var runs = new Dictionary<(Color? Color, FontFace Face, float Size), (List<ushort> Glyphs, List<SKPoint> Places)>();
        foreach (var line in lines)
        {
            var x = line.X;
            for (var i = line.First; i < line.End; i++)
            {
                var cell = cells[i];
                if (cell.IsVisible && cell.Face is not null)
                {
                    var key = (cell.Color, cell.Face, cell.SizeIn(FontSize));
                    if (!runs.TryGetValue(key, out var run)) runs[key] = run = ([], []);
                    run.Glyphs.Add(cell.Glyph);
                    run.Places.Add(new(x, line.Baseline));
                }
                x += cell.Width(FontSize);
            }
        }

        var made = new List<(Color?, SKTextBlob)>();
        foreach (var color in runs.GroupBy(run => run.Key.Color))
        {
            using var builder = new SKTextBlobBuilder();
            foreach (var (key, (glyphs, places)) in color)
                builder.AddPositionedRun([.. glyphs], key.Face.At(key.Size), [.. places]);
            if (builder.Build() is { } blob) made.Add((color.Key, blob));
        }
        return made;
    }
}
