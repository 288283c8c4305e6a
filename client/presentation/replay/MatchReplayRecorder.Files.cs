using System.IO.Compression;
using System.Text;
using System.Text.Json;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using DeveloperLog = VeskaTcg.Platform.Log;

namespace VeskaTCG.View;

// Recorded matches as files, and as texts that players give each other.
public sealed partial class MatchReplayRecorder
{
    const string Extension = ".replay.gz";
    const int MostBytes = 64 << 20;
    const int MostFiles = 50;
    const string LastLabel = "Fin";
    const string WrongFormat = "Formato de repetición no válido.";

    /// <summary>What the disk hasn't taken yet. It gets another chance after the next match, and when the program ends.</summary>
    static readonly Dictionary<string, byte[]> unwritten = [];

    static readonly JsonSerializerOptions Indented = new(ReplayPacker.Json) { WriteIndented = true };

    public static string ReplayFolder => Path.Combine(App.Folders.Data, "Replays");

    /// <summary>A replay can only be watched with the cards with which it was played.</summary>
    public static string CatalogHash => CardCatalog.Hash;

    public static string ToJson(MatchReplay replay, bool indented = false) => JsonSerializer.Serialize(replay, indented ? Indented : ReplayPacker.Json);

    /// <summary>Ends the recording and writes it. Returns the file's name; an empty one when there is nothing that could be watched.</summary>
    public string Save(string id)
    {
        try
        {
            Capture(LastLabel);
            KeepLastLines();
            Stop();
            if (!document.Complete || Document.Validate(document.Catalog) != "") return "";
            if (!IsFileName(id)) throw new ArgumentException("Identificador no válido.");
            var packed = packer.Finish();
            if (packer.Size > MostBytes) return "";
            var name = id + Extension;
            unwritten[name] = packed;
            WriteAll();
            return name;
        }
        catch (Exception failure)
        {
            Stop();
            DeveloperLog.Warning($"[Replay] No se pudo guardar: {failure.Message}");
            return "";
        }
    }

    /// <exception cref="InvalidDataException">The file is no replay, or none that can be watched here; the message says why.</exception>
    public static MatchReplay Read(string? fileName)
    {
        if (!IsFileName(fileName)) throw new InvalidDataException("Archivo de repetición no válido.");
        using var packed = new GZipStream(unwritten.TryGetValue(fileName!, out var kept) ? new MemoryStream(kept) : File.OpenRead(Path.Combine(ReplayFolder, fileName!)), CompressionMode.Decompress);
        using var json = new MemoryStream();
        var block = new byte[8192];
        for (int count; (count = packed.Read(block)) > 0;)
        {
            if (json.Length + count > MostBytes) throw new InvalidDataException("Repetición demasiado grande.");
            json.Write(block, 0, count);
        }
        return Import(Encoding.UTF8.GetString(json.GetBuffer(), 0, (int)json.Length));
    }

    /// <exception cref="InvalidDataException">The text is no replay, or none that can be watched here; the message says why.</exception>
    public static MatchReplay Import(string? json)
    {
        if (json is null || json.Length > MostBytes) throw new InvalidDataException("Repetición demasiado grande.");
        MatchReplay? replay;
        try
        {
            replay = JsonSerializer.Deserialize<MatchReplay>(json);
        }
        catch (JsonException mistake)
        {
            throw new InvalidDataException(WrongFormat, mistake);
        }
        if (replay is null) throw new InvalidDataException(WrongFormat);
        return replay.Validate(CatalogHash) is { Length: > 0 } problem ? throw new InvalidDataException(problem) : replay;
    }

    static bool IsFileName(string? name) => !string.IsNullOrEmpty(name) && name is not ("." or "..") && name.IndexOfAny(['/', '\\', ':']) < 0;

    static void WriteAll()
    {
        App.Quitting -= WriteAll;
        try
        {
            foreach (var (name, packed) in unwritten)
            {
                SafeFile.Write(Path.Combine(ReplayFolder, name), packed);
                unwritten.Remove(name);
            }
            DeleteOldFiles();
        }
        catch (Exception failure) when (SafeFile.IsRefusal(failure))
        {
            DeveloperLog.Warning($"[Replay] No se pudo guardar: {failure.Message}");
            App.Quitting += WriteAll;
        }
    }

    /// <summary>The new replay is safe already, so an old one that stays is no failure.</summary>
    static void DeleteOldFiles()
    {
        try
        {
            foreach (var old in new DirectoryInfo(ReplayFolder).GetFiles("*" + Extension).OrderByDescending(file => file.LastWriteTimeUtc).Skip(MostFiles))
                old.Delete();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            DeveloperLog.Warning($"[Replay] {failure.Message}");
        }
    }
}
