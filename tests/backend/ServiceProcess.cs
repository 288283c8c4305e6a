using System.Diagnostics;
using System.Reflection;

namespace VeskaTcg.Tests.Backend;

/// <summary>The service as its operator runs it: a program of its own, here on a free port of this machine.</summary>
sealed class ServiceProcess : IDisposable
{
    const string Listening = "listens on ";

    static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    readonly Process process;

    /// <exception cref="IOException">It has not started; the message is its own.</exception>
    public ServiceProcess(string data)
    {
        var program = Assembly.GetExecutingAssembly().GetCustomAttributes<AssemblyMetadataAttribute>().Single(fact => fact.Key == "Service").Value!;
        process = Process.Start(new ProcessStartInfo("dotnet", [program, "--url", "http://127.0.0.1:0", "--data", data]) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        var complaints = process.StandardError.ReadToEndAsync();
        var first = process.StandardOutput.ReadLineAsync();
        if (!first.Wait(Patience) || first.Result?.Split(Listening) is not [_, var address])
        {
            Dispose();
            throw new IOException(complaints.Result);
        }
        _ = process.StandardOutput.ReadToEndAsync();
        Wire = new(address);
    }

    public Wire Wire { get; }

    public long Memory
    {
        get
        {
            process.Refresh();
            return process.WorkingSet64;
        }
    }

    /// <summary>Ends it without a word, as kill -9 does.</summary>
    public void Dispose()
    {
        process.Kill();
        process.WaitForExit();
        process.Dispose();
        Wire?.Dispose();
    }
}
