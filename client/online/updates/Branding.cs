using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>The program's names, and the shortcuts that bear it on Windows.</summary>
public static class Branding
{
    public const string DisplayName = "Quarexion";
    public const string ShortName = "QRX";
    public const string IconFile = ShortName + ".ico";

    /// <summary>The setting that holds for which version, and where, the shortcuts were put right.</summary>
    public const string ShortcutsKey = "qrx.shortcuts_version";

    /// <summary>A start hook, after the first scene: gives the shortcuts to this program its icon and its present name, once for each version and place.</summary>
    public static void FixShortcutsOnce()
    {
        if (OperatingSystem.IsWindows()) FixShortcutsOnce(UpdatePlan.ExecutablePath, UpdatePlan.InstallRoot, NativeLaunch.Start);
    }

    /// <param name="start">Starts a program with its arguments, and returns what went wrong.</param>
    internal static void FixShortcutsOnce(string program, string folder, Func<string, string, string?> start)
    {
        var stamp = $"{GateConfig.Version}|{program}";
        var icon = Path.Combine(folder, IconFile);
        if (!File.Exists(icon) || App.Preferences.GetText(ShortcutsKey) == stamp) return;
        if (start(UpdatePlan.PowerShellPath, UpdatePlan.Arguments(ShortcutScript(program, folder, icon))) is { } problem)
            Log.Warning("[Nombre] No se pudieron arreglar los accesos directos: " + problem);
        else
            App.Preferences.Set(ShortcutsKey, stamp);
    }

    /// <param name="places">The folders to look through; none: the desktop and the start menu.</param>
    public static string ShortcutScript(string program, string folder, string icon, params IReadOnlyList<string> places) => $$"""
        $ErrorActionPreference = 'SilentlyContinue'
        $ws = New-Object -ComObject WScript.Shell
        $exe = {{UpdatePlan.Quote(program)}}
        $dir = {{UpdatePlan.Quote(folder)}}
        $ico = {{UpdatePlan.Quote(icon)}}
        {{(places.Count > 0 ? $"$places = @({string.Join(", ", places.Select(UpdatePlan.Quote))})" : UsualPlaces)}}
        foreach ($p in $places) {
          if (-not (Test-Path -LiteralPath $p)) { continue }
          foreach ($f in Get-ChildItem -LiteralPath $p -Filter *.lnk) {
            $l = $null
            $l = $ws.CreateShortcut($f.FullName)
            if ($l.TargetPath -ne $exe) { continue }
            if ($f.BaseName -eq 'TCGVeska') {
              $n = $null
              $n = $ws.CreateShortcut((Join-Path $p 'QRX.lnk'))
              $n.TargetPath = $exe
              $n.WorkingDirectory = $dir
              $n.IconLocation = $ico + ',0'
              try { $n.Save() } catch { continue }
              Remove-Item -LiteralPath $f.FullName -Force
            } else {
              $l.IconLocation = $ico + ',0'
              $l.Save()
            }
          }
        }
        & (Join-Path $env:SystemRoot 'System32\ie4uinit.exe') -show

        """.ReplaceLineEndings();

    const string UsualPlaces = """
        $programs = [Environment]::GetFolderPath('Programs')
        $places = @([Environment]::GetFolderPath('Desktop'), $programs, (Join-Path $programs 'TCGVeska'))
        """;
}
