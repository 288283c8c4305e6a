using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Cards;
using VeskaTcg.Tools.CardPress.Faces;
using VeskaTcg.Tools.CardPress.Lettering;
using VeskaTcg.Tools.CardPress.Talents;

var content = "/work/press/content";
var cast = Cast.Load(content);
var cards = Catalogue.Load(Path.Combine(content, "cards")).ToDictionary(c => c.Definition.CardNumber + "/" + c.Definition.Rarity);
var wanted = args[1].Split(',').Select(n => cards.First(c => c.Key.StartsWith(n)).Value).ToList();
var columns = int.Parse(args[2]);
var scale = float.Parse(args[3], System.Globalization.CultureInfo.InvariantCulture);
var rows = (wanted.Count + columns - 1) / columns;
using var letterer = new Letterer();
using var sheet = SKSurface.Create(new SKImageInfo((int)(columns * 650 * scale), (int)(rows * 900 * scale)));
sheet.Canvas.Clear(new SKColor(0x30, 0x34, 0x40));
var clock = System.Diagnostics.Stopwatch.StartNew();
for (var i = 0; i < wanted.Count; i++)
{
    using var surface = SKSurface.Create(new SKImageInfo(630, 880));
    using var easel = new Easel(surface.Canvas);
    CardFace.Draw(easel, letterer, cast, wanted[i]);
    using var picture = surface.Snapshot();
    sheet.Canvas.DrawImage(picture, new SKRect(((i % columns * 650) + 10) * scale, ((i / columns * 900) + 10) * scale, ((i % columns * 650) + 640) * scale, ((i / columns * 900) + 890) * scale), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
}
Console.WriteLine(clock.ElapsedMilliseconds / wanted.Count + " ms a card");
using var image = sheet.Snapshot();
using var data = image.Encode(SKEncodedImageFormat.Png, 100);
File.WriteAllBytes(args[0], data.ToArray());
