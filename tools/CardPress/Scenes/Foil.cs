/*
 * Makes the metal and foil gradients, which run from the origin to the point (width, height)
 * through evenly spaced tones.
 */
using SkiaSharp;

namespace VeskaTcg.Tools.CardPress.Scenes;

/// <summary>Metals and foils for frames and letters.</summary>
static class Foil
{
    static readonly SKColor[] GoldTones =
    [
        new(0x9A, 0x62, 0x14), new(0xF6, 0xD0, 0x6A), new(0xFF, 0xF7, 0xD2), new(0xE3, 0xA8, 0x36), new(0xA8, 0x6C, 0x18), new(0xF8, 0xD8, 0x7C), new(0xFF, 0xF4, 0xC4), new(0xC4, 0x86, 0x22),
    ];

    static readonly SKColor[] RainbowTones =
    [
        new(0xFF, 0xC1, 0xDC), new(0xFF, 0xE9, 0xB8), new(0xC8, 0xF7, 0xD0), new(0xBB, 0xE9, 0xFF), new(0xD6, 0xC8, 0xFF), new(0xFF, 0xC9, 0xE6), new(0xFF, 0xF1, 0xC8), new(0xC4, 0xF2, 0xE2), new(0xC6, 0xDC, 0xFF),
    ];

    /// <summary>
    /// Eight tones lie a seventh of the way apart, and Mirror runs them backwards past the end, so
    /// no hard edge shows. The caller owns the shader and disposes of it.
    /// </summary>
    public static SKShader Gold(float width, float height) =>
        SKShader.CreateLinearGradient(new SKPoint(0, 0), new SKPoint(width, height), GoldTones, SKShaderTileMode.Mirror);

    public static SKShader Rainbow(float width, float height) =>
        SKShader.CreateLinearGradient(new SKPoint(0, 0), new SKPoint(width, height), RainbowTones, SKShaderTileMode.Mirror);
}
