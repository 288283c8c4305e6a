/*
 * Overfills or damages the files behind DeckStorage and CardFavorites and checks what comes back.
 * A state is brought about by saving, by toggling or by writing straight to the path; then Reload
 * reads it again, and the lists in memory and the text on disk are compared. The mending is part
 * of Reload: it cuts surplus copies, drops null entries and sets an unreadable file aside.
 */
using VeskaTcg.Platform;
using VeskaTCG.Decks;

namespace VeskaTcg.Tests.Client.Decks;

/// <summary>What the player keeps outlives old rules and damaged files.</summary>
public sealed class DeckRepairTests
{
    const string Limited = "qSD01-004", Unlimited = "qSD20-002";

    [Fact]
    public void Decks_with_too_many_copies_are_mended_when_they_are_read()
    {
        var recipe = DeckRecipes.All[0].Build();
        DeckStorage.Save(new() { Id = "own", Cards = [.. Enumerable.Repeat(Limited, 6), "qSD01-005"] });
        DeckStorage.Save(new() { Id = "any", Cards = [.. Enumerable.Repeat(Unlimited, 9)] });
        DeckStorage.Save(new() { Id = recipe.Id, Name = "Mío", Cards = [.. Enumerable.Repeat(Limited, 5)] });

        DeckStorage.Reload();
        // Six copies and one other card become 4 + 1 = 5, while nine copies of the unlimited card
        // stay. A deck with a recipe's id gets the whole recipe back and not just four cards, but
        // keeps its own name.
        Assert.Equal([5, 9, recipe.Cards.Count], DeckStorage.All.Select(deck => deck.Cards.Count));
        Assert.Equal("Mío", DeckStorage.ById(recipe.Id)!.Name);
        Assert.Equal(0, DeckStorage.FixCopyLimits(DeckStorage.All));
        // Five copies in a row must be gone from the file too, so the mended decks were written
        // back.
        Assert.DoesNotContain($"\"{Limited}\",\n        \"{Limited}\",\n        \"{Limited}\",\n        \"{Limited}\",\n        \"{Limited}\"", File.ReadAllText(DeckStorage.Path).ReplaceLineEndings("\n"));
    }

    [Fact]
    public void Gaps_in_the_file_cost_no_deck()
    {
        File.WriteAllText(DeckStorage.Path, """{"Decks":[null,{"Id":"1","Name":"A","Cards":null,"CheerCards":["qY01-001",null],"Arts":[null]}]}""");
        DeckStorage.Reload();
        var deck = Assert.Single(DeckStorage.All);
        // A null list reads as empty and a null entry is dropped, which leaves no cards and one
        // cheer.
        Assert.Equal((0, 1), (deck.Cards.Count, deck.CheerCards.Count));
        Assert.NotNull(deck.PlayProblem());
        Assert.Equal("1", deck.Clone().Id);
    }

    [Fact]
    public void A_file_that_nobody_could_read_is_not_written_over()
    {
        File.WriteAllText(DeckStorage.Path, "{ half a fi");
        // There is no room to set it aside.
        Directory.CreateDirectory(DeckStorage.Path + ".damaged");
        DeckStorage.Reload();
        // Saving is refused as long as the unread text exists nowhere else.
        Assert.False(DeckStorage.Save(new() { Name = "Nuevo" }));
        Assert.Equal("{ half a fi", File.ReadAllText(DeckStorage.Path));

        Directory.Delete(DeckStorage.Path + ".damaged");
        DeckStorage.Reload();
        Assert.True(DeckStorage.Save(new() { Name = "Nuevo" }));
        Assert.Equal("{ half a fi", File.ReadAllText(DeckStorage.Path + ".damaged"));
    }

    [Fact]
    public void Favourites_are_kept_in_order_and_told_about()
    {
        var told = 0;
        CardFavorites.Changed += Count;
        Assert.True(CardFavorites.Toggle("qSD01-001"));
        Assert.True(CardFavorites.Toggle("qBP01-010"));
        Assert.True(CardFavorites.Toggle("qBP01-011"));
        Assert.False(CardFavorites.Toggle("qBP01-011"));
        Assert.False(CardFavorites.Toggle(""));
        CardFavorites.Changed -= Count;
        // Five toggles make four calls: the empty number marks nothing, so nothing is announced.
        Assert.Equal(4, told);

        CardFavorites.Reload();
        Assert.Equal(2, CardFavorites.Count);
        Assert.True(CardFavorites.Contains("qSD01-001"));
        var text = File.ReadAllText(CardFavorites.Path);
        // The file is ordered by card number, not by when a card was marked.
        Assert.True(text.IndexOf("qBP01-010", StringComparison.Ordinal) < text.IndexOf("qSD01-001", StringComparison.Ordinal));

        File.WriteAllText(CardFavorites.Path, "{");
        CardFavorites.Reload();
        // The backup is from before the last mark was taken back.
        Assert.Equal(3, CardFavorites.Count);
        Assert.Contains(Log.Lines, line => line.Text.StartsWith("[CardFavorites] No se pudo leer ", StringComparison.Ordinal));

        void Count() => told++;
    }
}
