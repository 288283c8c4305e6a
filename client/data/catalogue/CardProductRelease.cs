namespace VeskaTCG.Data;

/// <summary>A product of the release calendar and the card sets in it.</summary>
public sealed class CardProductRelease(string productId, DateTime? releaseDate, params string[] sets)
{
    public string ProductId { get; } = productId;
    public DateTime? ReleaseDate { get; } = releaseDate?.Date;
    public string[] Sets { get; } = sets;
}
