using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTCG.Decks;

/// <summary>The complete decks that come with the game.</summary>
public static partial class DeckRecipes
{
    /// <summary>Begins the id of a deck made from a recipe, so that it is known again among the player's own.</summary>
    public const string IdPrefix = "recipe-";

    public static List<SavedDeck> BuildAll() => [.. All.Select(recipe => recipe.Build())];

    public static StarterDecks.Preset[] AsPresets() =>
    [
        .. All.Select(recipe => new StarterDecks.Preset { Id = recipe.Id, Name = recipe.Name, Fixed = recipe.Build, LiveNote = () => Describe(recipe) }),
    ];

    /// <summary>Says a deck's colour and its oshi, in the player's language.</summary>
    public static string Describe(Recipe recipe) =>
        Loc.T("deck.recipe_desc", CardCatalog.ByNumber(recipe.OshiCardNumber)?.Color is { } color ? ColorNames.Of(color) : "", recipe.OshiCardNumber);

    /// <summary>One deck, down to the last card.</summary>
    public sealed class Recipe(string id, string name, string oshi, int batch)
    {
        public string Id { get; } = id;
        public string Name { get; } = name;
        public string OshiCardNumber { get; } = oshi;

        /// <summary>With which delivery the deck came. A player gets each delivery once.</summary>
        public int Batch { get; } = batch;

        public (int Count, string Number)[] Cards { get; init; } = [];
        public (int Count, string Number)[] Cheers { get; init; } = [];

        /// <summary>The printings it shows in place of the normal ones.</summary>
        public (string Number, int Id)[] Arts { get; init; } = [];

        public SavedDeck Build()
        {
            var deck = new SavedDeck { Id = IdPrefix + Id, Name = Name, OshiCardNumber = OshiCardNumber, Cards = Copies(Cards), CheerCards = Copies(Cheers) };
            foreach (var (number, art) in Arts) deck.SetArt(number, CardCatalog.Variant(number, art));
            return deck;
        }

        static List<string> Copies((int Count, string Number)[] rows) => [.. rows.SelectMany(row => Enumerable.Repeat(row.Number, row.Count))];
    }
}
