using System.Collections.Concurrent;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTCG.Desktop;

/// <summary>What a player's game puts up with, and a checked run doesn't: logged errors, and texts and assets that aren't there.</summary>
sealed class Faults
{
    /// <summary>Only an edition with a theme server of its own has it.</summary>
    const string ThemeServerConfig = "UI/ThemeDownloads/config";

    readonly ConcurrentQueue<string> errors = [];

    public Faults() => Log.Written += line =>
    {
        if (line.Level == LogLevel.Error) errors.Enqueue(line.Text);
    };

    /// <summary>Prints those of the run so far, and returns the exit code that it has earned.</summary>
    public int Report()
    {
        string[] all =
        [
            .. errors.Select(error => $"error: {error}"),
            .. Loc.Missing.Select(key => $"missing text: {key}"),
            .. BuiltInAssets.Missing.Union(Assets.Missing).Except([ThemeServerConfig]).Select(name => $"missing asset: {name}"),
        ];
        foreach (var fault in all.Distinct()) Console.Error.WriteLine($"FAULT {fault}");
        return all.Length == 0 ? 0 : 1;
    }
}
