/*
 * Checks where StreamingFiles finds the game's content on a phone, on the web and for sound
 * addresses. The file tests first lay out a folder with GameFiles, then call GameFiles.Begin with
 * the device and folders in question, and only then read.
 */
using System.IO.Compression;
using System.Text;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTcg.Tests.Client;

public sealed class StreamingFilesTests
{
    [Fact]
    public void A_phone_reads_the_files_out_of_its_package()
    {
        var files = new GameFiles();
        var package = Path.Combine(files.Folder, "game.apk");
        // The archive's directory is written on disposal, so the block must end before anything
        // reads the package.
        using (var zip = ZipFile.Open(package, ZipArchiveMode.Create))
        {
            using var text = zip.CreateEntry("assets/Lang/es.txt").Open();
            text.Write([0xEF, 0xBB, 0xBF, .. "uno\r\ndos\n"u8]);
        }
        var root = $"jar:file://{package}!/assets";
        GameFiles.Begin(new() { Folders = new(files.Folder, root), Device = new(PlatformKind.Phone, "", "") });

        // The byte order mark is dropped, backslashes work as separators, both line endings count,
        // and the last one leaves an empty line.
        Assert.Equal(["uno", "dos", ""], StreamingFiles.ReadAllLines(root + @"\Lang\es.txt"));
        // Bytes come unchanged: 3 for the mark, 5 for the first line and 4 for the second.
        Assert.Equal(12, StreamingFiles.ReadAllBytes(root + "/Lang/es.txt").Length);
        Assert.True(StreamingFiles.Exists(root + "/Lang/es.txt"));
        Assert.False(StreamingFiles.Exists(root + "/Lang/en.txt"));
        Assert.Equal("No esta en el APK", Assert.Throws<FileNotFoundException>(() => StreamingFiles.OpenRead(root + "/cards.json")).Message);
    }

    [Fact]
    public void A_package_that_cannot_be_opened_is_tried_once()
    {
        var files = new GameFiles(("game.apk", "no zip"));
        var root = $"jar:file://{files.Folder}/game.apk!/assets";
        GameFiles.Begin(new() { Folders = new(files.Folder, root), Device = new(PlatformKind.Phone, "", "") });

        Assert.False(StreamingFiles.Exists(root + "/cards.json"));
        // Another attempt at opening the package would log a second line.
        Assert.Single(Log.Lines, line => line.Text.StartsWith("[StreamingFiles] No se pudo abrir el APK "));
    }

    [Fact]
    public void The_web_edition_reads_what_is_compiled_into_it()
    {
        var files = new GameFiles(("cards.json", "a file on the disk"));
        var before = BuiltInAssets.Source;
        // The index pairs a path with an asset name, split by a tab. One line has no tab, and
        // lost.txt names an asset that doesn't exist.
        var assets = new Dictionary<string, string> { ["WebDemo/_index"] = "cards.json\tcards_json\r\nbroken line\nlost.txt\tlost_txt", ["WebDemo/cards_json"] = "[]" };
        try
        {
            // Set before Begin, so that the program starts with these assets.
            BuiltInAssets.Source = name => assets.TryGetValue(name, out var text) ? new MemoryStream(Encoding.UTF8.GetBytes(text)) : null;
            GameFiles.Begin(new() { Folders = new(files.Folder, files.Folder), Device = new(PlatformKind.Web, "", "") });

            // The file on the disk has the same name but other text, so this tells the two sources
            // apart.
            Assert.Equal("[]", StreamingFiles.ReadAllText(Path.Combine(files.Folder, "cards.json")));
            Assert.False(StreamingFiles.Exists(Path.Combine(files.Folder, "other.json")));
            // The exception names the file asked for, not the asset behind it.
            Assert.Equal("lost.txt", Assert.Throws<FileNotFoundException>(() => StreamingFiles.ReadAllText(Path.Combine(files.Folder, "lost.txt"))).FileName);
        }
        finally
        {
            // The source is static and would otherwise reach later tests.
            BuiltInAssets.Source = before;
        }
    }

    /// <summary>
    /// A drive letter needs a third slash, which a rooted path brings along; what already is an
    /// address stays as it is.
    /// </summary>
    [Theory]
    [InlineData(@"C:\Game\Data\x.ogg", "file:///C:/Game/Data/x.ogg")]
    [InlineData("/game/x.ogg", "file:///game/x.ogg")]
    [InlineData("jar:file:///game.apk!/assets/x.ogg", "jar:file:///game.apk!/assets/x.ogg")]
    [InlineData("https://example.org/x.ogg", "https://example.org/x.ogg")]
    [InlineData("", "")]
    public void Sounds_are_streamed_from_an_address(string path, string url) => Assert.Equal(url, StreamingFiles.Url(path));
}
