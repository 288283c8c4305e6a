/*
 * Holds one fixed set of paints and a sign for each card colour, in a table built once and shared
 * by all callers. Both forms of Of read from it, one by the enum value and one by its name, and
 * Everything lists it whole, which SymbolFiles uses to make its orbs.
 */
using SkiaSharp;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tools.CardPress.Cards;

/// <summary>The paints that belong to one of the game's colours.</summary>
sealed record Palette(SKColor Main, SKColor Deep, SKColor Pale, SKColor Glow, string Sign)
{
    /// <summary>
    /// A colour of the game needs an entry here, or looking it up throws. White's main paint is a
    /// greyish blue, and only its glow is pure white.
    /// </summary>
    static readonly Dictionary<CardColor, Palette> All = new()
    {
        [CardColor.White] = new(new(0xA9, 0xB8, 0xD6), new(0x3E, 0x4C, 0x70), new(0xF3, 0xF6, 0xFC), new(0xFF, 0xFF, 0xFF), "spark"),
        [CardColor.Green] = new(new(0x2F, 0xA8, 0x68), new(0x12, 0x4E, 0x38), new(0xEC, 0xF8, 0xEF), new(0xB9, 0xF2, 0xBE), "leaf"),
        [CardColor.Red] = new(new(0xE2, 0x43, 0x4F), new(0x6E, 0x16, 0x2A), new(0xFD, 0xEF, 0xEC), new(0xFF, 0xC4, 0xA8), "flame"),
        [CardColor.Blue] = new(new(0x3C, 0x84, 0xE4), new(0x15, 0x35, 0x74), new(0xEC, 0xF4, 0xFE), new(0xB4, 0xE4, 0xFF), "drop"),
        [CardColor.Purple] = new(new(0x92, 0x5A, 0xD6), new(0x41, 0x1F, 0x72), new(0xF5, 0xEE, 0xFC), new(0xE6, 0xC4, 0xFF), "moon"),
        [CardColor.Yellow] = new(new(0xF2, 0xB4, 0x22), new(0x6E, 0x42, 0x08), new(0xFE, 0xF8, 0xE4), new(0xFF, 0xF0, 0xA6), "sun"),
        [CardColor.Colorless] = new(new(0x8E, 0x95, 0xA8), new(0x34, 0x39, 0x4A), new(0xF3, 0xF4, 0xF7), new(0xE4, 0xE8, 0xF0), "diamond"),
    };

    /// <summary>The other half of a card of two colours.</summary>
    public SKColor SecondMain(PrintedCard card) => Of(card.SecondColor).Main;

    public static Palette Of(CardColor color) => All[color];

    /// <summary>
    /// The name must match in upper and lower case: "Red" is found, while "red", an empty text or
    /// null gives the paints of Colorless.
    /// </summary>
    public static Palette Of(string colorName) => Enum.TryParse<CardColor>(colorName, out var color) ? All[color] : All[CardColor.Colorless];

    public static IEnumerable<(CardColor Color, Palette Palette)> Everything => All.Select(entry => (entry.Key, entry.Value));
}
