using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;

namespace VeskaTcg.Tools.CardPress.Talents;

sealed partial class PortraitPainter
{
    readonly record struct Finger(float X1, float Y1, float X2, float Y2, float Width);

    static readonly Finger[] OpenHand =
    [
        new(0, -12, 0, -24, 34), new(-12, -34, -19, -60, 11.5f), new(-4, -36, -6, -68, 12), new(5, -36, 8, -65, 11.5f), new(13, -32, 22, -54, 10.5f), new(-12, -14, -33, -32, 12),
    ];

    static readonly Finger[] TwoFingers =
    [
        new(0, -12, 0, -24, 34), new(-9, -34, -20, -68, 12.5f), new(3, -34, 9, -70, 12.5f), new(12, -30, 8, -20, 12), new(-13, -16, 6, -20, 12),
    ];

    static readonly Finger[] Fist =
    [
        new(0, -10, 0, -26, 36), new(-12, -34, 11, -34, 13), new(-13, -24, 13, -24, 13), new(-13, -13, 12, -13, 12), new(-12, -3, 10, -3, 11),
    ];

    static readonly Finger[] OneFinger =
    [
        new(0, -12, 0, -24, 34), new(-9, -34, -11, -70, 12.5f), new(2, -36, 2, -24, 12), new(12, -32, 10, -21, 11), new(-14, -14, 2, -18, 12),
    ];

    static readonly Finger[] Cupped =
    [
        new(0, -12, 0, -24, 32), new(12, -32, 9, -55, 10.5f), new(5, -36, 0, -64, 11.5f), new(-3, -36, -8, -66, 11.5f), new(-10, -34, -16, -60, 11.5f), new(-10, -12, -24, -30, 12),
    ];

    void Hands()
    {
        BusyArms(Forearm);
        Prop();
        BusyArms(Hand);
    }

    /// <summary>Fingers are thick strokes: first all in ink, then all in skin, so that they join into one clean hand.</summary>
    void HandShape(Finger[] fingers)
    {
        foreach (var finger in fingers)
            Stroke(finger, SkinInk, finger.Width + (easel.Outline * 2));
        foreach (var finger in fingers)
        {
            Stroke(finger, SkinInk.Fade(0.55f), finger.Width + 1.6f);
            Stroke(finger, skin, finger.Width);
        }
    }

    void Stroke(Finger finger, SKColor colour, float width)
    {
        using var line = new SKPathBuilder();
        line.MoveTo(finger.X1, finger.Y1);
        line.LineTo(finger.X2, finger.Y2);
        using var path = line.Detach();
        easel.Line(path, colour, width);
    }
}
