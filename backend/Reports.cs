using System.Globalization;
using System.Text.Json.Nodes;

namespace VeskaTcg.Backend;

/// <summary>Keeps what testers report, and the errors that their games ran into: one JSON object a line.</summary>
sealed class Reports(Settings settings)
{
    readonly Lock gate = new();

    /// <summary>Returns when it was received.</summary>
    public string Keep(string file, JsonObject report, Visitor from)
    {
        var received = DateTime.UtcNow.ToString("yyyy-MM-ddTHH:mm:ssZ", CultureInfo.InvariantCulture);
        // What lets somebody in has no place in a file that many read.
        report.Remove("token");
        report.Remove("code");
        (report["account"], report["receivedAt"]) = (from.Account, received);
        lock (gate) File.AppendAllText(Path.Combine(settings.Data, file), report.ToJsonString() + "\n");
        return received;
    }
}
