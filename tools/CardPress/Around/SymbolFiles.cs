/*
 * Lists the symbol pictures as sheets, each with a path, a size, a key and a drawing to run later.
 * All yields them lazily: orbs from the palettes once for all languages, then the badges of the
 * table and of the skills, once in English and once in Japanese. Orb has a fixed size, while Badge
 * must measure its caption first because the width belongs to the sheet.
 */
using SkiaSharp;
using VeskaTcg.Engine.Core;
using VeskaTcg.Tools.CardPress.Cards;
using VeskaTcg.Tools.CardPress.Lettering;
using VeskaTcg.Tools.CardPress.Scenes;

namespace VeskaTcg.Tools.CardPress.Around;

/// <summary>The card signs that the interface shows beside its texts: orbs for every language, badges with words for each.</summary>
static class SymbolFiles
{
    const string Root = "UI/CardSymbols/";
    const int Height = 96;

    /// <summary>
    /// A colour is written as alpha, red, green, blue. 0 is no paint here but the mark for the gold
    /// badge that Badge draws itself.
    /// </summary>
    static readonly (string Key, string En, string Ja, uint Color)[] Badges =
    [
        ("debut", "Debut", "Debut", 0xFF4FA3D8), ("1st", "1st", "1st", 0xFF3F7FD0), ("2nd", "2nd", "2nd", 0xFF5A55C4), ("spot", "Spot", "Spot", 0xFF7A8296),
        ("limited", "LIMITED", "LIMITED", 0), ("buzz", "Buzz", "Buzz", 0), ("extra", "Extra", "エクストラ", 0xFF3A3D58), ("baton_pass", "Baton Pass", "バトンパス", 0xFF4A6A88),
        ("tag_region", "#JP", "#JP", 0xFFD8505F), ("tag_gen3", "#Gen 3", "#3期生", 0xFF3F9A8A), ("tag_kemomimi", "#Kemomimi", "#ケモミミ", 0xFFB9743C),
    ];

    public static IEnumerable<Sheet> All()
    {
        foreach (var (color, palette) in Palette.Everything)
        {
            var name = color.ToString().ToLowerInvariant();
            yield return Orb($"cost_{name}", palette);
            // Colorless gets a cost orb but no cheer orb.
            if (color != CardColor.Colorless)
                yield return Orb($"cheer_orb_{name}", palette);
        }

        foreach (var (key, en, ja, colour) in Badges)
        {
            yield return Badge("en", key, en, colour);
            yield return Badge("ja", key, ja, colour);
        }

        foreach (var key in Symbols.SkillKeys)
        {
            yield return Badge("en", key, Symbols.Caption(key), (uint)Symbols.ColorOf(key));
            yield return Badge("ja", key, Symbols.Caption(key, japanese: true), (uint)Symbols.ColorOf(key));
        }
    }

    /// <summary>
    /// The radius of 62 around the middle at 64 leaves 2 pixels free on each side of the 128.
    /// </summary>
    static Sheet Orb(string key, Palette palette) => new(
        $"{Root}shared/{key}.png", 128, 128, PrintList.Key(key), (easel, _) => Symbols.Orb(easel, 64, 64, 62, palette));

    static Sheet Badge(string language, string key, string caption, uint colour)
    {
        // Used only to measure, and disposed when this method returns. The drawing below runs
        // later and must use the letterer it is handed.
        using var letterer = new Letterer();
        // This one is shown as a band across a card's whole text.
        var width = key == "limited" ? 13 * Height : (int)MathF.Ceiling(letterer.Width(caption, Weight.Heavy, Height * 0.62f) + (Height * 0.86f)) + 4;
        return new($"{Root}{language}/{key}.png", width, Height, PrintList.Key(key, caption), (easel, letters) =>
        {
            if (colour != 0)
            {
                Symbols.Pill(easel, letters, caption, 2, Height / 2f, Height - 6, new SKColor(colour));
                return;
            }

            using var pill = Backs.Box(3, 3, width - 3, Height - 3, Height / 2f);
            // The foil is made at least 200 wide, even for a badge that is narrower.
            using var gold = Foil.Gold(Math.Max(200, width), 70);
            easel.Fill(pill, gold);
            easel.Line(pill, SKColors.White, 5);
            letters.Draw(easel.Canvas, caption, width / 2f, (Height / 2f) + 20, Weight.Black, 56, new SKColor(0x5A, 0x32, 0x0A), SKTextAlign.Center);
        });
    }
}
