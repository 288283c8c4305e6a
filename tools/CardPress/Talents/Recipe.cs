using SkiaSharp;

namespace VeskaTcg.Tools.CardPress.Talents;

/// <summary>What makes a talent herself on every card: hair, eyes, ears, what she wears, and her emblem.</summary>
sealed record Recipe
{
    public required string Name { get; init; }
    public HairRecipe Hair { get; init; } = new("bob", "classic", "jaw", new SKColor(0x8A, 0x6A, 0x5A));
    public EyeRecipe Eyes { get; init; } = new("round", new SKColor(0x7A, 0x5A, 0x4A));
    public OutfitRecipe Outfit { get; init; } = new("blazer", new SKColor(0x4A, 0x50, 0x68), SKColors.White, new SKColor(0xC0, 0x48, 0x50));
    public string Skin { get; init; } = "fair";
    public string Ears { get; init; } = "";
    public string Horns { get; init; } = "";

    /// <summary>Hats, ribbons, pins and the like, each "kind" or "kind #colour".</summary>
    public string[] Wears { get; init; } = [];
    public string Emblem { get; init; } = "star";

    /// <summary>Chooses the looks she shows: cheerful, gentle, cool, sly, proud, fierce, shy or sleepy.</summary>
    public string Temper { get; init; } = "cheerful";

    /// <summary>The two talents behind a name they share.</summary>
    public string[] Pair { get; init; } = [];
}

sealed record HairRecipe(string Back, string Fringe, string Sides, SKColor Color, SKColor? Tips = null, SKColor? Streak = null, bool Ahoge = false);

sealed record EyeRecipe(string Shape, SKColor Color, SKColor? Other = null);

sealed record OutfitRecipe(string Cut, SKColor Main, SKColor Second, SKColor Accent);
