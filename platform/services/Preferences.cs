using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace VeskaTcg.Platform;

/// <summary>Settings in a JSON file, or, without one, in memory only.</summary>
public sealed class Preferences : IPreferences
{
    static readonly JsonSerializerOptions Readable = new() { WriteIndented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    readonly KeptFile? file;
    readonly Lock gate = new();
    readonly SortedDictionary<string, JsonValue> values = new(StringComparer.Ordinal);
    bool changed;

    /// <summary>Settings that end with the program.</summary>
    public Preferences()
    {
    }

    /// <summary>Reads the file if there is one. When neither it nor its backup can be read, everything starts with its default.</summary>
    public Preferences(string path)
    {
        file = new(path);
        values = file.Read(Parse) ?? values;
    }

    public FileCondition Condition => file?.Condition ?? FileCondition.Sound;

    public bool Has(string key)
    {
        lock (gate)
            return values.ContainsKey(key);
    }

    public int GetInt(string key, int otherwise = 0) =>
        Number(key) is { } number && number is >= int.MinValue and <= int.MaxValue ? (int)number : otherwise;

    public float GetFloat(string key, float otherwise = 0) => (float?)Number(key) ?? otherwise;

    public string GetText(string key, string otherwise = "")
    {
        lock (gate)
            return values.TryGetValue(key, out var value) && value.TryGetValue(out string? text) ? text : otherwise;
    }

    public void Set(string key, int value) => Put(key, JsonValue.Create(value));

    public void Set(string key, float value) =>
        Put(key, JsonValue.Create(float.IsFinite(value) ? value : throw new ArgumentOutOfRangeException(nameof(value), value, $"\"{key}\" needs a number")));

    public void Set(string key, string value) => Put(key, JsonValue.Create(value));

    public void Remove(string key)
    {
        lock (gate)
            changed |= values.Remove(key);
    }

    public void Clear()
    {
        lock (gate)
        {
            changed |= values.Count > 0;
            values.Clear();
        }
    }

    public void Save()
    {
        string text;
        lock (gate)
        {
            if (file is null || !changed)
                return;
            text = new JsonObject(values.Select(pair => KeyValuePair.Create(pair.Key, (JsonNode?)pair.Value.DeepClone()))).ToJsonString(Readable);
            changed = false;
        }
        try
        {
            file.Write(text);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            changed = true;
            Log.Error($"The settings could not be saved in {file.Path}", failure);
        }
    }

    static SortedDictionary<string, JsonValue> Parse(string text)
    {
        var read = new SortedDictionary<string, JsonValue>(StringComparer.Ordinal);
        foreach (var (key, value) in JsonNode.Parse(text)?.AsObject() ?? throw new JsonException("The file says nothing"))
            if (value is JsonValue single && single.GetValueKind() is JsonValueKind.Number or JsonValueKind.String)
                read[key] = (JsonValue)single.DeepClone();
        return read;
    }

    double? Number(string key)
    {
        lock (gate)
            return values.TryGetValue(key, out var value) && value.GetValueKind() == JsonValueKind.Number
                ? double.Parse(value.ToJsonString(), CultureInfo.InvariantCulture)
                : null;
    }

    void Put(string key, JsonValue value)
    {
        lock (gate)
        {
            values[key] = value;
            changed = true;
        }
    }
}
