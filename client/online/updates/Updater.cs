using System.Collections;
using System.Security.Cryptography;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.Online;

/// <summary>Downloads a newer version of the game, and installs it only when it is exactly the one that was announced.</summary>
public static partial class Updater
{
    /// <summary>Anything smaller is a web page or an error, and no game.</summary>
    const long SmallestPackage = 1024 * 1024;
    const double DownloadSeconds = 3600;

    /// <summary>From 0 to 1.</summary>
    public static float Progress { get; private set; }

    /// <summary>How much has come from a server that doesn't say how much there is; 0 from any other.</summary>
    public static int Megabytes { get; private set; }

    /// <summary>The key of the text that says what went wrong last; empty when nothing did.</summary>
    public static string Problem { get; private set; } = "";

    /// <summary>A routine. When it succeeds, the game ends and comes back as the new version.</summary>
    /// <param name="expectedSha256">The digest that was announced with the package; without one nothing is installed.</param>
    public static IEnumerator Install(string? packageUrl, string? expectedSha256)
    {
        (Problem, AndroidStep, Progress, Megabytes) = ("", "", 0, 0);
        if (StreamingFiles.OnAndroid)
        {
            yield return InstallAndroid(packageUrl, expectedSha256);
            yield break;
        }
        if (!UpdatePlan.CanInstall)
        {
            Problem = "update.cannot_install";
            yield break;
        }
        var package = UpdatePlan.PackagePath;
        yield return Fetch(packageUrl, expectedSha256, package);
        if (Problem.Length == 0) Handoff(package);
    }

    /// <summary>Downloads a package and checks it; one that fails the check is deleted.</summary>
    internal static IEnumerator Fetch(string? packageUrl, string? expectedSha256, string package)
    {
        yield return Download(packageUrl ?? "", package, 1, "[Update] No se pudo descargar: ", "[Update] El paquete no parece un build: ");
        if (Problem.Length == 0) yield return Verify(package, expectedSha256);
        if (Problem.Length == 0) Progress = 1;
    }

    /// <summary>Leaves a file that is large enough to be the game, or none at all, also when it is stopped.</summary>
    /// <param name="wholeProgress">What <see cref="Progress"/> reads when all of it is there.</param>
    static IEnumerator Download(string address, string file, float wholeProgress, string failedLog, string tooSmallLog)
    {
        float share = 0;
        long unmeasured = 0;
        var stop = new CancellationTokenSource();
        var saving = Task.Run(() => WebFile.Save(address, file, null, DownloadSeconds, Hear, stop.Token));
        var kept = false;
        try
        {
            while (!saving.IsCompleted)
            {
                Progress = wholeProgress * Volatile.Read(ref share);
                Megabytes = (int)(Volatile.Read(ref unmeasured) / (1024 * 1024));
                yield return null;
            }
            if (saving is not { IsCompletedSuccessfully: true, Result: true }) Fail("update.download_failed", failedLog + (saving.Exception?.InnerException?.Message ?? address));
            else if (new FileInfo(file).Length is < SmallestPackage and var length) Fail("update.bad_package", $"{tooSmallLog}{length} bytes.");
            else kept = true;
        }
        finally
        {
            stop.Cancel();
            // The file is open until the download has noticed.
            if (!kept) saving.ContinueWith(_ => Delete(file), TaskContinuationOptions.ExecuteSynchronously);
        }

        void Hear(long done, long? size)
        {
            if (size is { } whole) Volatile.Write(ref share, (float)done / whole);
            else Volatile.Write(ref unmeasured, done);
        }
    }

    static IEnumerator Verify(string package, string? expectedSha256)
    {
        var matches = Task.Run(() => HashMatches(package, expectedSha256));
        yield return matches;
        if (matches.Result) yield break;
        Fail("update.bad_hash", "[Update] La huella del paquete no coincide con la publicada: no se instala.");
        Delete(package);
    }

    static bool HashMatches(string path, string? expected)
    {
        if (string.IsNullOrWhiteSpace(expected)) return false;
        try
        {
            using var file = File.OpenRead(path);
            return Convert.ToHexString(SHA256.HashData(file)).Equals(expected.Trim(), StringComparison.OrdinalIgnoreCase);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error("[Update] No se pudo leer el paquete para comprobarlo: " + failure.Message);
            return false;
        }
    }

    static void Fail(string problem, string logged)
    {
        Log.Error(logged);
        Problem = problem;
    }

    /// <summary>A running program can't replace itself: a script does it once the game has ended.</summary>
    static void Handoff(string package)
    {
        var script = Path.Combine(Path.GetTempPath(), UpdatePlan.ScriptName);
        try
        {
            File.WriteAllText(script, UpdatePlan.Script(Environment.ProcessId, package, UpdatePlan.InstallRoot, UpdatePlan.ExecutablePath), System.Text.Encoding.UTF8);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Fail("update.handoff_failed", "[Update] No se pudo preparar el relevo: " + failure.Message);
            return;
        }
        if (Launch(script))
        {
            App.Quit();
            return;
        }
        Log.Error("[Update] Ninguna forma de lanzar el relevo funciono.");
        Log.Error($"[Update] El paquete se queda en {package} y el guion en {script}: se pueden lanzar a mano.");
        Problem = "update.handoff_failed";
    }

    static bool Launch(string script)
    {
        var arguments = $"-NoProfile -ExecutionPolicy Bypass -WindowStyle Hidden -File \"{script}\"";
        foreach (var start in new[] { NativeLaunch.Start, NativeLaunch.ShellStart })
        {
            if (start(UpdatePlan.PowerShellPath, arguments) is not { } problem) return true;
            Log.Warning("[Update] " + problem);
        }
        return false;
    }

    static void Delete(string path)
    {
        try
        {
            File.Delete(path);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"[Update] No se pudo borrar {path}: {failure.Message}");
        }
    }
}
