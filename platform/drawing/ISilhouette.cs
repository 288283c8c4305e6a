using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>A drawable that can be drawn again in one other colour, for its outline and shadow.</summary>
interface ISilhouette
{
    void DrawCopy(SKCanvas canvas, float opacity, Color color);
}
