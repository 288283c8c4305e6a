using VeskaTCG.Data;
using VeskaTCG.Decks;

namespace VeskaTCG.Settings;

/// <summary>Whether this is the smaller edition that runs in a web browser.</summary>
public static partial class WebDemo
{
    /// <summary>How many decks of the player's own it keeps.</summary>
    public const int MaxSavedDecks = 2;

    /// <summary>The built-in decks that come with it.</summary>
    public static readonly IReadOnlyList<string> RecipeIds = ["yelgravis", "benvora"];

    /// <summary>Shows the web edition on every machine.</summary>
    public static bool Force { get; set; }

    public static bool Active => Force || StreamingFiles.OnWeb;

    public static List<SavedDeck> Decks() => [.. DeckRecipes.All.Where(recipe => RecipeIds.Contains(recipe.Id)).Select(recipe => recipe.Build())];

    public static StarterDecks.Preset[] Opponents() => [.. DeckRecipes.AsPresets().Where(preset => RecipeIds.Contains(preset.Id))];
}
