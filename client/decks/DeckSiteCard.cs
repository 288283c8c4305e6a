namespace VeskaTCG.Decks;

/// <summary>One row of a deck that was published on the deck site.</summary>
public sealed class DeckSiteCard
{
    public string? number { get; set; }
    public int count { get; set; }

    /// <summary>The rarity of the printing that the player used.</summary>
    public string? rare { get; set; }
}
