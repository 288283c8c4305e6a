/*
 * Draws each sheet at full size on a surface of its own, then scales it into a grid and writes the
 * whole table as one PNG. Every cell is as wide as the widest sheet and as high as the highest, so
 * smaller sheets leave room at their right and below.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Lettering;

namespace VeskaTcg.Tools.CardPress;

/// <summary>Many pictures side by side in one, to judge them by.</summary>
static class ContactSheet
{
    const int Gap = 14;

    public static void Save(string file, IReadOnlyList<Sheet> sheets, int columns, float scale)
    {
        // Max throws on an empty list, so at least one sheet is needed.
        var (width, height) = (sheets.Max(sheet => sheet.Width) * scale, sheets.Max(sheet => sheet.Height) * scale);
        // Rounds up: 7 sheets in 3 columns get (7 + 2) / 3 = 3 rows.
        var rows = (sheets.Count + columns - 1) / columns;
        using var table = SKSurface.Create(new SKImageInfo((int)((columns * (width + Gap)) + Gap), (int)((rows * (height + Gap)) + Gap)));
        table.Canvas.Clear(new SKColor(0x2A, 0x2E, 0x3A));
        using var letterer = new Letterer();
        for (var i = 0; i < sheets.Count; i++)
        {
            var sheet = sheets[i];
            using var surface = SKSurface.Create(new SKImageInfo(sheet.Width, sheet.Height));
            using (var easel = new Easel(surface.Canvas))
                sheet.Draw(easel, letterer);
            using var picture = surface.Snapshot();
            var (x, y) = (Gap + (i % columns * (width + Gap)), Gap + (i / columns * (height + Gap)));
            table.Canvas.DrawImage(picture, SKRect.Create(x, y, sheet.Width * scale, sheet.Height * scale), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }

        using var all = table.Snapshot();
        using var data = all.Encode(SKEncodedImageFormat.Png, 100);
        using var output = File.Create(file);
        data.SaveTo(output);
    }
}
