using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace VeskaTcg.Platform;

/// <summary>The machine that the game runs on.</summary>
/// <param name="Kind">A test may claim to be a phone.</param>
/// <param name="Id">The same on every start, and no other machine's; empty where the system gives none.</param>
/// <param name="System">The operating system in words.</param>
public sealed record Device(PlatformKind Kind, string Id, string System)
{
    public static Device Unknown { get; } = new(PlatformKind.Desktop, "", "");

    /// <summary>What the system says about itself. Its own id is hashed and never leaves the machine.</summary>
    public static Device Present() => new(
        OperatingSystem.IsAndroid() || OperatingSystem.IsIOS() ? PlatformKind.Phone : OperatingSystem.IsBrowser() ? PlatformKind.Web : PlatformKind.Desktop,
        SystemId() is { Length: > 0 } id ? Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes("VeskaTCG " + id)))[..32] : "",
        RuntimeInformation.OSDescription);

    static string? SystemId()
    {
        try
        {
            if (OperatingSystem.IsWindows())
                return Microsoft.Win32.Registry.GetValue(@"HKEY_LOCAL_MACHINE\SOFTWARE\Microsoft\Cryptography", "MachineGuid", null) as string;
            foreach (var path in new[] { "/etc/machine-id", "/var/lib/dbus/machine-id" })
                if (File.Exists(path))
                    return File.ReadAllText(path).Trim();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or global::System.Security.SecurityException)
        {
            Log.Warning("The system does not tell its id", failure);
        }
        return null;
    }
}
