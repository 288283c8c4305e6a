using System.Security.Cryptography;
using VeskaTcg.Platform;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Online;

public sealed class UpdateTests : IDisposable
{
    const int Mebibyte = 1024 * 1024;

    readonly ThemeServer server = new();
    readonly string folder = Directory.CreateTempSubdirectory("veska-update-").FullName;

    public UpdateTests() => GameFiles.Begin(new());

    public void Dispose() => server.Dispose();

    [Theory]
    [InlineData("C:\\O'Brien", "'C:\\O''Brien'")]
    [InlineData("C:\\Ann’s; calc", "'C:\\Ann’’s; calc'")]
    [InlineData("$(calc)\"", "'$(calc)\"'")]
    [InlineData(null, "''")]
    public void Paths_are_literal_to_the_script(string? path, string quoted) => Assert.Equal(quoted, UpdatePlan.Quote(path));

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

    [Theory]
    [InlineData(3 * Mebibyte, "")]
    [InlineData(2 * Mebibyte, "update.bad_hash")]
    public void A_package_of_unknown_size_is_taken_when_it_arrives_whole(int sent, string problem)
    {
        var package = new byte[3 * Mebibyte];
        server.Offer("Game", package);
        server.Unmeasured = sent;
        var file = Path.Combine(folder, "package.zip");
        var ended = new Node("Host").StartRoutine(Updater.Fetch($"{server.Address}{ThemePacks.Platform}/Game.bundle", Convert.ToHexString(SHA256.HashData(package)), file));
        Frames.Until(() => !ended.IsRunning);
        Assert.Equal((problem, problem == ""), (Updater.Problem, File.Exists(file)));
    }

    // Whether the player gives the permission, what the system's installer answers, and what comes of it.
    [Theory]
    [InlineData(true, "ok", Updater.RetryProblem)]
    [InlineData(true, "error: full", "update.handoff_failed")]
    [InlineData(false, "ok", "update.android_permission")]
    public void A_phone_is_handed_the_checked_package_once_that_is_allowed(bool allows, string answer, string problem)
    {
        var phone = new Phone(folder, allows, answer);
        GameFiles.Begin(new() { Installer = phone, Device = new(PlatformKind.Phone, "", "") });
        File.WriteAllText(Path.Combine(folder, "QRX-0.9.apk"), "");
        var package = new byte[Mebibyte];
        server.Offer("Game", package);

        var update = new Node("Host").StartRoutine(Updater.Install($"{server.Address}{ThemePacks.Platform}/Game.bundle", Convert.ToHexString(SHA256.HashData(package))));
        Frames.Until(() => Updater.AndroidStep == Updater.StepPermission);
        Frames.Until(() => !update.IsRunning, seconds: 5);

        Assert.Equal((problem, "", allows ? "QRX-update.apk" : null), (Updater.Problem, Updater.AndroidStep, phone.Installed));
        Assert.Equal("QRX-update.apk", Path.GetFileName(Assert.Single(Directory.GetFiles(folder))));
    }

    [Theory]
    [InlineData("99.0", "https://a.example/", false, true)]
    [InlineData("99.0", "http://localhost/", false, true)]
    [InlineData("99.0", "http://a.example/", false, false)]
    [InlineData("99.0", "https://a.example/", true, false)]
    [InlineData("0.9", "https://a.example/", false, false)]
    public void The_notice_of_a_newer_version_leads_to_its_safe_page_outside_matches(string latest, string page, bool inMatch, bool offered)
    {
        var links = new LinkRecorder();
        GameFiles.Begin(new() { Links = links });
        var notices = new Node("Notices").Add<NoticeOverlay>();
        notices.Show(new() { announcement = "Hello", latest = latest, downloadUrl = page });
        if (inMatch)
        {
            Scenes.Add(BoardScene.Name, static () => { });
            Scenes.Load(BoardScene.Name);
        }
        App.Step();
        App.Step();

        Input.Click(notices.Node.Find("Btn_Update")!);
        App.Step();

        Assert.Equal(offered ? [new(page)] : [], links.Opened);
    }

    [Fact]
    public void Only_what_an_older_version_has_brought_goes_with_the_next_one()
    {
        // Somebody has unpacked the game among her own things.
        string[] own = ["Data/photos/b.jpg", "Mine/save.dll", "installer.exe", "notes.txt"], brought = ["Data/a.bin", "Data/old/b.bin", "game.exe", "old.dll"];
        Put([.. own, .. brought]);

        Begin([.. brought, "../x", "./x", "Mine/", "C:/x"]);
        Assert.Equal(own.Concat(brought).Order(StringComparer.Ordinal), Left());
        Begin("GAME.exe", "Data\\a.bin");
        Assert.Equal(own.Concat(["Data/a.bin", "game.exe"]).Order(StringComparer.Ordinal), Left());
        Assert.False(Directory.Exists(Path.Combine(folder, "Data", "old")));
        // A list that doesn't name itself last was cut off.
        File.WriteAllText(Path.Combine(folder, "qrx-files.txt"), "Data/a");
        InstallCleanup.Begin(folder, Path.Combine(App.Folders.Data, "known.txt"));
        Assert.Contains("game.exe", Left());
    }

    // What of the old files is still there.
    [Theory]
    [InlineData(true, "VeskaTcg.Client.dll", "VeskaTcg.exe", "content/a.json")]
    [InlineData(false, "VeskaTcg.Client.dll", "content/a.json")]
    public void What_could_not_be_deleted_after_an_update_is_no_sign_that_it_was_cut_off(bool cutOff, params string[] left)
    {
        Put(["VeskaTcg.exe", .. left.Select(static file => "tcgveska-anterior-1/" + file)]);
        Assert.Equal(cutOff, UpdatePlan.IsCutOff(folder));
    }

    // The first version had every picture as a PNG file and left no list of them.
    [Fact]
    public void No_picture_of_the_first_version_hides_todays()
    {
        string[] shipped = ["images/a.jpg", "images/back.jpg", "images/back.png", "game.exe"], own = ["game.png", "images/mine.png"];
        Put([.. shipped, .. own, "images/a.png"]);
        Begin(shipped);
        Assert.Equal(shipped.Concat(own).Order(StringComparer.Ordinal), Left());
        // From now on there is a list, and such a file is the player's own.
        Put("images/a.png");
        Begin([.. shipped, "more.dll"]);
        Assert.Contains("images/a.png", Left());
    }

    void Put(params string[] paths)
    {
        foreach (var path in paths)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(folder, path))!);
            File.WriteAllText(Path.Combine(folder, path), "12345");
        }
    }

    void Begin(params string[] shipped)
    {
        File.WriteAllLines(Path.Combine(folder, "qrx-files.txt"), [.. shipped, "qrx-files.txt"]);
        InstallCleanup.Begin(folder, Path.Combine(App.Folders.Data, "known.txt"));
    }

    IEnumerable<string> Left() => Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Select(path => Path.GetRelativePath(folder, path).Replace('\\', '/'))
        .Where(static path => path != "qrx-files.txt").Order(StringComparer.Ordinal);

    sealed class Phone(string folder, bool allows, string answer) : IPackageInstaller
    {
        bool allowed;

        public string? Installed { get; private set; }

        public string UpdatesPath() => folder;

        public bool CanInstall() => allowed;

        public void OpenPermission() => allowed = allows;

        public string Install(string fileName)
        {
            Installed = fileName;
            return answer;
        }
    }
}
