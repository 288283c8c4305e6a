/*
 * Paints a small being around the origin of the easel it is given, either as a mascot with belly
 * and emblem or as a fan with a light stick. Both paint from back to front, ears first and face
 * after the body, so the order of the calls decides what covers what. They share Ears and Face,
 * and the seed settles which eyes are closed and, for a mascot of unknown kind, which ears it
 * wears.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Things;

/// <summary>Mascots and fans: small round beings that take ears, colours and emblem from the talent they love.</summary>
sealed class Creature(Easel easel, SKColor main, SKColor second, SKColor accent, string emblem, int seed)
{
    static readonly SKColor Dark = new(0x3A, 0x2A, 0x3A);
    static readonly string[] AllEars = ["cat", "rabbit", "bear", "fox", "bird", "dragon", "slime", "sheep"];

    public void Mascot(string ears)
    {
        // Kinds without ears of their own borrow those of a relative. Anything else, an empty name
        // too, goes by the seed: 10 % 8 is 2, a bear.
        var kind = ears switch
        {
            "cat" or "rabbit" or "bear" or "fox" or "sheep" or "bird" or "dragon" => ears,
            "wolf" or "dog" => "fox",
            "mouse" => "bear",
            "owl" => "bird",
            _ => AllEars[seed % AllEars.Length],
        };
        Ears(kind);
        easel.Shape("-70,70 -86,20 -66,-44 0,-66 66,-44 86,20 70,70 0,92", main);
        // The belly stays light: a second colour of 0.45 or darker gives way to a lightened main
        // one.
        easel.Fill("-46,74 -52,34 -26,10 0,4 26,10 52,34 46,74 0,86", second.Lightness() > 0.45f ? second : main.Light(2));
        easel.BothSides(() =>
        {
            easel.Shape("70,16 94,30 90,52 70,50", main);
            easel.Shape("14,84 44,80 48,96 14,98", main.Shade(0.6f));
        });
        // Eyes and mouth are dark, so a dark coat gets a pale patch under them, which must be
        // painted before Face.
        if (main.Lightness() < 0.55f)
            easel.Fill("-58,-4 -48,-34 -22,-42 0,-32! 22,-42 48,-34 58,-4 34,16 -34,16", new SKColor(0xFF, 0xF2, 0xE6));
        Face(-12);
        // The beak hides the mouth, which Face(-12) puts between -3 and 2, while the beak reaches
        // from -14 to 10.
        if (kind is "bird")
            easel.Shape("-13,-6! 0,-14 13,-6! 0,10", new SKColor(0xFF, 0xA2, 0x3A));
        easel.At(0, 50, 0.22f, 0, () => Emblems.Draw(easel, emblem, accent));
        easel.At(0, 16, 0.42f, 0, () => easel.BothSides(() => easel.Shape("2,0! 40,-26 46,22 2,8!", accent)));
        easel.Fill("-66,-26! -52,-46 -24,-58! -46,-44", SKColors.White.Fade(0.5f));
    }

    public void Fan(string ears)
    {
        // Names are taken as they stand here, without Mascot's relatives or its pick by seed: an
        // empty name means no ears.
        if (AllEars.Contains(ears))
            easel.At(0, 0, 0.86f, 0, () => Ears(ears));
        // The stick comes before the body, and the hand near the end, so that the hand closes over
        // the handle.
        easel.At(62, -4, 1, 20, () =>
        {
            easel.Glow(0, -50, 44, accent.Light(1).Fade(0.8f));
            easel.Shape("-7,-88 0,-93 7,-88 8,-16! -8,-16!", accent.Light(1.4f));
            easel.Shape("-9,-16! 9,-16! 8,26! -8,26!", Dark);
        });
        easel.Shape("-64,86 -70,20 -46,-48 0,-70 46,-48 70,20 64,86 0,96", main);
        easel.Shape("-46,8 -44,-26 0,-44 44,-26 46,8 0,30", new SKColor(0xFF, 0xEC, 0xDC));
        Face(-8);
        // A band that would be nearly white takes the accent, as for fans without an owner, whose
        // second colour is white.
        easel.Shape("-58,34! 58,34! 62,58! -62,58!", second.Lightness() > 0.9f ? accent : second);
        easel.At(0, 70, 0.17f, 0, () => Emblems.Draw(easel, emblem, SKColors.White));
        easel.Shape("50,10 72,2 78,20 60,32", main);
        easel.At(0, -62, 0.2f, 0, () => Emblems.Jewel(easel, emblem, accent));
    }

    void Face(float y)
    {
        easel.BothSides(() => easel.Glow(42, y + 15, 14, new SKColor(0xFF, 0x7A, 0x8A, 0xC0)));
        // Of every four seeds, remainder 0 closes both eyes, 1 closes just this one for a wink,
        // and 2 and 3 leave both open.
        Eye(27, y, closed: seed % 4 < 2);
        Eye(-27, y, closed: seed % 4 == 0);
        // The points are text with commas between x and y, so the numbers must not follow the
        // culture's own decimal comma. For y = -12 the mouth starts at -9,-3.
        easel.Line(FormattableString.Invariant($"-9,{y + 9} -4,{y + 14} 0,{y + 10} 4,{y + 14} 9,{y + 9}"), Dark, 3);
    }

    /// <summary>
    /// Eyes are painted one by one and not mirrored, so that one can wink and the light sits on the
    /// same side of both.
    /// </summary>
    void Eye(float x, float y, bool closed) => easel.At(x, y, 1, 0, () =>
    {
        if (closed)
        {
            easel.Line("-9,3 0,-5 9,3", Dark, 4);
            return;
        }

        easel.Oval(0, 0, 8, 10.5f, Dark);
        easel.Dot(-3, -4, 3.3f, SKColors.White);
    });

    /// <summary>
    /// Each case gives the ear of one side, and BothSides adds the other. The roots reach into the
    /// body, which the callers paint afterwards to cover them.
    /// </summary>
    void Ears(string kind)
    {
        var inside = new SKColor(0xFF, 0xC2, 0xC8);
        easel.BothSides(() =>
        {
            switch (kind)
            {
                case "cat":
                    easel.Shape("18,-50 46,-98! 74,-30", main);
                    easel.Fill("34,-52 48,-82! 62,-42", inside);
                    break;
                case "fox":
                    easel.Shape("16,-48 62,-112! 80,-22", main);
                    easel.Fill("36,-54 60,-92! 66,-40", SKColors.White);
                    break;
                case "rabbit":
                    easel.Shape("8,-54 14,-120 34,-140 52,-116 46,-46", main);
                    easel.Fill("20,-60 24,-112 34,-124 42,-108 36,-56", inside);
                    break;
                case "bear":
                    // Three discs, largest first: the 27 under the 24 leaves an outline of 3.
                    easel.Dot(54, -56, 27, main.Ink());
                    easel.Dot(54, -56, 24, main);
                    easel.Dot(54, -56, 13, inside);
                    break;
                case "sheep":
                    easel.Shape("58,-34 100,-40 108,-14! 66,-8", main.Shade(0.8f));
                    break;
                case "dragon":
                    easel.Shape("26,-52! 40,-92! 56,-40!", accent);
                    easel.Shape("74,-4! 122,-46! 116,0! 100,20! 76,26!", accent);
                    break;
                case "bird":
                    easel.Shape("0,-60 10,-98 28,-92! 16,-58", accent);
                    break;
                // The slime ends up here, with a small tuft at the middle of its head.
                default:
                    easel.Shape("0,-58! 4,-96 18,-100 16,-60", main);
                    break;
            }
        });
    }
}
