using System.ComponentModel;
using System.Diagnostics;

namespace VeskaTCG.Online;

/// <summary>Starts a Windows program that nobody sees. What goes wrong comes back as a text; none means that it runs.</summary>
static class NativeLaunch
{
    public static string? Start(string program, string arguments) => Launch("CreateProcessW", new(program, arguments) { CreateNoWindow = true });

    /// <summary>The same by way of the desktop, for machines that refuse the direct one.</summary>
    public static string? ShellStart(string program, string arguments) =>
        OperatingSystem.IsWindows()
            ? Launch("ShellExecuteW", new(program, arguments) { UseShellExecute = true, WindowStyle = ProcessWindowStyle.Hidden })
            : "ShellExecuteW: only on Windows";

    static string? Launch(string way, ProcessStartInfo what)
    {
        try
        {
            using var started = Process.Start(what);
            return null;
        }
        catch (Exception failure) when (failure is Win32Exception or InvalidOperationException or FileNotFoundException or PlatformNotSupportedException)
        {
            return failure is Win32Exception { NativeErrorCode: not 0 } system ? $"{way}: error {system.NativeErrorCode}" : $"{way}: {failure.Message}";
        }
    }
}
