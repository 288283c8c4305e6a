namespace VeskaTCG.Decks;

/// <summary>A deck as the deck site publishes it.</summary>
public sealed class DeckSiteDeck
{
    public string? code { get; set; }
    public string? title { get; set; }
    public string? host { get; set; }
    public List<DeckSiteCard?>? oshi { get; set; }
    public List<DeckSiteCard?>? main { get; set; }
    public List<DeckSiteCard?>? cheers { get; set; }
}
