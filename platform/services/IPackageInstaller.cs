namespace VeskaTcg.Platform;

/// <summary>A phone's way to install a package: the app's own installer class on the system's side. Each call may throw.</summary>
public interface IPackageInstaller
{
    /// <summary>The folder for downloaded packages.</summary>
    string? UpdatesPath();

    /// <summary>Whether the player has allowed the app to install packages.</summary>
    bool CanInstall();

    /// <summary>Shows the system's screen on which that is allowed.</summary>
    void OpenPermission();

    /// <summary>Hands a file of that folder to the system: "ok", or what went wrong.</summary>
    string? Install(string fileName);
}
