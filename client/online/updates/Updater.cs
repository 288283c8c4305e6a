using System.Collections;
using System.Security.Cryptography;
using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>Downloads a newer version of the game, and installs it only when it is exactly the one that was announced.</summary>
public static class Updater
{
    /// <summary>Anything smaller is a web page or an error, and no game.</summary>
    const long SmallestPackage = 1024 * 1024;
    const double DownloadSeconds = 3600;

    /// <summary>From 0 to 1.</summary>
    public static float Progress { get; private set; }

    /// <summary>The key of the text that says what went wrong last; empty when nothing did.</summary>
    public static string Problem { get; private set; } = "";

    /// <summary>A routine. When it succeeds, the game ends and comes back as the new version.</summary>
    /// <param name="expectedSha256">The digest that was announced with the package; without one nothing is installed.</param>
    public static IEnumerator Install(string? packageUrl, string? expectedSha256)
    {
        (Problem, Progress) = ("", 0);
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
        float share = 0;
        using var stop = new CancellationTokenSource();
        try
        {
            var getting = Task.Run(() => Get(packageUrl ?? "", expectedSha256, package, done => Volatile.Write(ref share, done), stop.Token));
            while (!getting.IsCompleted)
            {
                Progress = Volatile.Read(ref share);
                yield return null;
            }
            Problem = getting.Result;
        }
        finally
        {
            stop.Cancel();
        }
        if (Problem.Length > 0) Delete(package);
        else Progress = 1;
    }

    static async Task<string> Get(string address, string? expected, string package, Action<float> progress, CancellationToken stop)
    {
        try
        {
            if (!await WebFile.Save(address, package, null, DownloadSeconds, progress, stop).ConfigureAwait(false)) return "update.download_failed";
            var length = new FileInfo(package).Length;
            if (length < SmallestPackage)
            {
                Log.Error($"[Update] El paquete no parece un build: {length} bytes.");
                return "update.bad_package";
            }
            if (HashMatches(package, expected)) return "";
            Log.Error("[Update] La huella del paquete no coincide con la publicada: no se instala.");
            return "update.bad_hash";
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error("[Update] No se pudo descargar: " + failure.Message);
            return "update.download_failed";
        }
    }

    static bool HashMatches(string path, string? expected)
    {
        if (string.IsNullOrWhiteSpace(expected)) return false;
        using var file = File.OpenRead(path);
        return Convert.ToHexString(SHA256.HashData(file)).Equals(expected.Trim(), StringComparison.OrdinalIgnoreCase);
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
            Log.Error("[Update] No se pudo preparar el relevo: " + failure.Message);
            Problem = "update.handoff_failed";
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
