/*
 * Derives a whole recipe from nothing but a name: Stranger hashes it to one number and picks an
 * entry from each table with that number.
 */
using SkiaSharp;

namespace VeskaTcg.Tools.CardPress.Talents;

/// <summary>People without a recipe of their own: staff, and talents nobody has described yet. The same name gives the same face.</summary>
static class Extras
{
    static readonly string[] Backs = ["short", "bob", "ponytail", "long", "buns", "wolf"];
    static readonly string[] Fringes = ["classic", "swept", "curtain", "airy", "middle"];
    static readonly uint[] Hairs = [0xFF4A3A3A, 0xFF6E4A36, 0xFF2E3048, 0xFF9A6A44, 0xFF7A3F3A, 0xFF5A5F78];
    static readonly uint[] Eyes = [0xFF7A5A3A, 0xFF4A7A5A, 0xFF4A6A9A, 0xFF8A5A4A];

    static readonly string[] Cuts = ["blazer", "hoodie", "vest", "knit", "jacket"];
    static readonly uint[] Cloths = [0xFF4A5068, 0xFF3F8A7A, 0xFFC8604A, 0xFFE0B050, 0xFF5A7CC8, 0xFF9A6AA8, 0xFFE890A0];

    public static Recipe Stranger(string name)
    {
        // Hashed by hand because string.GetHashCode differs between runs. The mask clears the sign
        // bit, so the remainders below stay valid indexes.
        var seed = name.Aggregate(17, (sum, letter) => unchecked((sum * 31) + letter)) & 0x7FFFFFFF;
        // Dividing by a different number first keeps the picks from moving in step. "A" gives 17 *
        // 31 + 65 = 592: 592 % 6 = 4 is "buns", 592 / 7 % 5 = 4 is "middle". Resizing a table
        // changes existing faces.
        return new Recipe
        {
            Name = name,
            Hair = new(Backs[seed % Backs.Length], Fringes[seed / 7 % Fringes.Length], "jaw", new SKColor(Hairs[seed / 11 % Hairs.Length])),
            Eyes = new("round", new SKColor(Eyes[seed / 13 % Eyes.Length])),
            Outfit = new(Cuts[seed / 17 % Cuts.Length], new SKColor(Cloths[seed / 19 % Cloths.Length]), SKColors.White, new SKColor(0xC0, 0x48, 0x50)),
            Wears = seed % 3 == 0 ? ["glasses #3A3F5A"] : [],
            Temper = "gentle",
        };
    }
}
