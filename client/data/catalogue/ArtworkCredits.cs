using VeskaTcg.Engine.Core;

namespace VeskaTCG.Data;

/// <summary>Who drew a picture, and where to find more of theirs.</summary>
public static class ArtworkCredits
{
    /// <summary>The sleeves are drawn by the program that draws the cards.</summary>
    internal const string OwnPress = "VeskaTCG Card Press";

    public static Credit ForCard(CardDefinition? card) => ForArtist(card?.Illustrator);

    public static Credit ForImage(string? path) =>
        ForArtist(string.IsNullOrEmpty(path) ? null : Sleeves.All.FirstOrDefault(sleeve => sleeve.ImagePath == path)?.Artist);

    public static Credit ForArtist(string? name)
    {
        name = name?.Trim();
        if (string.IsNullOrEmpty(name)) return new(null, []);
        if (ArtistList.Read().Artists.Find(artist => name == artist.Name || name == $"{artist.Name} / {artist.Latin}") is { } listed) return new(name, listed.Links);
        return new(name, OfficialArtistProfiles.Find(name) is { } profile ? [new(Network.X, profile)] : []);
    }

    public enum Network { X, Portfolio, Website }

    public sealed record SocialLink(Network Kind, string Url);

    public sealed record Credit(string? Name, IReadOnlyList<SocialLink> Links);
}
