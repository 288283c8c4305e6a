using System.Security.Cryptography;
using VeskaTcg.Platform;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Client.Online;

public sealed class UpdateTests : IDisposable
{
    const int Mebibyte = 1024 * 1024;

    readonly ThemeServer server = new();
    readonly string folder = Directory.CreateTempSubdirectory("veska-update-").FullName;

    public UpdateTests() => GameFiles.Begin(new());

    public void Dispose()
    {
        server.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData("C:\\O'Brien", "'C:\\O''Brien'")]
    [InlineData("C:\\Ann’s; calc", "'C:\\Ann’’s; calc'")]
    [InlineData("$(calc)\"", "'$(calc)\"'")]
    [InlineData(null, "''")]
    public void Paths_are_literal_to_the_script(string? path, string quoted) => Assert.Equal(quoted, UpdatePlan.Quote(path));

    [Fact]
    public void The_script_names_every_path_as_a_literal_only()
    {
        var script = UpdatePlan.Script(42, "a'b.zip", "c'd", "e'f.exe");
        Assert.Contains("Wait-Process -Id 42 ", script);
        foreach (var (path, times) in new[] { ("a'b.zip", 2), ("c'd", 1), ("e'f.exe", 2) })
        {
            Assert.Equal(times, script.Split(UpdatePlan.Quote(path)).Length - 1);
            Assert.DoesNotContain(path, script);
        }
    }

    [Theory]
    [InlineData("https://a.example/files/page", "1.4.2", "https://a.example/files/QRX-1.4.2.apk")]
    [InlineData("https://a.example/files/page", "", "https://a.example/files/page")]
    [InlineData("page", "1.4.2", "page")]
    [InlineData(null, "1.4.2", null)]
    public void A_phones_package_lies_beside_its_page(string? page, string latest, string? package) => Assert.Equal(package, UpdatePlan.AndroidDownload(page, latest));

    [Fact]
    public void What_cant_install_itself_opens_the_page()
    {
        Assert.False(UpdatePlan.CanInstall);
        var offer = GateResult.Allowed() with { UpdateAvailable = true, PackageUrl = "https://a.example/a.zip", DownloadUrl = "https://a.example/" };
        Assert.Equal(UpdateAction.OpenBrowser, UpdatePlan.Decide(offer));
        Assert.Equal(UpdateAction.None, UpdatePlan.Decide(offer with { DownloadUrl = "" }));
        Assert.Equal(UpdateAction.None, UpdatePlan.Decide(offer with { UpdateAvailable = false }));
    }

    // How large the package is, which digest was announced, and what comes of it.
    [Theory]
    [InlineData(Mebibyte, "right", "")]
    [InlineData(Mebibyte, "wrong", "update.bad_hash")]
    [InlineData(Mebibyte, "none", "update.bad_hash")]
    [InlineData(Mebibyte - 1, "right", "update.bad_package")]
    [InlineData(0, "right", "update.download_failed")]
    public void Only_the_announced_package_is_kept(int size, string announced, string problem)
    {
        var package = new byte[size];
        if (size > 0) server.Offer("Game", package);
        var digest = announced switch { "right" => $" {Convert.ToHexString(SHA256.HashData(package))} ", "wrong" => new('0', 64), _ => null };
        var file = Path.Combine(folder, "package.zip");
        var ended = new Node("Host").StartRoutine(Updater.Fetch($"{server.Address}{ThemePacks.Platform}/Game.bundle", digest, file));
        Frames.Until(() => !ended.IsRunning);
        Assert.Equal((problem, problem == ""), (Updater.Problem, File.Exists(file)));
    }

    [Fact]
    public void Cleaning_up_touches_only_what_the_game_has_brought()
    {
        foreach (var path in new[] { "game.exe", "old.dll", "notes.txt", "Data/a.bin", "Data/old/b.bin", "Mine/save.dll" })
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(folder, path))!);
            File.WriteAllText(Path.Combine(folder, path), "12345");
        }
        Assert.Equal((0, 0L), InstallCleanup.Clean(folder, ["", "../x", "./x", "/Mine/x", "C:/x"]));
        Assert.Equal((2, 10L), InstallCleanup.Clean(folder, ["GAME.exe", "Data\\a.bin"]));
        Assert.Equal(["Data/a.bin", "Mine/save.dll", "game.exe", "notes.txt"],
            Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Select(path => Path.GetRelativePath(folder, path).Replace('\\', '/')).Order(StringComparer.Ordinal));
        Assert.False(Directory.Exists(Path.Combine(folder, "Data", "old")));
    }
}
