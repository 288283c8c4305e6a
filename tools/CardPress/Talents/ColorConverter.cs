/*
 * Lets JSON hold an SKColor as a string, with unparsable text reported as a JsonException that
 * quotes it.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using SkiaSharp;

namespace VeskaTcg.Tools.CardPress.Talents;

/// <summary>Reads "#RRGGBB".</summary>
sealed class ColorConverter : JsonConverter<SKColor>
{
    public override SKColor Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        SKColor.TryParse(reader.GetString(), out var colour) ? colour : throw new JsonException($"\"{reader.GetString()}\" is no colour; write #RRGGBB.");

    /// <summary>
    /// SKColor.ToString gives eight hex digits with alpha first, which Read also accepts.
    /// </summary>
    public override void Write(Utf8JsonWriter writer, SKColor value, JsonSerializerOptions options) => writer.WriteStringValue(value.ToString());
}
