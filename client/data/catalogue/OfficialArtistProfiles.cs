namespace VeskaTCG.Data;

/// <summary>The profile pages of the artists who have one.</summary>
public static class OfficialArtistProfiles
{
    public static string? Find(string? name) => name is null ? null : ArtistList.Read().Profiles.GetValueOrDefault(name);
}
