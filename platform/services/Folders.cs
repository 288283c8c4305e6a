namespace VeskaTcg.Platform;

/// <summary>Where the player's own files are, and where those that came with the game.</summary>
/// <param name="Data">Ours to write: settings, decks, replays.</param>
/// <param name="Content">Read only: pictures, texts, sounds.</param>
public sealed record Folders(string Data, string Content)
{
    /// <summary>The usual places: the user's own folder for programs' data, and the content beside the program.</summary>
    public static Folders For(string program) => new(
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), program),
        Path.Combine(AppContext.BaseDirectory, "content"));
}
