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

    bool BareArms => recipe.Outfit.Cut is "sundress" or "armour" or "gothic" or "maid" or "vest" or "overall" or "knit";

    void Hands()
    {
        switch (pose.Gesture)
        {
            case Gesture.Wave:
                Forearm("140,380 158,270 165,214 191,214 204,270 208,380");
                Hand(178, 212, 8, OpenHand);
                break;
            case Gesture.Peace:
                Forearm("132,380 148,270 153,204 179,204 194,270 202,380");
                Hand(166, 202, 6, TwoFingers);
                break;
            case Gesture.Fist:
                Forearm("124,390 138,290 140,236 168,234 184,290 194,390");
                Hand(154, 234, -4, Fist);
                break;
            case Gesture.Sing:
                Forearm("-176,400 -128,300 -78,216 -54,232 -82,310 -108,400");
                easel.At(-58, 212, 1.14f, 28, () =>
                {
                    Microphone();
                    HandShape(Fist);
                });
                break;
        }
    }

    void Forearm(string points)
    {
        var colour = recipe.Outfit.Cut is "idol" or "sport" ? (recipe.Outfit.Cut is "idol" ? Main : Second) : Main;
        if (BareArms)
            easel.Shape(points, skin, SkinInk);
        else
            easel.Shape(points, colour);
    }

    void Hand(float x, float y, float degrees, Finger[] fingers) => easel.At(x, y, 1.2f, degrees, () => HandShape(fingers));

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

        Cuff();
    }

    void Cuff()
    {
        if (BareArms)
            return;
        easel.Shape("-17,-4 0,-1 17,-4 19,12 0,16 -19,12", Second);
    }

    void Stroke(Finger finger, SKColor colour, float width)
    {
        using var line = new SKPathBuilder();
        line.MoveTo(finger.X1, finger.Y1);
        line.LineTo(finger.X2, finger.Y2);
        using var path = line.Detach();
        easel.Line(path, colour, width);
    }

    void Microphone()
    {
        easel.Shape("-9,46! 9,46! 12,-58! -12,-58!", new SKColor(0x3C, 0x3A, 0x52));
        easel.Fill("-9,-40! -3,-40! -3,-56! -11,-56!", White.Fade(0.5f));
        easel.Shape("-14,-58! 14,-58! 14,-66! -14,-66!", Accent);
        easel.Dot(0, -82, 21, new SKColor(0x3C, 0x3A, 0x52));
        easel.Dot(0, -82, 18.5f, new SKColor(0xC9, 0xCD, 0xDE));
        easel.Line("-15,-90 0,-84 15,-90", new SKColor(0x8B, 0x90, 0xAC), 2);
        easel.Line("-17,-80 0,-73 17,-80", new SKColor(0x8B, 0x90, 0xAC), 2);
        easel.Dot(-6, -90, 5, SKColors.White);
    }
}
