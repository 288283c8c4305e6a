using System.Collections.Concurrent;
using System.Text;

namespace VeskaTcg.Tools.CardPress;

/// <summary>Remembers in the folder itself which picture was drawn from what. Whoever has it open has the folder to itself.</summary>
sealed class Ledger : IDisposable
{
    const string Name = ".press";

    /// <summary>What Windows, Linux and macOS say when somebody else has the file open.</summary>
    static readonly int[] Held = [32, 11, 35];

    static readonly TimeSpan LongestRun = TimeSpan.FromMinutes(15);

    readonly string folder;
    readonly FileStream file;
    readonly ConcurrentDictionary<string, string> keys = new(StringComparer.Ordinal);

    /// <summary>Waits until no other run draws into the folder.</summary>
    public Ledger(string folder)
    {
        this.folder = folder;
        Directory.CreateDirectory(folder);
        file = OpenAlone(Path.Combine(folder, Name));
        using var reader = new StreamReader(file, leaveOpen: true);
        while (reader.ReadLine() is { } line)
        {
            if (line.Split('\t') is [var key, var path])
                keys[path] = key;
        }
    }

    static FileStream OpenAlone(string path)
    {
        for (var end = DateTime.UtcNow + LongestRun; ; Thread.Sleep(100))
        {
            try
            {
                return new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException busy) when (Held.Contains(busy.HResult & 0xFFFF) && DateTime.UtcNow < end)
            {
            }
        }
    }

    public bool Has(string path, string key) =>
        keys.TryGetValue(path, out var known) && known == key && File.Exists(Path.Combine(folder, path));

    public void Note(string path, string key) => keys[path] = key;

    /// <summary>Deletes pictures that the press once drew and nobody asks for any more.</summary>
    public void Forget(IEnumerable<string> wanted)
    {
        foreach (var path in keys.Keys.Except(wanted).ToList())
        {
            File.Delete(Path.Combine(folder, path));
            keys.TryRemove(path, out _);
        }
    }

    public void Save()
    {
        file.SetLength(0);
        file.Write(Encoding.UTF8.GetBytes(string.Concat(keys.OrderBy(entry => entry.Key, StringComparer.Ordinal).Select(entry => $"{entry.Value}\t{entry.Key}\n"))));
    }

    public void Dispose() => file.Dispose();
}
