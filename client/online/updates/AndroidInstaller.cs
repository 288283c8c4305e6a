using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>Asks a phone's installer for what an update needs. A call that fails is logged and answers nothing.</summary>
public static class AndroidInstaller
{
    public const string JavaClass = "com.qrx.installer.ApkInstaller";

    static string? updatesDir;

    public static bool Available => UpdatesDir.Length > 0;

    /// <summary>Where downloaded packages go; asked once.</summary>
    public static string UpdatesDir => updatesDir ??= Call("updatesPath", static installer => installer.UpdatesPath()) ?? "";

    public static bool CanInstall => Call("canInstall", static installer => installer.CanInstall());

    public static void OpenPermission() => Call("openPermission", static installer =>
    {
        installer.OpenPermission();
        return true;
    });

    /// <summary>"ok" when the system has begun to install it.</summary>
    public static string Install(string fileName) => Call("install", installer => installer.Install(fileName)) ?? "error: no java";

    static T? Call<T>(string method, Func<IPackageInstaller, T> call)
    {
        try
        {
            return call(App.Installer ?? throw new PlatformNotSupportedException($"no hay {JavaClass}"));
        }
        catch (Exception failure)
        {
            Log.Error($"[Update] Android: {method} fallo: {failure.Message}");
            return default;
        }
    }
}
