using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.RegularExpressions;
using VeskaTcg.Platform;

namespace VeskaTCG.Qa;

/// <summary>Keeps testers' work safe: every file has its older self beside it, and a damaged one is mended from there.</summary>
public static class QaReportFiles
{
    const string Draft = ".tmp";
    const string Backup = ".bak";

    static readonly JsonSerializerOptions Layout = new() { WriteIndented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static string ToText(object value) => JsonSerializer.Serialize(value, Layout);

    /// <summary>Whatever goes wrong is the caller's to report; the old file is still there then.</summary>
    public static void Write(string path, object value)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using (var draft = new FileStream(path + Draft, FileMode.Create, FileAccess.Write, FileShare.None))
        {
            JsonSerializer.Serialize(draft, value, Layout);
            draft.Flush(flushToDisk: true);
        }
        if (File.Exists(path)) File.Replace(path + Draft, path, path + Backup);
        else File.Move(path + Draft, path);
    }

    /// <summary>None when there is no such file. One that was mended from its backup leaves its damaged self beside it.</summary>
    /// <param name="requiredField">Without this field it is another kind of file.</param>
    /// <param name="validate">Says whether the content can be what it claims to be.</param>
    /// <exception cref="InvalidDataException">There are files, but none of them can be read. Nothing was changed.</exception>
    public static T? Read<T>(string path, string? requiredField = null, Predicate<T>? validate = null) where T : class
    {
        Exception? trouble = null;
        foreach (var candidate in new[] { path, path + Backup, path + Draft }.Where(File.Exists))
        {
            try
            {
                var content = Parse(SafeFile.ReadText(candidate), requiredField, validate);
                if (candidate != path) Mend(path, candidate);
                return content;
            }
            catch (Exception failure) when (failure is JsonException or InvalidDataException or IOException or UnauthorizedAccessException)
            {
                trouble = failure;
                // A file that is only locked is newer than its backup.
                if (SafeFile.IsRefusal(failure)) break;
            }
        }
        return trouble is null ? null : throw new InvalidDataException("Cannot recover " + path, trouble);
    }

    static T Parse<T>(string text, string? requiredField, Predicate<T>? validate) where T : class
    {
        if (!text.TrimStart().StartsWith('{')) throw new InvalidDataException("Not a JSON object");
        if (requiredField is not null && !Regex.IsMatch(text, $@"""{Regex.Escape(requiredField)}""\s*:")) throw new InvalidDataException("Missing " + requiredField);
        return JsonSerializer.Deserialize<T>(text) is { } content && validate?.Invoke(content) != false ? content : throw new InvalidDataException("Invalid report");
    }

    static void Mend(string path, string from)
    {
        if (File.Exists(path)) File.Copy(path, $"{path}.corrupt-{Guid.NewGuid():N}");
        SafeFile.Write(path, File.ReadAllBytes(from));
    }
}
