using VeskaTCG.Settings;

namespace VeskaTCG.Decks;

// The built-in decks come to the player's own once. Whoever deletes one is rid of it.
public static partial class DeckStorage
{
    const int RecipeBatch = 5;
    const int WebBatch = 1001;

    /// <summary>Adds the built-in decks that the player hasn't been given yet.</summary>
    public static void SeedRecipes()
    {
        if (WebDemo.Active)
        {
            SeedWeb();
            return;
        }
        if (Store.RecipesSeeded >= RecipeBatch) return;
        foreach (var recipe in DeckRecipes.All)
            if (recipe.Batch > Store.RecipesSeeded) AddOnce(recipe.Build());
        Store.RecipesSeeded = RecipeBatch;
        Flush();
    }

    static void SeedWeb()
    {
        var foreign = Store.Decks.RemoveAll(deck => deck.Id?.StartsWith(DeckRecipes.IdPrefix, StringComparison.Ordinal) == true
            && !WebDemo.RecipeIds.Contains(deck.Id[DeckRecipes.IdPrefix.Length..]));
        var added = 0;
        if (Store.RecipesSeeded != WebBatch)
        {
            added = WebDemo.Decks().Count(AddOnce);
            Store.RecipesSeeded = WebBatch;
        }
        if (foreign + added > 0) Flush();
    }

    static bool AddOnce(SavedDeck deck)
    {
        if (ById(deck.Id) is not null) return false;
        Store.Decks.Add(deck);
        return true;
    }
}
