using System.Text.Json;
using System.Text.Json.Serialization;
using VeskaTcg.Platform;

namespace VeskaTCG.Data;

/// <summary>Where artists can be found, as "artists.json" says. All pictures of this edition come from our own press, which has no page.</summary>
sealed class ArtistList
{
    static readonly JsonSerializerOptions Form = new(JsonSerializerDefaults.Web)
    {
        Converters = { new JsonStringEnumConverter() },
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
    };

    /// <summary>The address of one profile, by the artist's name as the cards print it.</summary>
    public Dictionary<string, string> Profiles { get; init; } = [];

    /// <summary>Those with a list of links of their own.</summary>
    public List<Artist> Artists { get; init; } = [];

    public static ArtistList Read()
    {
        var path = Path.Combine(App.Folders.Content, "artists.json");
        try
        {
            return (StreamingFiles.Exists(path) ? JsonSerializer.Deserialize<ArtistList>(StreamingFiles.ReadAllText(path), Form) : null) ?? new();
        }
        catch (Exception failure) when (failure is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Warning($"[ArtworkCredits] {path} can't be read: {failure.Message}");
            return new();
        }
    }

    /// <param name="Latin">A credit may give it after the name and " / ".</param>
    public sealed record Artist(string Name, List<ArtworkCredits.SocialLink> Links, string? Latin = null);
}
