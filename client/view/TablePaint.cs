/*
 * Paints the room and the field with Skia at their first use and keeps the sprites from then on.
 * The field is built up in layers: Calm darkens the whole, Seam marks the line between the
 * players, and Socket cuts in the places of both sides. Board measures count y upwards and the
 * canvas downwards, so heights pass through Down.
 */
using SkiaSharp;
using VeskaTCG.Board;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>The pictures of the table, painted once: light from above, places let into the surface, the seam between the players.</summary>
static class TablePaint
{
    const int Width = (int)BoardLayout.CanvasW;
    const int Height = (int)BoardLayout.CanvasH;
    const float Corner = 9;

    /// <summary>The dark room around the table.</summary>
    public static Sprite Room => field ??= new(Texture.Paint(Width / 4, Height / 4, canvas =>
    {
        using var paint = new SKPaint { IsDither = true };
        // The canvas has a quarter of the board's sides, so an eighth is its middle: for 1920 by
        // 1080 it is 480 by 270, with the light at 240, 135.
        paint.Shader = SKShader.CreateRadialGradient(
            new(Width / 8f, Height / 8f), Width / 5f, [new(30, 36, 64), new(7, 9, 18)], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
    }, "room"));

    /// <summary>Lies over the mats: calms their pictures, so that the cards are read first, and holds the places for cards.</summary>
    public static Sprite Field => field ??= new(Texture.Paint(Width, Height, canvas =>
    {
        Calm(canvas);
        Seam(canvas);
        foreach (var side in new[] { PlayerSide.Player, PlayerSide.Opponent })
            foreach (var place in BoardLayout.PlayerSlots())
                Socket(canvas, BoardLayout.ForSide(place.Rect, side));
    }, "field"));

    static void Calm(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsDither = true };
        // The veil is thinnest at the middle of the stage line, with an alpha of 140, and thickens
        // to 226 at the rim; Clamp keeps that value beyond the radius.
        paint.Shader = SKShader.CreateRadialGradient(
            new(Width / 2f, Down(BoardLayout.StageLineY)), Width * 0.62f,
            [new(9, 12, 26, 140), new(7, 9, 20, 178), new(4, 5, 12, 226)], [0, 0.55f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
    }

    static void Seam(SKCanvas canvas)
    {
        var y = Down(BoardLayout.StageLineY);
        using var shade = new SKPaint { IsDither = true };
        shade.Shader = SKShader.CreateLinearGradient(
            new(0, y - 16), new(0, y + 16), [SKColors.Transparent, new(0, 0, 0, 150), SKColors.Transparent], SKShaderTileMode.Clamp);
        canvas.DrawRect(0, y - 16, Width, 32, shade);
        using var light = new SKPaint { IsDither = true };
        light.Shader = SKShader.CreateLinearGradient(
            new(0, 0), new(Width, 0), [SKColors.Transparent, new(214, 226, 255, 120), SKColors.Transparent], SKShaderTileMode.Clamp);
        canvas.DrawRect(0, y - 1, Width, 2, light);
    }

    /// <summary>A place let into the table: shade falls in from its upper edge, light catches the lower one.</summary>
    static void Socket(SKCanvas canvas, Rect place)
    {
        var grown = place.Grown(5);
        // The upper edge on the board must become the top on the canvas. With a height of 1080,
        // edges at 240 and 100 turn into 840 and 980, so that top stays below bottom in number.
        var shape = new SKRoundRect(new(grown.X, Down(grown.Max.Y), grown.Max.X, Down(grown.Y)), Corner);
        using var paint = new SKPaint { IsAntialias = true, Color = new(4, 6, 16, 110) };
        canvas.DrawRoundRect(shape, paint);

        canvas.Save();
        // Clipping comes before the shift, so the opening stays put while the shade moves down by
        // 2. The stroke is centred on the outline and its outer half is cut away; Restore lifts
        // clip and shift before the rim is drawn.
        canvas.ClipRoundRect(shape, antialias: true);
        using var shade = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 10, Color = new(0, 0, 0, 150) };
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5);
        shade.MaskFilter = blur;
        canvas.Translate(0, 2);
        canvas.DrawRoundRect(shape, shade);
        canvas.Restore();

        using var rim = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 1.5f };
        rim.Shader = SKShader.CreateLinearGradient(
            new(0, shape.Rect.Top), new(0, shape.Rect.Bottom), [new(200, 214, 255, 40), new(200, 214, 255, 105)], SKShaderTileMode.Clamp);
        canvas.DrawRoundRect(shape, rim);
    }

    /// <summary>
    /// Fits positions and not lengths; applied twice it gives back the same y.
    /// </summary>
    static float Down(float y) => Height - y;
}
