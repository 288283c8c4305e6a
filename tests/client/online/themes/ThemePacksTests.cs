/*
 * Follows theme packs from the catalog of a local ThemeServer through download, checking and cache
 * to the pictures and texts read from them. The constructor writes the server's address into the
 * game's configuration and then calls Restart, which resets the static stores but keeps files and
 * settings. Downloads finish over several frames, so the tests wait with Frames.Until. What the
 * server offers has to be set before the download or the restart that should see it.
 */
using System.Buffers.Binary;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Client.Online;

public sealed class ThemePacksTests : IDisposable
{
    const string Key = "KrosivelVela";

    readonly ThemeServer server = new();
    readonly GameFiles files;

    public ThemePacksTests()
    {
        files = new(("UI/ThemeDownloads/config.json", $$"""{"baseUrl":"{{server.Address}}"}"""));
        Restart();
    }

    static string Installed => Path.Combine(ThemePacks.CacheRoot, Key + ".bundle");

    public void Dispose() => server.Dispose();

    /// <summary>
    /// Spaces and apostrophes drop out, the plus sign comes out as "Rand", capitals stay as they
    /// are, and no name gives an empty key.
    /// </summary>
    [Theory]
    [InlineData("Krosivel Tesk'avel", "KrosivelTeskavel")]
    [InlineData("Kravmo+ Helmuvras", "KravmoRandHelmuvras")]
    [InlineData("AMRISEL", "AMRISEL")]
    [InlineData(null, "")]
    public void Themes_are_named_after_talents(string? name, string key) => Assert.Equal(key, ThemePacks.KeyFor(name));

    [Theory]
    [InlineData("a.bundle", 64, 1, true)]
    [InlineData("../a.bundle", 64, 1, false)]
    [InlineData("..\\a.bundle", 64, 1, false)]
    [InlineData("c:a.bundle", 64, 1, false)]
    [InlineData("a.exe", 64, 1, false)]
    [InlineData("a.bundle", 63, 1, false)]
    [InlineData("a.bundle", 64, 0, false)]
    public void An_entry_that_cant_be_trusted_is_not_offered_but_still_listed(string file, int digits, long bytes, bool offered)
    {
        // Each refused row breaks one condition: a plain file name, the ending .bundle, 64 digits
        // of SHA-256, or a size above zero. Such an entry is not found but not retired either;
        // only a key that is missing from the list, like "B", counts as retired.
        var catalog = new ThemePacks.Catalog { schema = 1, platform = ThemePacks.Platform, themes = [new() { key = "A", file = file, sha256 = new('0', digits), bytes = bytes }] };
        Assert.Equal((offered, false, true), (ThemePacks.Find(catalog, "A") is not null, ThemePacks.Retired(catalog, "A"), ThemePacks.Retired(catalog, "B")));
        // A catalog of another schema says nothing about its themes, so it must not make an
        // installed one count as retired.
        catalog.schema = 2;
        Assert.Equal((false, false), (ThemePacks.Find(catalog, "A") is not null, ThemePacks.Retired(catalog, "B")));
    }

    [Fact]
    public void A_theme_that_the_disk_has_damaged_lacks_only_what_is_broken()
    {
        var path = Path.Combine(files.Folder, "damaged.bundle");
        // Pack puts the picture first, so its packed bytes start at 30 + 16 = 46. Overwriting
        // eight of them spoils that picture alone; the directory at the end of the zip stays
        // whole, so the pack still opens.
        var whole = ThemeServer.Pack(("list.json", "{}"u8.ToArray()));
        // Behind the 30 bytes of its head and its name, a file's packed bytes begin.
        whole.AsSpan(30 + "card_outline.png".Length, 8).Fill(0xFF);
        File.WriteAllBytes(path, whole);
        using var pack = ThemePack.Open(path)!;
        Assert.Equal((null, "{}"), (pack.Text("card_outline.png"), pack.Text("list.json")));
    }

    // A file of a few bytes may hold a picture that fills the memory, and so may several together.
    [Theory]
    [InlineData(400, 300, true, true)]
    [InlineData(5_000, 4_000, true, false)]
    [InlineData(20_000, 20_000, false, false)]
    public void A_theme_shows_no_more_pixels_than_the_memory_can_take(int width, int height, bool first, bool second)
    {
        var path = Path.Combine(files.Folder, "large.bundle");
        File.WriteAllBytes(path, ThemeServer.Pack(("a.png", Black(width, height)), ("b.png", Black(width, height))));
        using var pack = ThemePack.Open(path)!;
        // Pictures of one pack draw on a common allowance: 20 million pixels pass once, but a
        // second 20 million don't, and 400 million fail by themselves.
        Assert.Equal((first, second), (pack.Sprite("a.png") is not null, pack.Sprite("b.png") is not null));
        // A refused picture must not use up the allowance, so a small one still loads after it.
        Assert.NotNull(pack.Sprite("card_outline.png"));
    }

    [Fact]
    public void A_theme_is_downloaded_once_and_belongs_to_the_player_who_asked()
    {
        server.Offer(Key, ThemeServer.Pack(("Sections/manifest.json", "{}"u8.ToArray())));
        Assert.Equal((true, ""), Download());
        Assert.NotNull(ThemePacks.Load(Key, "Card_Outline.png"));
        Assert.Equal("{}", ThemePacks.LoadText(Key, "Sections/manifest.json"));
        Assert.Equal([Installed, Installed + ".sha256"], Directory.GetFiles(ThemePacks.CacheRoot).Order());

        // The cached file serves all accounts, but each has to ask for the theme itself. The
        // second Download then succeeds without a request, which the unchanged count of Heard
        // shows.
        AccountStore.Remember(new() { Id = 7, Name = "Bo" });
        Assert.False(ThemePacks.Enabled(Key));
        Assert.Null(ThemePacks.Load(Key, "card_outline.png"));
        var heard = server.Heard;
        Assert.Equal((true, ""), Download());
        Assert.Equal((true, heard), (ThemePacks.Enabled(Key), server.Heard));
    }

    public static TheoryData<string, string> BadOffers => new()
    {
        { "digest", "theme.download_failed" },
        { "size", "theme.download_failed" },
        { "content", "theme.download_failed" },
        { "none", "theme.unavailable" },
    };

    [Theory]
    [MemberData(nameof(BadOffers))]
    public void What_doesnt_match_its_description_is_never_used(string fault, string said)
    {
        // With "content", Offer computes a matching digest and size, so only opening the pack can
        // reveal the fault. With "none" nothing is offered, and the server has no catalog to send.
        var pack = ThemeServer.Pack();
        if (fault == "digest") server.Offer(Key, pack, sha256: new('0', 64));
        if (fault == "size") server.Offer(Key, pack, bytes: pack.Length - 1);
        if (fault == "content") server.Offer(Key, "no theme at all"u8.ToArray());
        Assert.Equal((false, Loc.T(said)), Download());
        Assert.False(ThemePacks.Enabled(Key));
        Assert.Empty(Directory.Exists(ThemePacks.CacheRoot) ? Directory.GetFiles(ThemePacks.CacheRoot) : []);
    }

    [Theory]
    [InlineData(0.3, true)]
    [InlineData(3600, false)]
    public void A_download_ends_when_nothing_comes_any_more_and_not_because_it_is_slow(double rest, bool arrives)
    {
        // Eight pieces with 0.3 seconds between them take at least 2.1 seconds, more than the 1.5
        // allowed, and still arrive because no single silence is that long.
        WebFile.LongestSilence = TimeSpan.FromSeconds(1.5);
        server.Rest = TimeSpan.FromSeconds(rest);
        server.Offer(Key, ThemeServer.Pack());
        Assert.Equal((arrives, arrives ? "" : Loc.T("theme.download_failed")), Download());
    }

    [Fact]
    public void A_theme_writes_nothing_outside_itself()
    {
        server.Offer(Key, ThemeServer.Pack(("../../escaped.txt", "x"u8.ToArray())));
        Assert.True(Download().Ok);
        Assert.Empty(Directory.GetFiles(files.Folder, "escaped.txt", SearchOption.AllDirectories));
    }

    [Fact]
    public void An_outdated_theme_is_replaced_and_kept_when_the_new_one_is_bad()
    {
        server.Offer(Key, ThemeServer.Pack(("version", "1"u8.ToArray())));
        Assert.True(Download().Ok);
        // Offer adds to the list, so without Retire the catalog would name the same key twice.
        server.Retire();
        server.Offer(Key, ThemeServer.Pack(("version", "2"u8.ToArray())), sha256: new('0', 64));
        Assert.Equal("1", VersionAfterRestart());
        server.Retire();
        server.Offer(Key, ThemeServer.Pack(("version", "3"u8.ToArray())));
        Assert.Equal("3", VersionAfterRestart());
    }

    [Fact]
    public void A_theme_that_is_no_longer_offered_goes_away()
    {
        server.Offer(Key, ThemeServer.Pack());
        Assert.True(Download().Ok);
        // The catalog is still served, only empty. That removes the theme, whereas a server that
        // can't be reached leaves it installed.
        server.Retire();
        Restart();
        ThemePacks.EnsureLoaded(Key);
        Frames.Until(() => !File.Exists(Installed));
        Assert.Null(ThemePacks.Load(Key, "card_outline.png"));
    }

    [Fact]
    public void Without_the_server_an_installed_theme_still_works()
    {
        server.Offer(Key, ThemeServer.Pack());
        Assert.True(Download().Ok);
        server.Dispose();
        Restart();
        ThemePacks.EnsureLoaded(Key);
        Frames.Until(() => ThemePacks.Load(Key, "card_outline.png") is not null);
    }

    [Fact]
    public void One_download_at_a_time()
    {
        server.Offer(Key, ThemeServer.Pack());
        (bool, string)? first = null, second = null;
        ThemePacks.Download(Key, null, (ok, message) => first = (ok, message));
        ThemePacks.Download("Other", null, (ok, message) => second = (ok, message));
        // No frame has passed since the call, so the refusal must come before Download returns.
        Assert.Equal((false, Loc.T("theme.busy")), second);
        Frames.Until(() => first is not null);
        Assert.Equal((true, ""), first);
        Assert.Null(ThemePacks.Downloading);
    }

    /// <summary>A bitmap file with one bit for each pixel.</summary>
    static byte[] Black(int width, int height)
    {
        // 14 bytes of file header, 40 of picture header and 8 for a palette of two colours.
        const int Head = 62;
        // Rows are padded to whole groups of 32 bits: a width of 400 gives 431 / 32 = 13 groups,
        // or 52 bytes.
        var file = new byte[Head + (width + 31) / 32 * 4 * height];
        "BM"u8.CopyTo(file);
        // The last value fills two fields of 16 bits at once: one plane, and one bit for each
        // pixel.
        foreach (var (place, value) in new[] { (2, file.Length), (10, Head), (14, 40), (18, width), (22, height), (26, 1 | 1 << 16) })
            BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(place), value);
        return file;
    }

    string? VersionAfterRestart()
    {
        Restart();
        ThemePacks.EnsureLoaded(Key);
        // The wait ends at the first version that can be read, so the old one must not be readable
        // while its replacement is still on the way.
        Frames.Until(() => ThemePacks.LoadText(Key, "version") is not null);
        return ThemePacks.LoadText(Key, "version");
    }

    /// <summary>The program starts anew; its files and settings are still there.</summary>
    void Restart()
    {
        var settings = App.Preferences;
        GameFiles.Begin(new() { Folders = new(files.Folder, files.Folder), Preferences = settings });
        AccountStore.Reload();
        ThemePacks.Reset();
    }

    (bool Ok, string Message) Download()
    {
        (bool, string)? end = null;
        var last = 0f;
        ThemePacks.Download(Key, share => last = share, (ok, message) => end = (ok, message));
        Frames.Until(() => end is not null);
        // A success has to report a share of 1 at the end, even when the theme was cached and
        // nothing was transferred.
        if (end!.Value.Item1) Assert.Equal(1, last);
        return end.Value;
    }
}
