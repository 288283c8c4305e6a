using SkiaSharp;
using VeskaTcg.Platform;
using VeskaTCG.Board;

namespace VeskaTCG.View;

/// <summary>The pictures of the table, painted once: light from above, places let into the surface, the seam between the players.</summary>
static class TablePaint
{
    const int Width = (int)BoardLayout.CanvasW;
    const int Height = (int)BoardLayout.CanvasH;
    const float Corner = 9;

    static readonly SKColor Brass = (SKColor)Style.Gold;

    /// <summary>Darkens the room around the table, most of all far from it.</summary>
    public static Sprite Dark => field ??= new(Texture.Paint(Width / 4, Height / 4, canvas =>
    {
        using var paint = new SKPaint { IsDither = true };
        paint.Shader = SKShader.CreateRadialGradient(
            new(Width / 8f, Height / 8f), Width / 7f, [new(10, 12, 28, 170), new(5, 6, 15, 232)], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
    }, "dark"));

    /// <summary>The shadow that the table's edge throws on the room, dark at its left end.</summary>
    public static Sprite Edge => field ??= new(Texture.Paint(64, 4, canvas =>
    {
        using var paint = new SKPaint { IsDither = true };
        paint.Shader = SKShader.CreateLinearGradient(
            new(0, 0), new(64, 0), [new(0, 0, 0, 190), new(0, 0, 0, 70), SKColors.Empty], [0, 0.35f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
    }, "edge"));

    /// <summary>Lies over the mats: calms their pictures, so that the cards are read first, and holds the places for cards.</summary>
    public static Sprite Field => field ??= new(Texture.Paint(Width, Height, canvas =>
    {
        Calm(canvas);
        Compass(canvas);
        Stage(canvas, PlayerSide.Player);
        Stage(canvas, PlayerSide.Opponent);
        Seam(canvas);
        foreach (var side in new[] { PlayerSide.Player, PlayerSide.Opponent })
            foreach (var place in BoardLayout.PlayerSlots())
                Socket(canvas, BoardLayout.ForSide(place.Rect, side));
    }, "field"));

    /// <summary>What the field's colour has come to at its sides.</summary>
    public static readonly Color Outskirts = new(0.036f, 0.04f, 0.085f, 0.88f);

    /// <summary>The sign of a player's life, with room for the number on it.</summary>
    public static Sprite Heart => field ??= new(Texture.Paint(192, 192, canvas =>
    {
        canvas.Scale(1.92f);
        using var shape = SKPath.ParseSvgPathData("M50 88C14 62 6 46 6 33C6 18 17 9 29 9C39 9 46 14 50 22C54 14 61 9 71 9C83 9 94 18 94 33C94 46 86 62 50 88Z");
        using var shade = new SKPaint { IsAntialias = true, Color = new(0, 0, 0, 170), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3) };
        canvas.DrawPath(shape, shade);
        using var body = new SKPaint { IsAntialias = true };
        body.Shader = SKShader.CreateLinearGradient(new(0, 9), new(0, 88), [new(112, 26, 58), new(46, 9, 28)], SKShaderTileMode.Clamp);
        canvas.DrawPath(shape, body);
        using var rim = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 3.5f };
        rim.Shader = SKShader.CreateLinearGradient(new(0, 9), new(0, 88), [new(255, 178, 202), new(190, 62, 104)], SKShaderTileMode.Clamp);
        canvas.DrawPath(shape, rim);
    }, "life"));

    /// <summary>Takes the contrast out of the mats rather than their colour, and gathers the light on the stages.</summary>
    static void Calm(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsDither = true };
        paint.Shader = SKShader.CreateRadialGradient(
            new(Width / 2f, Down(BoardLayout.StageLineY)), Width * 0.6f,
            [new(30, 29, 48, 216), new(17, 18, 34, 216), new(6, 7, 15, 230)], [0, 0.5f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
    }

    /// <summary>The printed field that holds a side's members together.</summary>
    static void Stage(SKCanvas canvas, PlayerSide side)
    {
        // Wide enough for a sixth member in the back row.
        const float Margin = 24, Side = 70, Round = 30;

        var front = BoardLayout.FrontCard(BoardLayout.CanvasW / 2);
        var width = 2 * BoardLayout.FrontSpacing + front.Width + 2 * Side;
        var area = BoardLayout.ForSide(new(BoardLayout.CanvasW / 2 - width / 2, BoardLayout.BackY - Margin / 2, width, BoardLayout.StageLineY - BoardLayout.BackY + Margin / 2), side);
        var (outer, seam) = side == PlayerSide.Player ? (Down(area.Y), Down(area.Max.Y)) : (Down(area.Max.Y), Down(area.Y));
        var shape = new SKRoundRect(new(area.X, Down(area.Max.Y), area.Max.X, Down(area.Y)), Round);
        using var fill = new SKPaint { IsAntialias = true, IsDither = true };
        fill.Shader = SKShader.CreateLinearGradient(
            new(0, outer), new(0, seam), [new(200, 196, 230, 5), new(200, 196, 230, 22)], SKShaderTileMode.Clamp);
        canvas.DrawRoundRect(shape, fill);
        using var rim = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 2 };
        rim.Shader = SKShader.CreateLinearGradient(new(0, outer), new(0, seam), [Brass.WithAlpha(16), Brass.WithAlpha(120)], SKShaderTileMode.Clamp);
        canvas.DrawRoundRect(shape, rim);
        shape.Deflate(7, 7);
        rim.StrokeWidth = 0.7f;
        canvas.DrawRoundRect(shape, rim);
    }

    /// <summary>The rose of the card backs, inlaid in brass where the two stages meet.</summary>
    static void Compass(SKCanvas canvas)
    {
        const int Ticks = 96;

        canvas.Save();
        canvas.Translate(Width / 2f, Down(BoardLayout.StageLineY));
        using var line = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 1.5f, Color = Brass.WithAlpha(34) };
        foreach (var radius in new[] { 168, 176, 262, 280 }) canvas.DrawCircle(0, 0, radius, line);
        using var point = SKPath.ParseSvgPathData("M-20 -176L0 -258L20 -176Z");
        using var inlay = new SKPaint { IsAntialias = true, Color = Brass.WithAlpha(22) };
        for (var i = 0; i < Ticks; i++)
        {
            canvas.DrawLine(0, 262, 0, i % 4 == 0 ? 280 : 270, line);
            if (i % 6 == 0) canvas.DrawPath(point, inlay);
            canvas.RotateDegrees(360f / Ticks);
        }
        canvas.Restore();
    }

    static void Seam(SKCanvas canvas)
    {
        var y = Down(BoardLayout.StageLineY);
        using var shade = new SKPaint { IsDither = true };
        using var across = SKShader.CreateLinearGradient(
            new(0, y - 16), new(0, y + 16), [SKColors.Empty, new(0, 0, 0, 150), SKColors.Empty], SKShaderTileMode.Clamp);
        using var along = SKShader.CreateLinearGradient(
            new(0, 0), new(Width, 0), [SKColors.Transparent, SKColors.Black, SKColors.Black, SKColors.Transparent], [0, 0.2f, 0.8f, 1], SKShaderTileMode.Clamp);
        shade.Shader = SKShader.CreateCompose(across, along, SKBlendMode.DstIn);
        canvas.DrawRect(0, y - 16, Width, 32, shade);
        using var light = new SKPaint { IsDither = true };
        light.Shader = SKShader.CreateLinearGradient(
            new(0, 0), new(Width, 0), [SKColors.Transparent, Brass.WithAlpha(190), SKColors.Transparent], SKShaderTileMode.Clamp);
        canvas.DrawRect(0, y - 1, Width, 2, light);
    }

    /// <summary>A place let into the table: shade falls in from its upper edge, light catches the lower one.</summary>
    static void Socket(SKCanvas canvas, Rect place)
    {
        var grown = place.Grown(5);
        var shape = new SKRoundRect(new(grown.X, Down(grown.Max.Y), grown.Max.X, Down(grown.Y)), Corner);
        using var paint = new SKPaint { IsAntialias = true, Color = new(8, 11, 28, 84) };
        canvas.DrawRoundRect(shape, paint);

        canvas.Save();
        canvas.ClipRoundRect(shape, antialias: true);
        using var shade = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 9, Color = new(0, 0, 0, 120) };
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

    static float Down(float y) => Height - y;
}
