using System.Security.Cryptography;
using System.Text;

namespace VeskaTcg.Backend;

/// <summary>The codes that were given to testers: one a line in "testers.txt".</summary>
sealed class TesterCodes(Settings settings)
{
    public bool Knows(string? code)
    {
        var path = Path.Combine(settings.Data, "testers.txt");
        if (string.IsNullOrWhiteSpace(code) || !File.Exists(path)) return false;
        var asked = Encoding.UTF8.GetBytes(Fold(code));
        // How long it takes tells nothing about how much of a guess is right.
        return File.ReadLines(path).Select(Fold).Where(line => line.Length > 0)
            .Aggregate(false, (known, line) => known | CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(line), asked));
    }

    /// <summary>The game sends a code in capitals, however it was written down.</summary>
    public static string Fold(string? code) => (code ?? "").Trim().ToUpperInvariant();
}
