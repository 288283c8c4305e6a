using System.Globalization;
using System.Text.Json.Nodes;

namespace VeskaTcg.Backend;

/// <summary>Keeps what testers report, and the errors that their games ran into: one JSON object a line.</summary>
sealed class Reports(Settings settings)
{
    /// <summary>Accounts lie on the same disk, and must still find room.</summary>
    const long LargestFile = 1L << 30;

    readonly Lock gate = new();

    /// <summary>Returns when it was received; none when the file is full.</summary>
    public string? Keep(string file, JsonObject report, Visitor from)
    {
        var received = DateTime.UtcNow.ToString("yyyy-MM-ddTHH:mm:ssZ", CultureInfo.InvariantCulture);
        // What lets somebody in has no place in a file that many read.
        report.Remove("token");
        report.Remove("code");
        (report["account"], report["receivedAt"]) = (from.Account?.Id, received);
        var path = new FileInfo(Path.Combine(settings.Data, file));
        lock (gate)
        {
            if (path is { Exists: true, Length: > LargestFile }) return null;
            File.AppendAllText(path.FullName, report.ToJsonString() + "\n");
        }
        return received;
    }
}
