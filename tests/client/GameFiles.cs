using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTcg.Tests.Client;

/// <summary>A content folder of a test's own, in place of the one that comes with the game.</summary>
public sealed class GameFiles : IDisposable
{
    public GameFiles(params (string Path, string Text)[] files)
    {
        foreach (var (path, text) in files)
        {
            var file = Path.Combine(Folder, path);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, text);
        }
        Begin(new() { Folders = new(Folder, Folder) });
    }

    public string Folder { get; } = Directory.CreateTempSubdirectory("veska-").FullName;

    /// <summary>Starts the program anew with nothing read yet.</summary>
    public static void Begin(Services services)
    {
        App.Begin(services);
        StreamingFiles.Capture();
        ChoiceText.Reload();
        Loc.Reload();
        Loc.Use(Lang.Es, remember: false);
    }

    public void Dispose()
    {
        Begin(new());
        Directory.Delete(Folder, recursive: true);
    }
}
