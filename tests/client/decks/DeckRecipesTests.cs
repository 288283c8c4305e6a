/*
 * Checks the ready-made decks of the client. Recipes must build into playable decks and be seeded
 * into DeckStorage once, without bringing back one the player has deleted. StarterDecks hands out
 * the same built deck for a preset until Forget is called, and the test decks must keep to four
 * copies of a card with enough debuts among them.
 */
using VeskaTCG.Data;
using VeskaTCG.Decks;

namespace VeskaTcg.Tests.Client.Decks;

public sealed class DeckRecipesTests
{
    [Fact]
    public void Every_built_in_deck_can_be_played()
    {
        Assert.Equal(24, DeckRecipes.All.Count);
        // Failing decks are listed as id and problem, so a failure names the deck and its reason
        // and not just a count.
        Assert.Empty(DeckRecipes.BuildAll().Where(deck => deck.PlayProblem() is not null).Select(deck => $"{deck.Id}: {deck.PlayProblem()}"));
    }

    [Fact]
    public void A_recipe_makes_its_deck_down_to_the_chosen_pictures()
    {
        var deck = DeckRecipes.All[0].Build();

        Assert.Equal(("recipe-benvora", "qSD20-001"), (deck.Id, deck.OshiCardNumber));
        Assert.Equal(["qSD20-002", "qSD20-002", "qSD20-002", "qSD20-002", "qSD20-002", "qSD20-003"], deck.Cards.Take(6));
        Assert.Equal((15, 5), (deck.CheerCopiesOf("qY03-001"), deck.CheerCopiesOf("qY04-001")));
        // Two builds share no card list, so changing one built deck cannot alter the next.
        Assert.NotSame(deck.Cards, DeckRecipes.All[0].Build().Cards);
    }

    [Fact]
    public void Built_in_decks_come_once_and_a_deleted_one_stays_away()
    {
        DeckStorage.SeedRecipes();
        Assert.Equal(24, DeckStorage.All.Count);

        DeckStorage.Delete("recipe-amrisel");
        DeckStorage.Reload();
        // The second seeding must still know of the deletion after a reload: 24 less one leaves
        // 23.
        DeckStorage.SeedRecipes();
        Assert.Equal(23, DeckStorage.All.Count);
    }

    [Fact]
    public void A_preset_keeps_its_deck_until_it_is_forgotten()
    {
        var preset = StarterDecks.PlayerPresets.First(preset => preset.Id == "me_fastrova");
        var deck = StarterDecks.Build(preset)!;
        Assert.Same(deck, StarterDecks.Build(preset));

        StarterDecks.Forget(preset.Id);
        var again = StarterDecks.Build(preset)!;
        Assert.NotSame(deck, again);
        Assert.Equal(deck.Cards, again.Cards);
    }

    [Theory]
    [InlineData("test-a", 50, 20)]
    [InlineData("test-b", 50, 20)]
    public void Test_decks_hold_their_core_and_debuts_enough(string id, int cards, int cheers)
    {
        var deck = StarterDecks.Build(StarterDecks.Testing.First(preset => preset.Id == id))!;

        Assert.Equal((cards, cheers), (deck.Cards.Count, deck.CheerCards.Count));
        Assert.All(deck.Cards.Distinct(), number => Assert.InRange(deck.CopiesOf(number), 1, 4));
        Assert.True(deck.Cards.Count(number => CardCatalog.ByNumber(number)!.BloomLevel == Engine.Core.BloomLevel.Debut) >= 16);
    }
}
