using System.Globalization;
using System.Text.Json;

namespace VeskaTcg.Engine.Loading;

/// <summary>Reads an art's printed damage, which may be a number or a text such as "50+".</summary>
public static class ArtsDamage
{
    public static int? Read(JsonElement art)
    {
        if (art.ValueKind != JsonValueKind.Object || !art.TryGetProperty("damage"u8, out var damage)) return null;
        return damage.ValueKind switch
        {
            JsonValueKind.String => Parse(damage.GetString()),
            JsonValueKind.Number when damage.TryGetInt32(out var value) => value,
            _ => null,
        };
    }

    public static int? Parse(string? text)
    {
        var digits = text?.Trim().TrimEnd('+', '±', '＋').Trim();
        return !string.IsNullOrEmpty(digits) && digits.All(char.IsAsciiDigit)
            && int.TryParse(digits, NumberStyles.None, CultureInfo.InvariantCulture, out var value) ? value : null;
    }
}
