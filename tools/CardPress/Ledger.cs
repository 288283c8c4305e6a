using System.Collections.Concurrent;

namespace VeskaTcg.Tools.CardPress;

/// <summary>Remembers in the folder itself which picture was drawn from what.</summary>
sealed class Ledger
{
    const string Name = ".press";

    readonly string folder;
    readonly ConcurrentDictionary<string, string> keys = new(StringComparer.Ordinal);

    Ledger(string folder) => this.folder = folder;

    public static Ledger Open(string folder)
    {
        var ledger = new Ledger(folder);
        var file = Path.Combine(folder, Name);
        if (File.Exists(file))
        {
            foreach (var line in File.ReadLines(file))
            {
                if (line.Split('\t') is [var key, var path])
                    ledger.keys[path] = key;
            }
        }

        return ledger;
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
        Directory.CreateDirectory(folder);
        var file = Path.Combine(folder, Name);
        File.WriteAllLines(file + ".new", keys.OrderBy(entry => entry.Key, StringComparer.Ordinal).Select(entry => $"{entry.Value}\t{entry.Key}"));
        File.Move(file + ".new", file, overwrite: true);
    }
}
