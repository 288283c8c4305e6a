/*
 * Runs the real update, shortcut and probe scripts and then compares the files they leave behind.
 * Install lays out the old version, Pack zips the new one, and Update writes the script with a
 * replaced Start-Sleep in front and returns its exit code. The game is a small shell script that
 * writes its version to the file "started", which shows which version was launched.
 */
using System.IO.Compression;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Client.Online;

/// <summary>Runs the scripts against a scratch installation, in folders whose names mean something to PowerShell.</summary>
public sealed class UpdateScriptTests
{
    /// <summary>
    /// The upper 16 bits of a zip entry's attributes hold its Unix mode, here a regular file with
    /// rwxr-xr-x.
    /// </summary>
    const int Executable = 0b1000_000_111_101_101 << 16;
    /// <summary>
    /// Given to the script as the process to wait for, so that it finds none.
    /// </summary>
    const int NoProcess = int.MaxValue;

    readonly string temporary = Directory.CreateDirectory(Path.Combine(Path.GetTempPath(), "temp [1]")).FullName;
    /// <summary>
    /// An apostrophe ends a quoted string in PowerShell, a dollar sign starts a variable, and
    /// square brackets are wildcards, so a path that is quoted wrongly fails here.
    /// </summary>
    readonly string installation = Directory.CreateDirectory(Path.Combine(Path.GetTempPath(), "Ann's $game [2]")).FullName;
    readonly string started = Path.Combine(Path.GetTempPath(), "started");

    [PowerShell.Theory]
    [InlineData("loose", true)]
    [InlineData("in a folder, below another program", true)]
    [InlineData("a file is in use", false)]
    [InlineData("a folder can't be made", false)]
    [InlineData("no zip", false)]
    [InlineData("no game in it", false)]
    public void The_game_starts_again_all_new_or_all_old(string circumstance, bool updated)
    {
        Dictionary<string, string> old = new() { ["VeskaTcg.exe"] = Game("old"), ["a.dll"] = "old", ["m.dll"] = "old", ["content/z.json"] = "old", ["mine.txt"] = "mine" };
        Dictionary<string, string> shipped = new() { ["VeskaTcg.exe"] = Game("new"), ["a.dll"] = "new", ["m.dll"] = "new", ["content/z.json"] = "new", ["added.dll"] = "new", ["content/more/b.png"] = "new" };
        // A file now stands where the new version needs a folder for b.png.
        if (circumstance == "a folder can't be made") old["content/more"] = "a file";
        Install(old);
        // The setup program at the top must not be mistaken for the game in QRX. Skip(1) leaves
        // out the first entry, VeskaTcg.exe.
        var package = Pack(circumstance switch
        {
            "in a folder, below another program" => shipped.ToDictionary(file => "QRX/" + file.Key, file => file.Value).Append(new("a-setup.exe", "")),
            "no game in it" => shipped.Skip(1),
            _ => shipped,
        });
        if (circumstance == "no zip") File.WriteAllText(package, "<html>");

        using (circumstance == "a file is in use" ? File.Open(Path.Combine(installation, "content/z.json"), FileMode.Open, FileAccess.Read, FileShare.None) : null)
            Assert.Equal(updated ? 0 : 1, Update(package));

        // A file that the package doesn't contain survives the update. After a failure the
        // installation must be exactly as before, without added.dll or other remains.
        var expected = updated ? shipped.Append(new("mine.txt", "mine")) : old;
        Assert.Equal(expected.ToDictionary(), Installed());
        // The game may still be running when the script has ended, and the shell creates the file
        // before it writes to it, so an empty file doesn't count yet.
        Frames.Until(() => File.Exists(started) && new FileInfo(started).Length > 0);
        Assert.Equal(updated ? "new" : "old", File.ReadAllText(started).Trim());
        Assert.Equal(updated, File.ReadAllText(Path.Combine(temporary, "tcgveska-actualizar.log")).Contains("finalizado correctamente"));
        Assert.Equal(!updated, File.Exists(package));
        Assert.Empty(Directory.GetDirectories(temporary, "tcgveska-*"));
    }

    // Which file is in use when the machine is switched off, and what is new by then.
    [PowerShell.Theory]
    [InlineData("a.dll", "content/z.json")]
    [InlineData("VeskaTcg.Client.dll", "content/z.json", "a.dll", "VeskaTcg.exe")]
    [InlineData("qrx-files.txt", "content/z.json", "a.dll", "VeskaTcg.exe", "VeskaTcg.Client.dll")]
    public void An_update_that_is_cut_off_leaves_the_old_version_which_can_be_updated_again(string inUse, params string[] updated)
    {
        // Listed in the order in which the script replaces them. With a.dll in use, for example,
        // content/z.json alone is new.
        string[] all = ["content/z.json", "a.dll", "VeskaTcg.exe", "VeskaTcg.Client.dll", "qrx-files.txt"];
        Install(all.ToDictionary(static file => file, file => file.EndsWith("exe") ? Game("old") : "old"));
        var shipped = all.ToDictionary(static file => file, file => file.EndsWith("exe") ? Game("new") : "new");
        var package = Pack(shipped);

        // The script pauses when it meets the file in use. If it has touched files by then, which
        // $tocados records, the replaced Start-Sleep kills it on the spot, so it can't undo
        // anything. The lock ends with this statement, before the files are read.
        using (File.Open(Path.Combine(installation, inUse), FileMode.Open, FileAccess.Read, FileShare.None))
            Update(package, "function Start-Sleep { if ($tocados.Count) { Stop-Process -Id $PID -Force } }");
        Assert.Equal(updated.Order(), all.Where(file => File.ReadAllText(Path.Combine(installation, file)) == shipped[file]).Order());

        // The number of the new version alone would say that there is nothing to update.
        Assert.Equal(updated.Contains("VeskaTcg.Client.dll"), UpdatePlan.IsCutOff(installation));

        // With the file free again, the same package must complete the mixed installation.
        Assert.Equal(0, Update(package));
        Assert.False(UpdatePlan.IsCutOff(installation));
        Assert.Equal(shipped, Installed());
    }

    [PowerShell.Theory]
    [InlineData(true, "QRX.lnk")]
    [InlineData(false, "TCGVeska.lnk")]
    public void The_old_shortcut_goes_only_when_the_new_one_is_there(bool canSave, string left)
    {
        Install(new() { ["TCGVeska.lnk"] = "" });
        // Stands in for the part of Windows that reads and writes shortcuts.
        var windows = $$"""
            function New-Object { [pscustomobject]@{} | Add-Member -PassThru ScriptMethod CreateShortcut {
                [pscustomobject]@{ Path = $args[0]; TargetPath = 'game.exe'; WorkingDirectory = ''; IconLocation = '' } | Add-Member -PassThru ScriptMethod Save {
                    [IO.File]::WriteAllText('{{(canSave ? "" : "/no such folder")}}' + $this.Path, '') } } }

            """;

        PowerShell.Run(UpdatePlan.Arguments(windows + Branding.ShortcutScript("game.exe", installation, "icon", installation)), temporary);

        Assert.Equal(left, Path.GetFileName(Assert.Single(Directory.GetFiles(installation))));
    }

    /// <summary>
    /// If the quote in the name ended the string, the file would hold "no" or the exit code would
    /// be 7.
    /// </summary>
    [PowerShell.Theory]
    [InlineData("a\" -Value no; exit 7 #'.txt")]
    public void The_probe_writes_the_file_that_it_was_given_whatever_its_name(string name)
    {
        var file = Path.Combine(temporary, name);
        Assert.Equal(0, PowerShell.Run(RelayProbe.Arguments(file), temporary));
        Assert.Equal("ok", File.ReadAllText(file).Trim());
    }

    /// <param name="pause">What happens in its pauses, which only cost time here.</param>
    int Update(string package, string pause = "function Start-Sleep {}")
    {
        var script = Path.Combine(temporary, UpdatePlan.ScriptName);
        // A function takes precedence over a built-in command of the same name, so the pauses in
        // the script call the one written before it.
        File.WriteAllText(script, pause + "\n" + UpdatePlan.Script(NoProcess, package, installation, Path.Combine(installation, "VeskaTcg.exe")));
        return PowerShell.Run($"-NoProfile -File \"{script}\"", temporary);
    }

    Dictionary<string, string> Installed() =>
        Directory.GetFiles(installation, "*", SearchOption.AllDirectories).ToDictionary(file => Path.GetRelativePath(installation, file), File.ReadAllText);

    string Game(string version) => $"#!/bin/sh\necho {version} > '{started}'\n";

    void Install(Dictionary<string, string> files)
    {
        foreach (var (name, text) in files)
        {
            var file = Path.Combine(installation, name);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, text);
            // The script starts the game as a program, which Unix allows only with the right to
            // execute.
            if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(file, File.GetUnixFileMode(file) | UnixFileMode.UserExecute);
        }
    }

    string Pack(IEnumerable<KeyValuePair<string, string>> files)
    {
        var package = Path.Combine(temporary, "package.zip");
        // Disposed when the method returns, which completes the zip before the caller uses its
        // path.
        using var zip = ZipFile.Open(package, ZipArchiveMode.Create);
        foreach (var (name, text) in files)
        {
            var entry = zip.CreateEntry(name);
            entry.ExternalAttributes = Executable;
            // Closed at the end of each round, because a new zip can have only one entry open at a
            // time.
            using var content = new StreamWriter(entry.Open());
            content.Write(text);
        }
        return package;
    }
}
