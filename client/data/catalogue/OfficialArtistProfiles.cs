namespace VeskaTCG.Data;

/// <summary>The pages of the artists who have one. All pictures of this edition come from our own press, which has none.</summary>
public static class OfficialArtistProfiles
{
    static readonly Dictionary<string, string> profiles = new(StringComparer.Ordinal);

    public static string? Find(string? name) => name is null ? null : profiles.GetValueOrDefault(name);
}
