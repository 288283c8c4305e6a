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

    /// <summary>Starts the program anew with the game's own cards, read again only if another test has left some of its own.</summary>
    public static void BeginWithAllCards()
    {
        const int AtLeast = 500;
        Begin(new());
        if (CardCatalog.All.Count < AtLeast) CardCatalog.Reload();
        if (ArtsData.LoadedCards < AtLeast) ArtsData.Reload();
    }

    public void Dispose()
    {
        Begin(new());
        CardTextJa.Reload();
        Directory.Delete(Folder, recursive: true);
    }
}
