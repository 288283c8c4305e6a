/*
 * Checks when the shortcut script is run and what it contains, without starting PowerShell. Fix
 * hands Branding a runner that records each script and returns the current problem, where null
 * means success.
 */
using System.Text;
using VeskaTcg.Platform;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Client.Online;

public sealed class ShortcutTests
{
    readonly string folder = Directory.CreateTempSubdirectory("veska-shortcuts-").FullName;
    readonly List<string> scripts = [];
    string? problem;

    public ShortcutTests() => App.Begin();

    [Fact]
    public void Shortcuts_are_put_right_once_for_each_place_and_again_where_that_failed()
    {
        // Nothing runs while the icon file is missing. Once it is there, the failed run is
        // repeated, the successful one isn't, and a new program path calls for a third.
        Fix("game.exe");
        Assert.Empty(scripts);

        File.WriteAllText(Path.Combine(folder, Branding.IconFile), "");
        problem = "error 5";
        Fix("game.exe");
        problem = null;
        Fix("game.exe");
        Fix("game.exe");
        Assert.Equal(2, scripts.Count);
        Fix("it's moved.exe");
        Assert.Contains($"$exe = 'it''s moved.exe'{Environment.NewLine}", scripts[2]);
    }

    [Fact]
    public void The_script_looks_where_it_is_told_or_where_shortcuts_usually_are()
    {
        Assert.Contains("$places = @('a', 'b''c')", Branding.ShortcutScript("game.exe", folder, "icon", "a", "b'c"));
        Assert.Contains("[Environment]::GetFolderPath('Desktop')", Branding.ShortcutScript("game.exe", folder, "icon"));
    }

    void Fix(string program) => Branding.FixShortcutsOnce(program, folder, (_, arguments) =>
    {
        // The script is the last argument, as Base64 of UTF-16 text.
        scripts.Add(Encoding.Unicode.GetString(Convert.FromBase64String(arguments[(arguments.LastIndexOf(' ') + 1)..])));
        return problem;
    });
}
