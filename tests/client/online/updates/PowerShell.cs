using System.Diagnostics;
using System.Reflection;

namespace VeskaTcg.Tests.Client.Online;

/// <summary>The real PowerShell, as far as it runs outside Windows.</summary>
static class PowerShell
{
    static readonly string Program = typeof(PowerShell).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().Single(known => known.Key == "PowerShell").Value!;

    /// <returns>Its exit code.</returns>
    public static int Run(string arguments, string temporaryFolder)
    {
        // Only Windows has windows to hide.
        var start = new ProcessStartInfo("dotnet", $"\"{Program}\" -NonInteractive {arguments.Replace("-WindowStyle Hidden ", "")}");
        start.Environment["TMPDIR"] = start.Environment["TEMP"] = temporaryFolder;
        (start.Environment["POWERSHELL_TELEMETRY_OPTOUT"], start.Environment["POWERSHELL_UPDATECHECK"]) = ("1", "Off");
        using var run = Process.Start(start)!;
        if (run.WaitForExit(TimeSpan.FromMinutes(2))) return run.ExitCode;
        run.Kill(entireProcessTree: true);
        throw new TimeoutException("The script doesn't end.");
    }

    /// <summary>A test that runs scripts. On Windows they would start real programs and touch real shortcuts.</summary>
    public sealed class TheoryAttribute : Xunit.TheoryAttribute
    {
        public TheoryAttribute() => Skip = OperatingSystem.IsWindows() ? "Its stand-ins for programs are shell scripts." : null;
    }
}
