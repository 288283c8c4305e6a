using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Platform;

public sealed class ServiceTests : Fresh, IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("platform-").FullName;

    string Settings => Path.Combine(folder, "own", "preferences.json");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Settings_are_there_again_after_a_restart()
    {
        var first = new Preferences(Settings);
        first.Set("volume", 0.25f);
        first.Set("mode", -2);
        first.Set("name", "Änne \"ミオ\"\n");
        first.Set("gone", 1);
        first.Remove("gone");
        first.Save();

        var second = new Preferences(Settings);
        Assert.Equal((0.25f, -2, "Änne \"ミオ\"\n"), (second.GetFloat("volume"), second.GetInt("mode"), second.GetText("name")));
        Assert.Equal((false, 7, "x"), (second.Has("gone"), second.GetInt("gone", 7), second.GetText("mode", "x")));
        Assert.Equal([Settings], Directory.GetFiles(Path.GetDirectoryName(Settings)!));
    }

    [Fact]
    public void One_program_at_a_time_works_in_a_folder()
    {
        using (FolderLock.Take(folder)) Assert.Null(FolderLock.Take(folder));
        using var next = FolderLock.Take(folder);
        Assert.NotNull(next);
    }

    [Fact]
    public void Damaged_settings_come_back_as_they_were_before_the_last_change()
    {
        var settings = new Preferences(Settings);
        foreach (var volume in new[] { 0.25f, 0.5f })
        {
            settings.Set("volume", volume);
            settings.Save();
        }
        File.WriteAllText(Settings, "");
        Assert.Equal(0.25f, new Preferences(Settings).GetFloat("volume"));
    }

    [Theory]
    [InlineData("{\"volume\": 0.5")]
    [InlineData("[1, 2]")]
    [InlineData("null")]
    [InlineData("")]
    [InlineData("{\"a\": 1, \"a\": 2}")]
    public void Damaged_settings_are_set_aside_and_replaced_by_defaults(string damaged)
    {
        SafeFile.Write(Settings, damaged);
        var settings = new Preferences(Settings);
        Assert.Equal(1, settings.GetFloat("volume", 1));
        Assert.Contains(Settings, Assert.Single(Errors));
        Assert.Equal(damaged, File.ReadAllText(Settings + ".damaged"));

        settings.Set("volume", 0.5f);
        settings.Save();
        Assert.Equal(0.5f, new Preferences(Settings).GetFloat("volume"));
    }

    [Fact]
    public void Secrets_are_kept_unreadable_and_only_for_this_device()
    {
        new ProtectedSecrets(folder, "device").Set("token", "tell nobody");
        Assert.Equal("tell nobody", new ProtectedSecrets(folder, "device").Get("token"));
        Assert.Null(new ProtectedSecrets(folder, "other device").Get("token"));
        foreach (var file in Directory.GetFiles(folder))
        {
            Assert.DoesNotContain("tell nobody", File.ReadAllText(file));
            if (!OperatingSystem.IsWindows())
                Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
        }
        new ProtectedSecrets(folder, "device").Set("token", null);
        Assert.Null(new ProtectedSecrets(folder, "device").Get("token"));
    }

    [Fact]
    public void What_a_crash_has_left_goes_with_the_next_file_and_opens_it_to_nobody()
    {
        File.WriteAllText(Path.Combine(folder, $"{Environment.CurrentManagedThreadId}.tmp"), "half a fi");
        new ProtectedSecrets(folder, "device").Set("token", "tell nobody");
        Assert.Equal(["secrets.json", "secrets.key"], Directory.GetFiles(folder).Select(Path.GetFileName).Order());
        if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Path.Combine(folder, "secrets.json")));
    }

    [Theory]
    [InlineData("secrets.json")]
    [InlineData("secrets.key")]
    public void Secrets_that_cannot_be_read_now_are_still_there_later(string locked)
    {
        new ProtectedSecrets(folder, "device").Set("token", "tell nobody");
        using (new FileStream(Path.Combine(folder, locked), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            var secrets = new ProtectedSecrets(folder, "device");
            Assert.Null(secrets.Get("token"));
            secrets.Set("token", "until the end");
            Assert.Equal("until the end", secrets.Get("token"));
        }
        Assert.Equal("tell nobody", new ProtectedSecrets(folder, "device").Get("token"));
    }

    [Theory]
    [InlineData("secrets.json")]
    [InlineData("secrets.key")]
    public void A_secret_that_the_disk_has_refused_is_written_at_the_end(string refused)
    {
        App.Begin();
        var place = Directory.CreateDirectory(Path.Combine(folder, refused));
        new ProtectedSecrets(folder, "device").Set("token", "tell nobody");
        place.Delete();
        App.Quit();
        Assert.Equal("tell nobody", new ProtectedSecrets(folder, "device").Get("token"));
    }

    [Theory]
    [InlineData("https://example.org/a?b=c&d", true)]
    [InlineData("HTTP://example.org", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("example.org", false)]
    [InlineData("--help", false)]
    [InlineData("/bin/sh", false)]
    [InlineData(null, false)]
    public void Only_whole_web_addresses_are_opened(string? address, bool opens)
    {
        var links = new LinkRecorder();
        App.Begin(new() { Links = links });
        Assert.Equal(opens, App.OpenLink(address));
        Assert.Equal(opens ? 1 : 0, links.Opened.Count);
    }

    [Fact]
    public void A_folder_is_shown_whatever_its_name_and_a_file_never()
    {
        var links = new LinkRecorder();
        App.Begin(new() { Links = links });
        var odd = Directory.CreateTempSubdirectory("a #1 %41 ");
        try
        {
            var program = Path.Combine(odd.FullName, "run.sh");
            File.WriteAllText(program, "");
            Assert.False(App.OpenFolder(program));
            Assert.True(App.OpenFolder(odd.FullName));
            Assert.Equal(odd.FullName, Assert.Single(links.Opened).LocalPath);
        }
        finally
        {
            odd.Delete(recursive: true);
        }
    }

    [Fact]
    public void Nothing_but_the_clocks_own_source_reads_the_systems_time()
    {
        var clocks = new Regex(@"DateTime(Offset)?\.(Utc)?(Now|Today)|Stopwatch|TickCount|TimeProvider|GetTimestamp|Thread\.Sleep|Task\.Delay");
        var platform = Path.Combine(Path.GetDirectoryName(Here())!, "..", "..", "platform");
        var readers = Directory.GetFiles(platform, "*.cs", SearchOption.AllDirectories)
            .Where(file => !file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}") && clocks.IsMatch(File.ReadAllText(file)))
            .Select(Path.GetFileName);
        Assert.Equal(["SystemTime.cs"], readers);

        static string Here([CallerFilePath] string path = "") => path;
    }
}
