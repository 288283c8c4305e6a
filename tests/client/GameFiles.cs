using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTcg.Tests.Client;

/// <summary>A content folder of a test's own, in place of the one that comes with the game.</summary>
public sealed class GameFiles
{
    public GameFiles(params (string Path, string Text)[] files)
    {
        foreach (var (path, text) in files)
            Write(path, System.Text.Encoding.UTF8.GetBytes(text));
        Begin(new() { Folders = new(Folder, Folder) });
        CardTextJa.Reload();
    }

    public string Folder { get; } = Directory.CreateTempSubdirectory("veska-").FullName;

    public void Write(string path, byte[] bytes)
    {
        var file = Path.Combine(Folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, bytes);
    }

    /// <summary>Starts the program anew with nothing read yet.</summary>
    public static void Begin(Services services)
    {
        App.Begin(services);
        StreamingFiles.Capture();
        ArtCache.Reset();
        ChoiceText.Reload();
        Loc.Reload();
        Loc.Use(Lang.Es, remember: false);
    }

    /// <summary>Starts the program anew with the game's own content.</summary>
    public static void BeginWithAllCards() => Begin(new());
}
