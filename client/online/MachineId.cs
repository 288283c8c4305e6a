using System.Security.Cryptography;
using System.Text;
using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>Tells devices apart without telling anything about them.</summary>
public static class MachineId
{
    const string FallbackKey = "gate.machine";
    const int Bytes = 16;

    static string? cached;

    /// <summary>32 hexadecimal digits, the same as long as the game is installed.</summary>
    public static string Current => cached ??= Hash(Raw());

    internal static void Reload() => cached = null;

    internal static string Hash(string value) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(value)).AsSpan(0, Bytes));

    static string Raw()
    {
        if (App.Device.Id is { Length: > 0 } id and not "n/a") return id;
        if (App.Preferences.GetText(FallbackKey) is { Length: > 0 } kept) return kept;
        var made = Guid.NewGuid().ToString("N");
        App.Preferences.Set(FallbackKey, made);
        App.Preferences.Save();
        return made;
    }
}
