using System.Globalization;
using System.Text;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.Online;

/// <summary>How a newer version gets onto this machine, and where everything lies meanwhile.</summary>
public static partial class UpdatePlan
{
    public const string ScriptName = "tcgveska-actualizar.ps1";

    const string Program = "VeskaTcg.exe";

    /// <summary>The folder that the game is installed in.</summary>
    public static string InstallRoot => Path.TrimEndingDirectorySeparator(AppContext.BaseDirectory);

    public static string ExecutablePath => Path.Combine(InstallRoot, Program);

    /// <summary>A new file for each download.</summary>
    public static string PackagePath => Path.Combine(Path.GetTempPath(), string.Create(CultureInfo.InvariantCulture, $"tcgveska-{Clock.Now.Ticks}.zip"));

    /// <summary>An installed Windows version can replace itself, and so can a phone's that has its installer.</summary>
    public static bool CanInstall => StreamingFiles.OnAndroid ? AndroidInstaller.Available : File.Exists(ExecutablePath);

    /// <summary>The last update has left the program of before: of the present files some may be missing, whatever version the game calls itself.</summary>
    public static bool WasCutOff => IsCutOff(InstallRoot);

    /// <summary>Of the old program, a whole update leaves one file at most: what a virus scanner has held while the rest was deleted.</summary>
    internal static bool IsCutOff(string root) => File.Exists(Path.Combine(root, Program))
        && Directory.EnumerateDirectories(root, "tcgveska-anterior-*").Any(static before => Directory.GetFiles(before, "VeskaTcg*").Length > 1);

    /// <summary>The system's own PowerShell, or whichever is found under that name.</summary>
    public static string PowerShellPath
    {
        get
        {
            var system = Environment.GetFolderPath(Environment.SpecialFolder.System);
            var path = Path.Combine(system, "WindowsPowerShell", "v1.0", "powershell.exe");
            return system.Length > 0 && File.Exists(path) ? path : "powershell.exe";
        }
    }

    public static UpdateAction Decide(GateResult? offer) =>
        offer is not { UpdateAvailable: true } ? UpdateAction.None
        : CanInstall && !string.IsNullOrEmpty(offer.PackageUrl) ? UpdateAction.Install
        : string.IsNullOrEmpty(offer.DownloadUrl) ? UpdateAction.None : UpdateAction.OpenBrowser;

    /// <summary>Where the phone's package of a version lies: beside the page that offers it.</summary>
    public static string? AndroidDownload(string? downloadUrl, string? latest) =>
        string.IsNullOrEmpty(downloadUrl) || string.IsNullOrEmpty(latest) || downloadUrl.LastIndexOf('/') is not (>= 0 and var end) ? downloadUrl : $"{downloadUrl[..(end + 1)]}QRX-{latest}.apk";

    /// <summary>The arguments that make PowerShell run a script; encoded, so that no character of it means anything on the way.</summary>
    internal static string Arguments(string script) =>
        "-NoProfile -ExecutionPolicy Bypass -WindowStyle Hidden -EncodedCommand " + Convert.ToBase64String(Encoding.Unicode.GetBytes(script));

    /// <summary>A text that PowerShell takes literally, whatever it holds. Typographic quotes end one there as well.</summary>
    public static string Quote(string? value) => $"'{string.Concat((value ?? "").Select(static letter => letter is '\'' or '‘' or '’' or '‚' or '‛' ? $"{letter}{letter}" : $"{letter}"))}'";
}
