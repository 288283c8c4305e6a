using System.Collections;
using VeskaTcg.Platform;

namespace VeskaTCG.Online;

// On a phone the system installs the package, once the player has allowed that.
public static partial class Updater
{
    public const string StepPermission = "permission";
    public const string StepInstalling = "installing";
    public const string RetryProblem = "update.android_retry";

    const float Downloaded = 0.99f;
    const double LeavingSeconds = 5;
    const double PermissionSeconds = 300;
    const double InstallerSeconds = 3600;

    /// <summary>What the phone is waited for; empty when it isn't.</summary>
    public static string AndroidStep { get; private set; } = "";

    static IEnumerator InstallAndroid(string? apkUrl, string? expectedSha256)
    {
        if (!AndroidInstaller.Available || string.IsNullOrEmpty(apkUrl))
        {
            Problem = "update.cannot_install";
            yield break;
        }
        var name = PackageName(apkUrl);
        var package = Path.Combine(AndroidInstaller.UpdatesDir, name);
        DeleteAllBut(package);
        if (!File.Exists(package)) yield return DownloadApk(apkUrl, package);
        if (Problem.Length == 0) yield return Verify(package, expectedSha256);
        if (Problem.Length > 0) yield break;
        Progress = Downloaded;

        if (!AndroidInstaller.CanInstall) yield return AskPermission();
        if (Problem.Length == 0) yield return HandToSystem(name);
        AndroidStep = "";
    }

    static string PackageName(string apkUrl) =>
        Uri.TryCreate(apkUrl, UriKind.Absolute, out var address) && address.Segments[^1] is var last && last.EndsWith(".apk", StringComparison.Ordinal) ? last : "QRX-update.apk";

    static void DeleteAllBut(string package)
    {
        try
        {
            foreach (var file in Directory.GetFiles(AndroidInstaller.UpdatesDir).Where(file => file != package)) Delete(file);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Warning("[Update] No se pudieron borrar los APK viejos: " + failure.Message);
        }
    }

    static IEnumerator DownloadApk(string apkUrl, string package)
    {
        const string Failed = "[Update] No se pudo descargar el APK: ";
        var part = package + ".part";
        yield return Download(apkUrl, part, Downloaded, Failed, "[Update] El APK no parece el juego: ");
        if (Problem.Length > 0) yield break;
        try
        {
            File.Move(part, package);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Fail("update.download_failed", Failed + failure.Message);
        }
    }

    static IEnumerator AskPermission()
    {
        AndroidStep = StepPermission;
        AndroidInstaller.OpenPermission();
        var deadline = Clock.RealTime + PermissionSeconds;
        yield return WaitFocus(false, LeavingSeconds);
        while (Clock.RealTime < deadline && !(App.HasFocus && AndroidInstaller.CanInstall)) yield return Wait.RealSeconds(0.5);
        if (!AndroidInstaller.CanInstall) Problem = "update.android_permission";
    }

    static IEnumerator HandToSystem(string fileName)
    {
        AndroidStep = StepInstalling;
        if (AndroidInstaller.Install(fileName) is not "ok" and var answer)
        {
            Fail("update.handoff_failed", "[Update] El instalador de Android no arranco: " + answer);
            yield break;
        }
        yield return WaitFocus(false, LeavingSeconds);
        yield return WaitFocus(true, InstallerSeconds);
        // A game that was replaced never gets here.
        Problem = RetryProblem;
    }

    static IEnumerator WaitFocus(bool focused, double seconds)
    {
        for (var deadline = Clock.RealTime + seconds; App.HasFocus != focused && Clock.RealTime < deadline;) yield return Wait.RealSeconds(0.2);
    }
}
