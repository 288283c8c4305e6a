using SkiaSharp;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>A ground for words that stand over the table: dark in its middle, and gone at both ends.</summary>
static class Ribbon
{
    static readonly Sprite Cloth = new(Texture.Paint(256, 2, canvas =>
    {
        var clear = SKColors.White.WithAlpha(0);
        using var fade = SKShader.CreateLinearGradient(default, new(256, 0), [clear, SKColors.White, SKColors.White, clear], [0, 0.22f, 0.78f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = fade };
        canvas.DrawPaint(paint);
    }, "ribbon"));

    /// <summary>In a node that has its place already, with a line of gold along each edge.</summary>
    public static Node AddRibbon(this Node node)
    {
        node.Add<Picture>(picture => (picture.Sprite, picture.Color, picture.PointerTarget) = (Cloth, Style.Night.WithAlpha(0.96f), false));
        foreach (var y in new[] { 0, 1 }) new Node("Hem", node) { AnchorMin = new(0, y), AnchorMax = new(1, y), Size = new(0, 2) }.AddRule();
        return node;
    }
}
