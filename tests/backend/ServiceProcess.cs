using System.Diagnostics;
using System.Reflection;

namespace VeskaTcg.Tests.Backend;

/// <summary>The service as its operator runs it: a program of its own, here on a free port of this machine.</summary>
sealed class ServiceProcess : IDisposable
{
    const string Listening = "listens on ";

    static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    static readonly string Program = Assembly.GetExecutingAssembly().GetCustomAttributes<AssemblyMetadataAttribute>().Single(fact => fact.Key == "Service").Value!;

    readonly Process process;

    /// <exception cref="IOException">It has not started; the message is its own.</exception>
    public ServiceProcess(string data)
    {
        process = Start("--url", "http://127.0.0.1:0", "--data", data);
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

    /// <summary>What it says when it is asked for something else than to serve.</summary>
    public static string Run(params string[] words)
    {
        using var process = Start(words);
        var complaints = process.StandardError.ReadToEndAsync();
        return process.StandardOutput.ReadToEnd() + complaints.Result;
    }

    /// <summary>Ends it without a word, as kill -9 does.</summary>
    public void Dispose()
    {
        process.Kill();
        process.WaitForExit();
        process.Dispose();
        Wire?.Dispose();
    }

    static Process Start(params string[] words) =>
        Process.Start(new ProcessStartInfo("dotnet", [Program, .. words]) { RedirectStandardOutput = true, RedirectStandardError = true })!;
}
