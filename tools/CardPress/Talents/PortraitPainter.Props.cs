using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Things;

namespace VeskaTcg.Tools.CardPress.Talents;

sealed partial class PortraitPainter
{
    static readonly SKColor Grip = new(0x3C, 0x3A, 0x52);

    /// <summary>Her accent, bright enough to show against any clothes.</summary>
    SKColor Candy => Accent.At(Math.Clamp(Accent.Lightness() + 0.03f, 0.7f, 0.88f), 1.1f);

    void PropBehind()
    {
        if (pose.Gesture != Gesture.Parasol) return;
        easel.At(112, -70, 1, 22, Canopy);
        easel.Line("52,304 112,-70", Grip, 7);
    }

    /// <summary>The parasol's pole comes from behind her head, over the hair on her shoulder and down to her hand.</summary>
    void LowerPole()
    {
        if (pose.Gesture == Gesture.Parasol)
            easel.Line("52,304 96,30", Grip, 7);
    }

    /// <summary>What lies between her body and her hands.</summary>
    void Prop()
    {
        switch (pose.Gesture)
        {
            case Gesture.Treasure:
                Charm(0, 226, 0.6f);
                break;
            case Gesture.Conjure:
                Charm(226, 122, 0.62f);
                break;
            case Gesture.Hug:
                easel.At(0, 262, 0.92f, -7, () => new Creature(easel, Accent.At(0.88f, 0.6f), White, Candy, recipe.Emblem, recipe.Name.Length).Mascot(recipe.Ears));
                break;
            case Gesture.Sip:
                easel.At(26, 204, 1, 0, Mug);
                break;
            case Gesture.Read:
                easel.At(0, 246, 1, 0, Book);
                break;
            case Gesture.Balloon:
                Balloon(262, 26, 0.8f, Main.At(0.8f, 1.1f));
                Balloon(204, -48, 1, Candy);
                break;
            case Gesture.Bouquet:
                easel.At(-8, 262, 1.12f, -22, () => new ThingPainter(easel, Candy, White, Accent.At(0.88f), recipe.Emblem).Draw("flower"));
                break;
            case Gesture.Guitar:
                easel.At(-46, 338, 1, 60, Guitar);
                break;
        }
    }

    void Charm(float x, float y, float size)
    {
        easel.Glow(x, y, 190 * size, new SKColor(0xFF, 0xFA, 0xDC, 0xF0));
        easel.At(x, y, size, 8, () => Emblems.Jewel(easel, recipe.Emblem, Candy.Light(0.7f)));
        foreach (var (across, down, small) in new[] { (-70, -48, 0.17f), (66, -62, 0.12f), (78, 18, 0.09f) })
            easel.At(x + across, y + down, small, 0, () => Emblems.Draw(easel, "spark", SKColors.White));
    }

    void Mug()
    {
        easel.Line("-14,-44 -22,-58 -12,-72 -18,-86", SKColors.White.Fade(0.8f), 6);
        easel.Shape("-42,-32! 42,-32! 38,30 24,46! -24,46! -38,30", Candy);
        easel.Shape("-42,-32 0,-41 42,-32 0,-22", White);
        easel.Oval(0, -31, 33, 6, new SKColor(0x8A, 0x56, 0x3A));
        easel.At(-6, 10, 0.2f, 0, () => Emblems.Draw(easel, recipe.Emblem, White));
    }

    void Book()
    {
        easel.BothSides(() =>
        {
            easel.Shape("0,-36! 40,-62 90,-64! 90,40! 0,60!", White);
            easel.Shape("0,-30! 100,-54! 100,54! 0,76!", Accent.At(Accent.Lightness() > 0.72f ? 0.86f : 0.56f));
        });
        easel.Line("0,-28 0,74", Gold, 7);
        easel.At(-46, 6, 0.26f, 10, () => Emblems.Draw(easel, recipe.Emblem, White));
    }

    void Balloon(float x, float y, float size, SKColor colour)
    {
        easel.Line(FormattableString.Invariant($"194,250 196,180 {x},{y + (66 * size)}"), White, 2.6f);
        easel.At(x, y, size, 6, () =>
        {
            easel.Shape("0,64! 9,78! -9,78!", colour);
            easel.Shape("0,68 -42,36 -56,-14 -36,-56 0,-68 36,-56 56,-14 42,36", colour);
            easel.Fill("-42,-14 -34,-42 -14,-54 -28,-32", SKColors.White.Fade(0.7f));
            easel.At(2, 0, 0.28f, 0, () => Emblems.Draw(easel, recipe.Emblem, White));
        });
    }

    void Canopy()
    {
        const int Ribs = 10;
        for (var i = 0; i < Ribs; i++)
            easel.At(0, 0, 1, i * 360f / Ribs, () => easel.Shape("0,0! -62,-190! 0,-190 62,-190!", i % 2 == 0 ? Candy : White, Candy.Ink()));
    }

    void Guitar()
    {
        easel.Shape("-12,-30! -10,-300! 10,-300! 12,-30!", new SKColor(0x8A, 0x5A, 0x3C));
        for (var y = -110; y > -296; y -= 24)
            easel.Line(FormattableString.Invariant($"-10,{y} 10,{y}"), Gold, 2.4f);
        easel.Shape("-12,-296! -20,-340 -4,-362! 22,-346! 12,-296!", Candy);
        easel.Shape("-14,-76! -44,-122! -62,-80 -52,-26 -80,36 -54,92 0,104 54,92 80,36 52,-26 58,-70 42,-100! 14,-70!", Candy);
        easel.Shape("-26,-60 26,-56 34,0 50,44 10,52 -30,20", White);
        easel.Line("-16,-34 16,-34", Grip, 11);
        easel.Line("-16,34 16,34", Grip, 11);
        easel.BothSides(() => easel.Line("4,34 4,-330", White.Fade(0.85f), 1.4f));
    }

    void Penlight()
    {
        easel.Glow(0, -92, 84, Candy.Fade(0.8f));
        easel.Line("0,-44 0,-140", Candy, 21);
        easel.Line("0,-44 0,-140", SKColors.White, 11);
        easel.Shape("-11,-50! 11,-50! 9,14! -9,14!", Grip);
    }

    void Microphone()
    {
        easel.Shape("-9,30! 9,30! 12,-58! -12,-58!", Grip);
        easel.Fill("-9,-40! -3,-40! -3,-56! -11,-56!", White.Fade(0.5f));
        easel.Shape("-14,-58! 14,-58! 14,-66! -14,-66!", Accent);
        easel.Dot(0, -82, 21, Grip);
        easel.Dot(0, -82, 18.5f, new SKColor(0xC9, 0xCD, 0xDE));
        easel.Line("-15,-90 0,-84 15,-90", new SKColor(0x8B, 0x90, 0xAC), 2);
        easel.Line("-17,-80 0,-73 17,-80", new SKColor(0x8B, 0x90, 0xAC), 2);
        easel.Dot(-6, -90, 5, SKColors.White);
    }
}
